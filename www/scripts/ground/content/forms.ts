import type { PhraseKey } from '#texts'
import type { Form, Part } from './engine/part.ts'
import { inRecord, marked, without } from './engine/reuse.ts'
import {
  assessmentWell,
  boardsLeftOutWell,
  circuitNote,
  contactButtons,
  correctionChartButton,
  deletion,
  gapsWell,
  lightingCode,
  observationWells,
  phraseList,
  previewOptions,
  profileSections,
  protectedCircuits,
  protectiveConductorNote,
  testGroupsPreview,
  testResultSurfaces,
  wrongValuesWell,
} from './extras.ts'
import { board, boardReadings } from './fields/board.ts'
import { circuit, circuitParts, streetCircuit } from './fields/circuit.ts'
import { fan, fire } from './fields/fire.ts'
import { job } from './fields/job.ts'
import { lighting } from './fields/lighting.ts'
import { asset, assetTest, contact, instrument, templateInsulation, templateName, testGroup } from './fields/master.ts'
import { observation } from './fields/observation.ts'
import { inductee, inspectorInstruments, roleParts, secondDesigner } from './fields/people.ts'
import { rcd } from './fields/rcd.ts'
import { furtherSupply, mainElectrode, mainSupply, supplyCertificate } from './fields/supply.ts'

const ofJob = [3, 41]
/** For a form that holds several subjects. */
const titled = (title: PhraseKey, part: Part): Part => ({ ...part, title })

const company = (): Part => titled('CompanyName', without(contact.person, 'position'))
const extra = (draw: Part['extra']): Part => ({ fields: {}, extra: draw })

/** Only the circuit form looks up the maximum Zs. */
const withoutLookUp = (part: Part): Part => marked(part, (marks) => marks.filter((mark) => mark !== 'jsOPD'))

const deleteBoard = (): Part => extra(deletion('deleteBrd', 'DeleteThisBoard'))
/** A job about one circuit keeps it. */
const deleteCircuit = (text: PhraseKey = 'DeleteThisCircuit'): Part => ({
  ...extra(deletion('deleteCct', text)),
  except: [4, 16],
})

const street = (kind: 'lighting' | 'ancillary' | 'connection'): Part[] => [
  without(circuit.circuit, 'circuitMasterID'),
  streetCircuit[kind],
  circuit.conductors,
  streetCircuit.opd,
  circuit.ownRCD,
  streetCircuit.otherDevice,
  circuit.insulation,
]

const templateParts = (): Part[] =>
  circuitParts.map((part) => without(inRecord('circuitMaster', part), 'circuitMasterID'))

/** Every form of the app by its block: which records fill it and which parts it holds, in the order of filling in. */
export const forms: Readonly<Record<number, Form>> = {
  // The job
  14: {
    tables: ofJob,
    places: { clientName: 1, installationType: 3 },
    parts: () => [
      job.theJob,
      job.edition,
      job.solarEdition,
      job.australianEdition,
      job.appliances,
      job.inspection,
      job.conditions,
      job.signing,
      job.departures,
    ],
  },
  0: {
    tables: [3],
    parts: () => [...roleParts('client'), extra(contactButtons(['chkOccupierclient', 'CopyFromOccupier']))],
  },
  1: { tables: ofJob, parts: () => [...roleParts('installation'), extra(contactButtons()), job.premises, job.covered] },
  48: { tables: ofJob, parts: () => [job.history] },
  2: { tables: ofJob, parts: () => [job.limitations] },
  3: { tables: ofJob, parts: () => [job.condition, extra(assessmentWell), job.existing, job.nextInspection] },
  12: { tables: [3], parts: () => [...roleParts('designer'), extra(contactButtons()), ...secondDesigner()] },
  27: {
    tables: [3],
    parts: () => [...roleParts('constructor'), extra(contactButtons(['chkDesignerConstructor', 'CopyFromDesigner']))],
  },
  21: {
    tables: [3],
    parts: () => [
      inductee.person,
      inductee.induction,
      ...roleParts('inspector').map((part) => ({ ...part, except: [19] })),
      inspectorInstruments,
      { ...extra(contactButtons()), except: [19] },
    ],
  },
  55: {
    tables: [3],
    parts: () => [...roleParts('authoriser'), extra(contactButtons(['chkInspectorAuthoriser', 'CopyFromInspector']))],
  },
  101: { tables: ofJob, parts: () => [job.danger, job.hazards, job.dangerActions] },
  113: {
    tables: [],
    parts: () => [
      { ...extra(assessmentWell), only: job.condition.only },
      { ...extra(observationWells), except: job.condition.only },
      extra(boardsLeftOutWell),
      extra(gapsWell),
      extra(wrongValuesWell),
      extra(previewOptions),
    ],
  },
  186: { tables: [], parts: () => [extra(testGroupsPreview)] },

  // Supply and earthing
  85: {
    tables: [41],
    parts: () => [...mainSupply(), { ...extra(protectiveConductorNote), only: [0, 20, 31] }],
  },
  54: { tables: [41], parts: () => mainElectrode().map((part) => ({ ...part, id: 'JsPlaceHolder54' })) },
  84: { tables: [40], parts: () => furtherSupply() },
  86: {
    tables: [40],
    parts: () => [...furtherSupply(supplyCertificate.work), supplyCertificate.isolator, supplyCertificate.verdict],
  },

  // Boards and other units
  129: {
    tables: [6],
    places: { boardArea: 1 },
    parts: () => [
      board.unit,
      board.supply,
      board.chargingPoint,
      board.devices,
      board.solar,
      board.labels,
      board.tests,
      ...boardReadings(),
      board.conditions,
      board.tester,
      board.instruments,
      deleteBoard(),
    ],
  },
  130: {
    tables: [6],
    places: { boardArea: 2 },
    parts: () => [
      board.unit,
      board.supply,
      board.tests,
      ...boardReadings(),
      board.tester,
      board.instruments,
      deleteBoard(),
    ],
  },
  182: { tables: [6, 40], parts: () => [board.unit, board.devices, board.labels] },

  // Circuits and RCDs
  132: {
    tables: [8, 6],
    parts: () => [
      circuit.work,
      board.ofOneCircuit,
      ...circuitParts,
      { ...extra(circuitNote), except: [1] },
      deleteCircuit(),
    ],
  },
  137: {
    tables: [8, 6],
    parts: () => [
      without(circuit.circuit, 'circuitMasterID'),
      circuit.chargingPoint,
      circuit.wiring,
      circuit.conductors,
      withoutLookUp(circuit.device),
      circuit.ownRCD,
      circuit.continuity,
      circuit.insulation,
      without(circuit.results, 'circuitEarthElectrRes'),
    ],
  },
  146: {
    tables: [8, 6],
    parts: () => [
      circuit.stringName,
      circuit.panels,
      circuit.stringCables,
      circuit.stringDevice,
      circuit.string,
      circuit.stringInsulation,
      deleteCircuit('DeleteThisString'),
    ],
  },
  126: { tables: [8, 6], parts: () => street('lighting') },
  127: { tables: [8, 6], parts: () => street('ancillary') },
  128: { tables: [8, 6], parts: () => street('connection') },
  19: {
    tables: [12],
    parts: () => [rcd.device, rcd.tests, extra(protectedCircuits), extra(deletion('deleteRCDBtn', 'DeleteThisRCD'))],
  },

  // Observations
  60: {
    tables: [4],
    places: { observationText: 0 },
    parts: () => [
      extra(observationWells),
      observation.finding,
      extra(phraseList),
      observation.work,
      observation.place,
      observation.schedule,
      observation.photo,
    ],
  },
  59: {
    tables: [4],
    parts: () => [observation.finding, observation.work, observation.schedule, observation.photo],
  },
  62: {
    tables: [4],
    parts: () => [observation.finding, observation.work, observation.schedule, observation.photo],
  },

  // Emergency lighting, fire alarms, fans
  58: { tables: ofJob, parts: () => [lighting.system, lighting.facilities, extra(lightingCode), lighting.extent] },
  79: {
    tables: ofJob,
    parts: () => [lighting.system, lighting.facilities, extra(lightingCode), lighting.history, lighting.extent],
  },
  61: { tables: ofJob, parts: () => [fire.systemOfDwelling, fire.devices, fire.extent] },
  80: { tables: ofJob, parts: () => [fire.system, fire.devices, fire.tested, fire.findings, fire.documents] },
  102: { tables: ofJob, parts: () => [fire.tested, fire.findings] },
  103: { tables: ofJob, parts: () => [fire.documents] },
  107: { tables: ofJob, parts: () => [fire.system, fire.devices, fire.extent, fire.documents] },
  110: { tables: ofJob, parts: () => [fire.system, fire.devices, fire.extent, fire.documents] },
  112: { tables: ofJob, parts: () => [fire.system, fire.devices, fire.extent, fire.documents] },
  114: { tables: ofJob, parts: () => [fire.system, fire.devices, fire.extent] },
  105: { tables: ofJob, parts: () => [fan.report] },
  108: {
    tables: ofJob,
    parts: () => [
      titled('ExtentAndLimitations', job.limitations),
      titled('SummaryOfCondition', job.condition),
      job.nextInspection,
    ],
  },

  // Assets and their tests
  155: { tables: [42], parts: () => [asset.asset, asset.place] },
  157: {
    tables: [44],
    places: { resultsJSON: 90 },
    parts: () => [
      assetTest.test,
      { ...assetTest.conditions, extra: correctionChartButton },
      { ...assetTest.result, extra: testResultSurfaces },
      assetTest.leads,
      assetTest.notes,
      assetTest.place,
    ],
  },
  184: { tables: [49], parts: () => [testGroup.group] },

  // Address book, instruments, circuit templates
  45: {
    tables: [22],
    parts: () => [
      contact.person,
      contact.roles,
      contact.address,
      contact.phone,
      contact.email,
      contact.registration,
      contact.signature,
    ],
  },
  47: { tables: [23], parts: () => [instrument.instrument, instrument.tests] },
  53: { tables: [24], parts: () => [templateName, ...templateParts(), templateInsulation] },

  // The user's own profile and the company's
  147: { tables: [22], parts: () => [contact.person, contact.ownSignature, extra(profileSections)] },
  83: { tables: [22], parts: () => [contact.person, contact.phone, contact.email, contact.ownSignature] },
  144: { tables: [22], parts: () => [contact.address] },
  // Every user reads the company's details here; its managers change them on their own page.
  145: {
    tables: [22],
    parts: () =>
      [company(), contact.address, contact.phone, contact.email].map((part) =>
        marked(part, () => ['form-control-static']),
      ),
  },
  148: { tables: [22], parts: () => [contact.logo] },
  149: { tables: [22], parts: () => [contact.email] },
  150: { tables: [22], parts: () => [contact.phone] },
  151: { tables: [22], parts: () => [contact.accreditation, contact.registration] },
  143: {
    tables: [22],
    parts: () => [
      company(),
      contact.address,
      contact.phone,
      contact.email,
      contact.logo,
      contact.accreditation,
      contact.registration,
    ],
  },
}
