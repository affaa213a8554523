import type { Asset, CircuitMaster, MasterCompanyTestGroup, MasterPerson, MasterTestInstrument, Test } from '#records'
import type { Part } from '../engine/part.ts'
import { signaturePad } from '../engine/uploads.ts'

/** An entry of the address book; also a user's own record and the company's. */
const signature = {
  title: 'Signature',
  fields: { sigImageFile: { image: 'Signature', w: 12 } },
} satisfies Part<MasterPerson>

export const contact = {
  person: {
    title: 'Person',
    fields: {
      name: { text: 'FullName', marks: ['jsConAdd', 'refreshContact'], w: 6 },
      position: { text: 'Position', marks: 'jsConAdd', w: 6 },
      tradingTitle: { text: 'TradingTitle', marks: ['jsConAdd', 'refreshTradingTitle'], w: 6 },
    },
  },
  roles: {
    title: 'UsedAs',
    fields: {
      personClient: { tick: 'Client', w: 4 },
      personOccupier: { tick: 'Occupier', w: 4 },
      personInspector: { tick: 'InspectorLabel', w: 4 },
      personDesigner: { tick: 'DesignerLabel', w: 4 },
      personConstructor: { tick: 'ConstructorLabel', w: 4 },
      personAuthoriser: { tick: 'AuthoriserLabel', w: 4 },
    },
  },
  address: {
    title: 'AddressTitle',
    fields: {
      address1: { text: 'AddressLine1', marks: ['jsAddAdd', 'refreshTradingTitle'], w: 6 },
      address2: { text: 'AddressLine2', marks: 'jsAddAdd', w: 6 },
      address3: { text: 'AddressLine3', marks: 'jsAddAdd', w: 6 },
      town: { text: 'Town', marks: 'jsAddAdd', w: 3 },
      county: { text: 'County', marks: 'jsAddAdd', w: 3 },
      postcode: { text: 'Postcode', marks: 'jsAddAdd', w: 3 },
      country: { text: 'Country', marks: 'jsAddAdd', w: 3 },
      uprn: { text: 'UPRN', marks: 'jsAddAdd', w: 6 },
    },
  },
  phone: {
    title: 'TelephoneTitle',
    fields: {
      telephone: { text: 'Telephone', marks: 'jsConAdd', keys: 'tel' },
      mobile: { text: 'Mobile', marks: 'jsConAdd', keys: 'tel' },
      faxNumber: { text: 'Fax', marks: 'jsConAdd', keys: 'tel' },
    },
  },
  email: {
    title: 'EmailTitle',
    fields: { email: { text: 'EmailAddress', marks: 'jsConAdd', keys: 'email', w: 12 } },
  },
  registration: {
    title: 'Registration',
    fields: {
      enrolNo: { text: 'EnrolmentNumber', marks: 'jsConAdd' },
      branchNo: { text: 'BranchNumber', marks: 'jsConAdd' },
      ukasreg: { text: 'AccreditationNumber', marks: 'jsConAdd' },
    },
  },
  signature,
  ownSignature: { ...signature, extra: () => signaturePad('editProfileSignature') },
  logo: {
    title: 'CompanyLogoTitle',
    fields: { addImageFile: { image: 'CompanyLogoTitle', w: 8 }, addImageTitle: { text: 'TitleUnderLogo', w: 4 } },
  },
  accreditation: {
    title: 'AccreditationLogo',
    fields: { regImageFile: { image: 'AccreditationLogo', w: 8 }, regImageTitle: { text: 'TitleUnderLogo', w: 4 } },
  },
} satisfies Record<string, Part<MasterPerson>>

export const instrument = {
  instrument: {
    title: 'TestInstrument',
    fields: {
      timanufacturer: { text: 'Manufacturer', w: 6 },
      timodel: { text: 'Model', marks: 'refreshTI', must: true, w: 6 },
      tiserialNo: { text: 'SerialNumber', marks: 'dupTIName', w: 3 },
      tiassetNo: { text: 'CompanyNumber', w: 3 },
      tiCalibrationDate: { date: 'CalibrationDate', w: 3 },
      tidateIssued: { date: 'DateIssued', w: 3 },
      tiissuedToID: { shown: 'IssuedTo', marks: 'conID', w: 12, buttons: ['searchContacts', 'myself'] },
    },
  },
  tests: {
    title: 'UsedFor',
    fields: {
      ticont: { tick: 'Continuity', w: 3 },
      tiinsRes: { tick: 'Insulation', w: 3 },
      tiloop: { tick: 'LoopImpedance', w: 3 },
      tircd: { tick: 'RCD', w: 3 },
      tielectrode: { tick: 'EarthElectrodeTitle', w: 3 },
      tipat: { tick: 'ApplianceTests', w: 3 },
      tiother: { tick: 'OtherTests', w: 3 },
    },
  },
} satisfies Record<string, Part<MasterTestInstrument>>

export const templateName = {
  title: 'CircuitTemplateTitle',
  fields: {
    circuitDefaultRef: {
      text: 'TemplateName',
      must: true,
      marks: ['dupcircuitDefName', 'refreshcircuitDefault'],
      w: 12,
    },
  },
} satisfies Part<CircuitMaster>

export const templateInsulation = {
  title: 'InsulationDefault',
  fields: {
    circuitSetInsRes: { list: 'SetInsulation', of: 'yesNo', w: 6 },
    circuitInsRes: { text: 'InsulationOfNewCircuits', unit: 'MΩ', w: 6 },
  },
} satisfies Part<CircuitMaster>

export const asset = {
  asset: {
    title: 'HVAsset',
    fields: {
      assetName: { text: 'Name', must: true, marks: 'refreshAsset', w: 6 },
      assetNo: { text: 'HVAssetNo', w: 3 },
      serialNo: { text: 'SerialNumber', w: 3 },
      assetType: { text: 'HVAssetType', w: 3 },
      manufacturer: { text: 'HVAssetManufacturer', w: 3 },
      model: { text: 'HVAssetModel', w: 3 },
      noOfPhases: { list: 'HVAssetNoOfPhases', of: 'phaseCounts', w: 3 },
      manufactureDate: { date: 'HVAssetManufactureDate', w: 6 },
      installationDate: { date: 'HVAssetInstallationDate', w: 6 },
      assetNotes: { area: 'Notes' },
    },
  },
  place: {
    title: 'Where',
    fields: {
      owner: { text: 'Owner', w: 6 },
      site: { text: 'HVAssetSite', w: 6 },
      area: { text: 'Area', w: 3 },
      position: { text: 'HVAssetPosition', w: 3 },
      locationAddress1: { text: 'AddressLine1', w: 6 },
      locationAddress2: { text: 'AddressLine2', w: 6 },
      locationAddress3: { text: 'AddressLine3', w: 6 },
      locationTown: { text: 'Town', w: 3 },
      locationCounty: { text: 'HVAssetLocCounty', w: 3 },
      locationPostcode: { text: 'Postcode', w: 3 },
      locationCountry: { text: 'Country', w: 3 },
      locationLatitude: { text: 'Latitude', w: 3 },
      locationLongitude: { text: 'Longitude', w: 3 },
      locationWhatThreeWords: { text: 'ThreeWordAddress', w: 12 },
    },
  },
} satisfies Record<string, Part<Asset>>

export const assetTest = {
  test: {
    title: 'Test',
    fields: {
      testName: { text: 'TestName', must: true, marks: 'refreshTest', w: 6 },
      component: { text: 'Component', w: 3 },
      category: { text: 'Category', w: 3 },
      testDate: { date: 'Date', w: 3, result: true },
      testTime: { text: 'Time', w: 3, result: true },
      displayOrder: { number: 'DisplayOrder', w: 3 },
      personID: { shown: 'HVTester', marks: 'conID', w: 6, buttons: ['searchContacts', 'myself'] },
      instrumentID: { filled: 'TestInstrument', marks: 'jsTI', w: 6, result: true },
    },
  },
  conditions: {
    title: 'ConditionsOfTheTest',
    result: true,
    fields: {
      temperature: { text: 'Temperature', w: 3 },
      tempScale: { list: 'HVTempScale', of: 'temperatureScales', w: 3 },
      tempCorrectTo: { text: 'CorrectTo', w: 3 },
      tempCorrectionFactor: { text: 'HVTempCorrectionFactor', marks: 'hvtempCorrectionFactor', w: 3 },
      humidity: { text: 'HVHumidity', reads: 'value', unit: '%', w: 3 },
      weather: { text: 'HVWeather', w: 8 },
    },
  },
  leads: {
    title: 'HVTestLeads',
    fields: {
      testLeadLength: { text: 'LeadLength', unit: 'm', w: 3 },
      testLeadGuard: { list: 'HVGuardConnection', of: 'yesNo', w: 3 },
      testLeadScreened: { list: 'LeadScreened', of: 'yesNo', w: 3 },
      testLeadGILS: { list: 'HVGILSKit', of: 'yesNo', w: 3 },
    },
  },
  result: {
    title: 'TestResults',
    result: true,
    fields: {
      testType: { text: 'TypeOfTest', marks: 'jsTestType', w: 6, result: false },
      testStatus: { list: 'HVTestStatus', of: 'testVerdicts', w: 6 },
      resultsJSON: { hidden: 'TestResults', marks: 'GraphData' },
    },
  },
  place: {
    title: 'PlaceOfTheTest',
    fields: {
      assetTestLatitude: { text: 'Latitude' },
      assetTestLongitude: { text: 'Longitude' },
      assetTestWhatThreeWords: { text: 'ThreeWordAddress' },
    },
  },
  notes: {
    title: 'Notes',
    fields: { testNotes: { area: 'HVTestNotes', result: true }, assetTestNotes: { area: 'HVAssetNotes' } },
  },
} satisfies Record<string, Part<Test>>

export const testGroup = {
  group: {
    title: 'TestGroup',
    fields: {
      testGroupShortname: { text: 'GroupCode', must: true, w: 3 },
      testGroupDescription: { text: 'Description', w: 6 },
      class: { list: 'ApplianceClass', of: 'applianceClasses', marks: 'jsTGClass', w: 3 },
      voltageOutput: { list: 'OutputVoltage', of: 'outputVoltages', other: true, unit: 'V', w: 3 },
    },
  },
} satisfies Record<string, Part<MasterCompanyTestGroup>>
