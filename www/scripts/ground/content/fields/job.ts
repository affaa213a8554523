/*
 * Describes as plain data the fields of a job as a whole, and uses only and except to fit them to
 * the job type. Where a property stands in several groups, these limits keep the groups apart:
 * regCompliedWith has four groups with no type in common, and condition and existing split
 * inspectionGenCondOfInst by the same ofWiring list, so a job gets one or the other. A new type
 * number therefore has to be tried against each list. For example, type 3 is in completions and so
 * loses history and inspectionDateOfReview; in signing it gets the single signature tick, but not
 * the two kept to designed.
 */
import type { Inspection, InspectionJobData } from '#records'
import { conditionReports, installationCertificates, minorWorks } from '../engine/job-types.ts'
import type { Part } from '../engine/part.ts'

/**
 * An intersection, because one group may mix properties of the inspection with properties of its
 * job data. The keys of an intersection are those of both records together, so a field of either
 * can be described; a union would leave only the keys the two have in common. The groups in fire
 * and fan need the job data alone and are checked against that narrower record.
 */
type Job = Inspection & InspectionJobData

/** Fire alarms and emergency lighting that were just put in or changed, and forms that certify nothing. */
const completions = [3, 7, 12, 14, 15, 19]
/** Installation certificates that designer, constructor and inspector sign. */
const designed = [2, 21, 23, 32]
/** Reports on the condition of a whole installation. */
const ofWiring = [...conditionReports, 13, 27]

/** The job's own page and what its report says about the installation. */
export const job = {
  theJob: {
    title: 'TheJob',
    fields: {
      inspectionName: { text: 'HVJobName', must: true, marks: ['dupJobName', 'refreshinspection'], w: 6, max: 500 },
      inspectionUCN: { shown: 'CertificateNumber', w: 3 },
      inspectionIssueNo: { number: 'IssueNumber', w: 3 },
      inspectionContractRef: { text: 'HVContractRef', w: 6, max: 50 },
      inspectionPartPNo: { text: 'PartPNotification', w: 6, only: [1, 2, 4, 16, 21] },
    },
  },
  edition: {
    title: 'Regulations',
    fields: {
      regCompliedWith: { list: 'RegulationEdition', of: 'wiringEditions', marks: 'jsRegCompliedWith', w: 6 },
      checklistType: { list: 'ChargingPointSite', of: 'checklists', marks: 'jsEVInstallationType', w: 6 },
    },
    only: [0, 1, 2, 4, 16, 20, 21, 26, 27, 31],
  },
  solarEdition: {
    title: 'Regulations',
    only: [13],
    fields: {
      regCompliedWith: { list: 'RegulationEdition', of: 'solarEditions', marks: 'jsRegCompliedWith', w: 12 },
    },
  },
  australianEdition: {
    title: 'Regulations',
    only: [32],
    fields: {
      regCompliedWith: { list: 'RegulationEdition', of: 'australianEditions', marks: 'jsRegCompliedWith', w: 6 },
      checklistType: { list: 'ChargingPointSite', of: 'checklists', marks: 'jsEVInstallationType', w: 6 },
    },
  },
  appliances: {
    title: 'ApplianceTesting',
    only: [30],
    fields: {
      clientName: {
        shown: 'Client',
        marks: 'jsInputWithButton',
        w: 6,
        buttons: ['searchContactsPAT', 'addContact', 'editClient'],
      },
      authoriserName: { shown: 'SignedOffBy', w: 6, buttons: ['searchContactsPAT', 'myselfPAT', 'editAuthoriser'] },
      // The edition is chosen at once where a region knows only one, so the list has no empty entry.
      regCompliedWith: {
        list: 'RegulationEdition',
        of: 'applianceEditions',
        full: true,
        marks: ['jsPATCompliance', 'jsRegCompliedWith'],
        w: 6,
      },
      authoriserSignaturePermission: {
        tick: 'PrintSignature',
        marks: 'jsApproveSignatureOnReports',
        w: 6,
        signature: true,
      },
    },
  },
  inspection: {
    title: 'TheInspection',
    except: [19],
    fields: {
      inspectionDate: { date: 'InspectionDate', result: true },
      inspectionDateOfReview: { date: 'NextInspectionDue', except: [...completions, ...minorWorks], result: true },
      inspectionReviewer: { text: 'ReviewedBy', max: 50, except: [30], signature: true },
      fullPeriodicOrVisualInspection: { list: 'KindOfInspection', of: 'inspectionKinds', only: [22, 27, 31] },
      fullPeriodicOrVisualNextInspection: {
        list: 'KindOfNextInspection',
        of: 'inspectionKinds',
        only: [22, 27, 31],
        result: true,
      },
      installationType: {
        list: 'InstallationType',
        of: 'installationTypes',
        only: [...installationCertificates, ...minorWorks],
        w: 12,
      },
      inspectionPurpose: {
        area: 'ReasonForReport',
        except: [...installationCertificates, ...minorWorks, ...completions],
        max: 500,
      },
    },
  },
  conditions: {
    title: 'ConditionsOfTheTest',
    result: true,
    only: [13, 22, 23, 24, 25],
    fields: {
      inspectionTime: { text: 'Time' },
      inspectionTemperature: { text: 'Temperature', reads: 'value', unit: '°C' },
      inspectionHumidity: { text: 'Humidity', reads: 'value', unit: '%' },
    },
  },
  signing: {
    title: 'WhoSigns',
    fields: {
      inspectionSingleSignature: { tick: 'OnePersonSigns', marks: 'jsSingleSignature', only: [...designed, 3] },
      inspectionAddAuthoriser: { tick: 'AddAnAuthoriser', marks: 'jsAddAuthoriser', steers: true, only: designed },
      inspectionAddLimitations: { tick: 'AddLimitations', marks: 'jsAddLimitations', steers: true, only: designed },
    },
  },
  premises: {
    title: 'TheInstallation',
    fields: {
      installationDescription: { list: 'KindOfPremises', of: 'premises', other: true, w: 6 },
      estAgeOfInst: { text: 'EstimatedAge', unitWord: 'Years', w: 3, except: [...completions, ...minorWorks] },
      installationNoSupplies: { text: 'NumberOfSupplies', w: 3, except: [...completions, ...minorWorks] },
      installationNoLightingPoints: { text: 'LightingPoints', only: [22, 23, 24, 32] },
      installationNoSocketOutlets: { text: 'SocketOutlets', only: [22, 23, 24, 32] },
      installationNoFixedAppOutlets: { text: 'FixedAppliances', only: [22, 23, 24, 32] },
    },
  },
  history: {
    title: 'PreviousInspection',
    // Put in and taken out with the kind of work: a new installation has no previous inspection.
    id: 'JsPlaceHolder48',
    except: [...completions, ...minorWorks],
    fields: {
      // A number, which says nothing on paper. The form names the certificate beside it.
      previousInspectionID: {
        filled: 'PreviousJob',
        marks: 'jsPreviousInspection',
        int: true,
        w: 6,
        result: true,
        steers: true,
      },
      previousInspection: { text: 'PreviousCertificate', w: 6, result: true },
      previousInspectionDate: { date: 'DateOfLastInspection', w: 3, result: true },
      recordsAvailable: { list: 'RecordsAvailable', of: 'yesNo', marks: 'jsRecordsAvailable', w: 3 },
      recordsHeldBy: { text: 'RecordsHeldBy', w: 6 },
      evidenceOfAlterations: {
        list: 'EvidenceOfAlterations',
        of: 'yesNoUnknown',
        bad: 'none',
        w: 3,
        only: ofWiring,
        result: true,
      },
      ageOfAlterations: { text: 'AgeOfAlterations', unitWord: 'Years', w: 3, only: ofWiring, result: true },
    },
  },
  /** What an installation certificate covers stands with the installation; reports have a page for their extent. */
  covered: {
    title: 'Extent',
    only: installationCertificates,
    fields: { inspectionExtent: { area: 'ExtentOfCertificate' } },
  },
  limitations: {
    fields: {
      inspectionExtent: { area: 'ExtentOfInspection', except: installationCertificates },
      inspectionExtentFileOrig: { file: 'ExtentDocument', except: installationCertificates },
      inspectionLimitations: { area: 'AgreedLimitations' },
      inspectionLimAgreedWith: { text: 'LimitationsAgreedWith', w: 12 },
      inspectionOpLimitations: { area: 'OperationalLimitations', result: true },
    },
  },
  condition: {
    result: true,
    only: ofWiring,
    fields: {
      overallAssessment: { list: 'OverallAssessment', of: 'satisfactory', marks: 'jsAssessment', w: 6, max: 50 },
      allFinalCircuitsProtectedByAnRCD: {
        list: 'AllCircuitsHaveRCD',
        of: 'yesNo',
        bad: 'none',
        w: 6,
        only: [22, 27, 31],
      },
      supplementaryEquipotentialBonding: {
        list: 'SupplementaryBonding',
        of: 'yesNoNA',
        bad: 'none',
        w: 6,
        only: [22, 27, 31],
      },
      inspectionGenCondOfInst: { area: 'GeneralCondition' },
      inspectionGenCondOfInstFileOrig: { file: 'ConditionDocument' },
    },
  },
  existing: {
    except: ofWiring,
    fields: {
      inspectionGenCondOfInst: { area: 'CommentsOnInstallation' },
      inspectionGenCondOfInstFileOrig: { file: 'ConditionDocument' },
    },
  },
  /**
   * Each declaration of an installation certificate has its own; one person who signs for everything has one. Minor
   * works keep theirs with the circuit.
   */
  departures: {
    title: 'Departures',
    only: designed,
    fields: {
      inspectioDesignerDepartures: { area: 'DeparturesInDesign', marks: 'inspectionDesigner' },
      inspectionConstructionDepartures: { area: 'DeparturesInConstruction', marks: 'inspectionConstruction' },
      inspectionDepartures: { area: 'DeparturesFromStandard' },
      inspectionRiskAssessment: { list: 'RiskAssessmentAttached', of: 'yesNoNA', w: 12 },
    },
  },
  nextInspection: {
    title: 'Recommendation',
    result: true,
    except: minorWorks,
    fields: {
      nextInspectionDateReason: { area: 'ReasonForNextInspection' },
    },
  },
  danger: {
    title: 'TheDanger',
    result: true,
    fields: {
      dangerLocation: { text: 'DangerLocation', w: 8 },
      dangerIdentifiedDate: { date: 'DangerFoundOn', w: 4 },
      dangerConditionDescription: { area: 'DangerDescription', bad: 'any' },
    },
  },
  hazards: {
    title: 'RiskOf',
    result: true,
    fields: {
      dangerTickElectricShock: { tick: 'ElectricShock', bad: 'any', w: 3 },
      dangerTickFire: { tick: 'FireHazard', bad: 'any', w: 3 },
      dangerTickHotBurns: { tick: 'BurnsFromHeat', bad: 'any', w: 3 },
      dangerTickElectricalBurns: { tick: 'ElectricalBurns', bad: 'any', w: 3 },
      dangerTickMechMovement: { tick: 'MechanicalMovement', bad: 'any', w: 3 },
      dangerTickExplosion: { tick: 'Explosion', bad: 'any', w: 3 },
      dangerTickArc: { tick: 'Arcing', bad: 'any', w: 3 },
      dangerTickPower: { tick: 'LossOfPower', bad: 'any', w: 3 },
    },
  },
  dangerActions: {
    title: 'ActionTaken',
    result: true,
    fields: {
      dangerImmediateAction: { area: 'ImmediateAction' },
      dangerImmediateActionDate: { date: 'DateOfAction', w: 4 },
      dangerFurtherActionGiven: { area: 'FurtherActionAdvised' },
    },
  },
} satisfies Record<string, Part<Job>>
