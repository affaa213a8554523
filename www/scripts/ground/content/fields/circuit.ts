/*
 * Describes the input fields of a circuit as plain data: an entry is keyed by a property of the
 * circuit record and sets such things as its control, label, choices, unit and job types. The
 * groups are alternative views of that record, so a property such as circuitOPDTypeNo stands in
 * several of them with different settings, and a change to it has to be weighed in each.
 * circuitParts picks nine groups out of circuit by reference and fixes their order; a group added
 * to circuit joins that list only when it is named there too. streetCircuit takes nothing from
 * circuit and builds on the unexported deviceAndTests instead.
 */
import type { Circuit } from '#records'
import { minorWorks } from '../engine/job-types.ts'
import type { Part } from '../engine/part.ts'

/**
 * Holds names of fields, not values: a trip time spread with this points to the standard and the
 * rated residual current entered beside it in ownRCD. Both trip times there spread the whole
 * object, while circuitRampI takes only rated and adds circuitRCDType as its type. The trip times
 * of otherDevice leave it out, since these names belong to the first device and not to the
 * properties ending in Other. TypeScript widens both values to string here, so after renaming
 * either property in the record these strings have to be changed by hand.
 */
const ownDevice = { standard: 'circuitRCDBSEN', rated: 'circuitRCDopCurrent' }

/** A circuit, grouped as the schedule of test results groups its columns. */
export const circuit = {
  circuit: {
    title: 'Circuit',
    fields: {
      circuitNo: { text: 'CircuitNumber', marks: ['dupCircuitName', 'refreshcircuitNo'], w: 3, formOnly: true },
      circuitPhase: {
        list: 'Phase',
        of: 'circuitPhases',
        marks: ['dupCircuitName', 'refreshcircuitPhase'],
        w: 3,
        formOnly: true,
      },
      circuitMasterID: { filled: 'Template', marks: 'circuitDesignationID', w: 6, steers: true },
      circuitDesignation: { area: 'CircuitDescription', head: 'Description' },
    },
  },
  /** A string of a solar array: direct current has no phase. */
  stringName: {
    title: 'String',
    fields: {
      circuitNo: { text: 'StringNumber', marks: ['dupCircuitName', 'refreshcircuitNo'], w: 3, formOnly: true },
      circuitDesignation: { area: 'StringDescription', head: 'Description' },
    },
  },
  wiring: {
    title: 'Wiring',
    fields: {
      circuitTypeOfWiring: { list: 'TypeOfWiring', of: 'wiringTypes', other: true },
      circuitReferenceMethod: { list: 'ReferenceMethod', head: 'RefMethod', of: 'referenceMethods', other: true },
      circuitNumOfPoints: { text: 'PointsServed', head: 'Points' },
    },
  },
  conductors: {
    title: 'Conductors',
    fields: {
      circuitCondCsaLive: { list: 'LiveSize', head: 'Live', of: 'conductorSizes', other: true, unit: 'mm²' },
      circuitCondCsaCpc: { list: 'ProtectiveSize', head: 'CPC', of: 'protectiveSizes', other: true, unit: 'mm²' },
    },
  },
  device: {
    title: 'ProtectiveDevice',
    fields: {
      circuitOPDBSEN: { list: 'Standard', of: 'deviceStandards', other: true, marks: 'jsOPD', w: 3 },
      circuitOPDTypeNo: { list: 'DeviceType', of: 'deviceTypes', other: true, marks: 'jsOPD', w: 3 },
      circuitOPDRating: {
        list: 'RatedCurrent',
        head: 'Rating',
        of: 'deviceRatings',
        other: true,
        unit: 'A',
        marks: 'jsOPD',
        w: 3,
      },
      circuitOPDShtCircuitCap: { list: 'BreakingCapacity', of: 'breakingCapacities', other: true, unit: 'kA', w: 3 },
      circuitMaxDiscTimesPerm: {
        list: 'DisconnectionTime',
        of: 'disconnectionTimes',
        other: true,
        unit: 's',
        marks: 'jsOPD',
        w: 6,
      },
      circuitMaxZsPerm: { text: 'MaximumZs', reads: 'limit', unit: 'Ω', marks: ['jsZs', 'jsZsMax'], w: 6 },
    },
  },
  rcd: {
    title: 'RCD',
    fields: {
      rcdid: { filled: 'ProtectedByRCD', head: 'RCD', marks: 'ddlCircuitRCD', w: 6, buttons: ['openRCD'] },
      circuitAFDD: { list: 'AFDD', of: 'yesNoNA', bad: 'none', w: 3, result: true },
      circuitAFDDBSEN: { text: 'AFDDStandard', w: 3, only: minorWorks },
      circuitAFDDRating: { text: 'AFDDRating', unit: 'A', w: 3, only: minorWorks },
    },
  },
  ring: {
    title: 'RingFinalCircuitOmeg',
    except: [22, 32],
    fields: {
      circuitRingFinalCircuit: { tick: 'IsRingFinal', head: 'RingHead', w: 12, formOnly: true },
      circuitImpRingFinalCircR1: { text: 'RingLine', reads: 'conductor', head: 'RingR1', unit: 'Ω', marks: 'kzrRR1' },
      circuitImpRingFinalCircRn: {
        text: 'RingNeutral',
        reads: 'conductor',
        head: 'RingRn',
        unit: 'Ω',
        marks: 'kzrRRN',
      },
      circuitImpRingFinalCircR2cpc: {
        text: 'RingProtective',
        reads: 'conductor',
        head: 'RingR2',
        unit: 'Ω',
        marks: 'kzrRR2',
      },
      circuitImpRingFinalCircR1AOC: { tick: 'RingLineFault', marks: ['jsAoCR1', 'kzrRR1AoC'] },
      circuitImpRingFinalCircRnAOC: { tick: 'RingNeutralFault', marks: ['jsAoCRn', 'kzrRRNAoC'] },
      circuitImpRingFinalCircR2AOC: { tick: 'RingProtectiveFault', marks: ['jsAoCR2', 'kzrRR2AoC'] },
    },
  },
  continuity: {
    title: 'ContinuityOmega',
    fields: {
      circuitImpAllCircR1R2: {
        text: 'R1R2',
        reads: 'conductor',
        unit: 'Ω',
        marks: 'kzrR1R2',
        except: [22, 32],
        buttons: ['tester'],
      },
      circuitImpAllCircR2: { text: 'R2', reads: 'conductor', unit: 'Ω', marks: 'kzrR2', except: [32] },
      // Tables 8.1 and 8.2 of AS/NZS 3000.
      circuitZsMeasLN: {
        text: 'LoopImpedance81',
        reads: 'impedance',
        unit: 'Ω',
        only: [32],
        marks: 'AUS_NZ',
        result: true,
      },
      circuitEarthContinuity: {
        text: 'Resistance82',
        reads: 'conductor',
        unit: 'Ω',
        only: [32],
        marks: 'AUS_NZ',
        result: true,
      },
    },
  },
  insulation: {
    title: 'InsulationResistanceTitle',
    fields: {
      circuitInsResTestVoltage: {
        list: 'TestVoltage',
        of: 'insulationVoltages',
        other: true,
        unit: 'V',
        marks: 'kzrInsTestV',
        w: 3,
      },
      circuitInsResPhasePhase: {
        text: 'LineToLine',
        reads: 'insulation',
        head: 'LL',
        unit: 'MΩ',
        marks: 'kzrInsLL',
        w: 3,
        except: [22],
      },
      circuitInsResPhaseNeutral: {
        text: 'LineToNeutral',
        reads: 'insulation',
        head: 'LN',
        unit: 'MΩ',
        marks: 'kzrInsLN',
        w: 3,
        except: [22],
      },
      circuitInsResPhaseEarth: {
        text: 'LineToEarth',
        reads: 'insulation',
        head: 'LE',
        unit: 'MΩ',
        marks: 'kzrInsLE',
        w: 3,
      },
      circuitInsResNeutralEarth: {
        text: 'NeutralToEarth',
        reads: 'insulation',
        head: 'NE',
        unit: 'MΩ',
        marks: 'kzrInsNE',
        w: 3,
      },
    },
  },
  results: {
    title: 'Results',
    result: true,
    fields: {
      circuitPolarity: { list: 'PolarityConfirmed', head: 'Polarity', of: 'checks', w: 3, except: [22] },
      circuitMaxMeasEarthFaultLoopImp: {
        text: 'MeasuredZs',
        reads: 'zs',
        unit: 'Ω',
        marks: ['jsZs', 'jsZsMeas', 'kzrLoopLE'],
        w: 3,
        buttons: ['tester'],
      },
      circuitMaxMeasEarthFaultLoopImpA: {
        text: 'FaultCurrentNoTrip',
        reads: 'value',
        unit: 'A',
        marks: 'kzrLoopLEA',
        w: 3,
        only: [22],
      },
      circuitMaxMeasZsInternal: { text: 'ZsStandardTest', reads: 'zs', unit: 'Ω', w: 3, only: [22] },
      circuitMaxMeasZsInternalA: { text: 'FaultCurrentStandard', reads: 'value', unit: 'A', w: 3, only: [22] },
      circuitEarthElectrRes: {
        text: 'EarthElectrodeResist',
        reads: 'impedance',
        unit: 'Ω',
        marks: 'kzrEarthElecRes',
        w: 3,
        only: [22],
      },
      circuitLeakageCurrent: { text: 'LeakageCurrent', reads: 'value', unit: 'mA', w: 3, only: [23, 24] },
      circuitPhaseSequence: { list: 'PhaseSequence', of: 'checks', w: 3, only: [22, 23, 24], formOnly: true },
    },
  },
  work: {
    title: 'TheWork',
    titleId: 'mew',
    only: minorWorks,
    help: { only: [1], text: 'DivClassAlertAlertB4' },
    fields: {
      // Of several circuits each has a certificate of its own.
      circuitWorkCheck: { tick: 'CreateCertificate', marks: 'jsMEWck', w: 4, steers: true, only: [1] },
      circuitWorkRef: { text: 'WorkReference', marks: 'mew', w: 4 },
      circuitWorkDate: { date: 'DateOfWork', marks: 'mew', w: 4, result: true },
      circuitWorkDescription: { area: 'DescriptionOfWork', marks: 'mew' },
      circuitWorkTypeOfWiring: { list: 'TypeOfWiringUsed', of: 'wiringTypes', other: true, marks: 'mew', w: 6 },
      circuitRiskAssessment: { list: 'RiskAssessmentAttached', of: 'yesNoNA', marks: 'mew', w: 6 },
      circuitLimitations: { area: 'LimitationsOfWork', marks: 'mew' },
      circuitConstructionDepartures: { area: 'DeparturesFromStandard', marks: 'mew' },
    },
  },
  chargingPoint: {
    title: 'ChargingPoint',
    fields: {
      circuitEVChargingPointType: { text: 'ChargingPointType', w: 3 },
      circuitEVChargingMode: { list: 'ChargingMode', of: 'chargingModes', w: 3 },
      circuitEVRatedChargingOutput: { text: 'RatedOutput', unit: 'kW', w: 3 },
      circuitEVInterlockOperation: { list: 'InterlockOperation', of: 'passFail', w: 3 },
      circuitEVPETest: { list: 'ProtectiveEarthTest', of: 'passFail', w: 3 },
      circuitEVPEError: { list: 'ProtectiveEarthError', of: 'passFail', w: 3 },
      circuitEVCPError: { list: 'ControlPilotError', of: 'passFail', w: 3 },
      circuitEarthCondContCk: { list: 'EarthingContinuity', of: 'checks', w: 3 },
      circuitEarthElectrInstalled: { list: 'ElectrodeInstalled', of: 'yesNoNA', w: 3 },
      circuitEarthElectrRes: {
        text: 'EarthElectrodeResist',
        reads: 'impedance',
        unit: 'Ω',
        marks: 'kzrEarthElecRes',
        w: 3,
      },
      circuitEVDCMonitorBSEN: { text: 'DCMonitorStandard', w: 3 },
      circuitEVDCMonitorRampTest: { text: 'DCMonitorRamp', reads: 'directRamp', unit: 'mA', w: 3, result: true },
    },
  },
  ownRCD: {
    title: 'RCD',
    fields: {
      circuitRCDBSEN: { list: 'Standard', of: 'rcdStandards', other: true, w: 3 },
      circuitRCDType: { list: 'RCDType', of: 'rcdTypes', other: true, w: 3 },
      circuitRCDopCurrent: { list: 'ResidualCurrent', of: 'residualCurrents', other: true, unit: 'mA', w: 3 },
      circuitRCDrating: { list: 'RatedCurrent', of: 'rcdRatings', other: true, unit: 'A', w: 3 },
      circuitRCDopTimesAtl: { text: 'TripTime', reads: 'trip', ...ownDevice, unit: 'ms', marks: 'kzrI', w: 3 },
      circuitRCDopTimesAt5l: {
        text: 'TripTimeFive',
        reads: 'tripAtFive',
        ...ownDevice,
        unit: 'ms',
        marks: ['kzr5I', 'jsAmendment1Only'],
        w: 3,
      },
      circuitRCDtestButton: { list: 'TestButton', of: 'testButton', w: 3 },
      circuitTouchVoltage: {
        text: 'circuitTouchVoltage',
        reads: 'touchVoltage',
        unit: 'V',
        marks: 'kzrRCDTouchV',
        w: 3,
      },
      circuitRampI: {
        text: 'TripCurrent',
        reads: 'ramp',
        type: 'circuitRCDType',
        rated: ownDevice.rated,
        unit: 'mA',
        marks: 'kzrRCDRampI',
        w: 3,
      },
    },
  },
  stringCables: {
    title: 'Conductors',
    fields: {
      circuitTypeOfWiring: { list: 'TypeOfWiring', of: 'wiringTypes', other: true, w: 3 },
      circuitCondCsaLive: { list: 'StringCable', head: 'Live', of: 'conductorSizes', other: true, unit: 'mm²', w: 3 },
      circuitCondCsaCpc: {
        list: 'ProtectiveSize',
        head: 'CPC',
        of: 'protectiveSizes',
        other: true,
        unit: 'mm²',
        w: 3,
      },
    },
  },
  stringInsulation: {
    title: 'InsulationResistanceTitle',
    fields: {
      circuitInsResTestVoltage: { list: 'TestVoltage', of: 'insulationVoltages', other: true, unit: 'V', w: 4 },
      circuitInsResPhaseEarth: { text: 'PositiveToEarth', reads: 'insulation', unit: 'MΩ', w: 4 },
      circuitInsResNeutralEarth: { text: 'NegativeToEarth', reads: 'insulation', unit: 'MΩ', w: 4 },
    },
  },
  panels: {
    title: 'Panels',
    fields: {
      circuitPVPanelType: { text: 'PanelType', w: 6 },
      circuitPVPanelQty: { text: 'PanelQuantity', reads: 'value', w: 3 },
      circuitSolarOrientation: { text: 'Orientation', w: 3 },
      circuitPVPanelVOC: { text: 'PanelVoc', reads: 'value', unit: 'V', w: 3 },
      circuitPVPanelISC: { text: 'PanelIsc', reads: 'value', unit: 'A', w: 3 },
      circuitSolarInclination: { text: 'Inclination', unit: '°', w: 3 },
    },
  },
  string: {
    title: 'StringTests',
    result: true,
    fields: {
      circuitVOC: { text: 'StringVoc', reads: 'value', unit: 'V', w: 3 },
      circuitISC: { text: 'StringIsc', reads: 'value', unit: 'A', w: 3 },
      circuitPVIrradiance: { text: 'Irradiance', reads: 'value', unit: 'W/m²', w: 3 },
      circuitTestI: { text: 'TestCurrent', reads: 'value', unit: 'A', w: 3 },
      circuitPolarity: { list: 'PolarityConfirmed', head: 'Polarity', of: 'checks', w: 3 },
      circuitEarthContinuity: { list: 'EarthContinuity', of: 'checks', w: 3 },
    },
  },
  stringDevice: {
    title: 'StringDevice',
    fields: {
      circuitOPDTypeNo: { list: 'DeviceType', of: 'deviceTypes', other: true, w: 3 },
      circuitOPDRating: { list: 'RatedCurrent', head: 'Rating', of: 'deviceRatings', other: true, unit: 'A', w: 3 },
      circuitOPDRatingD: { text: 'RatedDCVoltage', unit: 'V', w: 3 },
      circuitOPDShtCircuitCap: { list: 'BreakingCapacity', of: 'breakingCapacities', other: true, unit: 'kA', w: 3 },
    },
  },
} satisfies Record<string, Part<Circuit>>

/**
 * Reaches other modules only through streetCircuit, whose spread puts opd and otherDevice ahead of
 * its own groups. The spread is shallow: a group called opd written after it would replace this
 * one whole, not merge with it. Unlike circuit.device, opd keeps the permitted and the measured Zs
 * in one group, under the same jsZs marks, but its lists carry no jsOPD mark. circuitZsMeasLN is
 * here the line to neutral loop with no limit on job types, whereas circuit.continuity labels the
 * same property differently and keeps it to type 32. The names ending in Other let one circuit
 * record hold a second device beside the first.
 */
const deviceAndTests = {
  opd: {
    title: 'ProtectiveDevice',
    fields: {
      circuitOPDBSEN: { list: 'Standard', of: 'deviceStandards', other: true, w: 3 },
      circuitOPDTypeNo: { list: 'DeviceType', of: 'deviceTypes', other: true, w: 3 },
      circuitOPDRating: { list: 'RatedCurrent', of: 'deviceRatings', other: true, unit: 'A', w: 3 },
      circuitOPDShtCircuitCap: { list: 'BreakingCapacity', of: 'breakingCapacities', other: true, unit: 'kA', w: 3 },
      circuitMaxDiscTimesPerm: { list: 'DisconnectionTime', of: 'disconnectionTimes', unit: 's', w: 3 },
      circuitMaxZsPerm: { text: 'MaximumZs', reads: 'limit', unit: 'Ω', marks: ['jsZs', 'jsZsMax'], w: 3 },
      circuitMaxMeasEarthFaultLoopImp: {
        text: 'MeasuredZs',
        reads: 'zs',
        unit: 'Ω',
        marks: ['jsZs', 'jsZsMeas', 'kzrLoopLE'],
        w: 3,
      },
      circuitZsMeasLN: { text: 'LoopLineNeutral', reads: 'impedance', unit: 'Ω', w: 3 },
    },
  },
  otherDevice: {
    title: 'SecondDevice',
    fields: {
      circuitOPDBSENOther: { list: 'Standard', of: 'deviceStandards', other: true, w: 3 },
      circuitOPDTypeNoOther: { list: 'DeviceType', of: 'deviceTypes', other: true, w: 3 },
      circuitOPDRatingOther: { list: 'RatedCurrent', of: 'deviceRatings', other: true, unit: 'A', w: 3 },
      circuitOPDShtCircuitCapOther: {
        list: 'BreakingCapacity',
        of: 'breakingCapacities',
        other: true,
        unit: 'kA',
        w: 3,
      },
      circuitRCDopCurrentOther: { list: 'ResidualCurrent', of: 'residualCurrents', other: true, unit: 'mA', w: 3 },
      circuitRCDratingOther: { list: 'RCDRating', of: 'rcdRatings', other: true, unit: 'A', w: 3 },
      circuitRCDopTimesAtlOther: { text: 'TripTime', reads: 'trip', unit: 'ms', w: 3, result: true },
      circuitRCDopTimesAt5lOther: { text: 'TripTimeFive', reads: 'tripAtFive', unit: 'ms', w: 3, result: true },
      circuitRCDtestButtonOther: { list: 'TestButton', of: 'testButton', w: 3 },
    },
  },
} satisfies Record<string, Part<Circuit>>

/** What the form and the table of circuits both hold, in the order of filling in. */
export const circuitParts = [
  circuit.circuit,
  circuit.wiring,
  circuit.conductors,
  circuit.device,
  circuit.rcd,
  circuit.ring,
  circuit.continuity,
  circuit.insulation,
  circuit.results,
]

/** Circuits of street lighting, connection units and ancillary supplies. */
export const streetCircuit = {
  ...deviceAndTests,
  lighting: {
    title: 'LightingTitle',
    fields: {
      circuitSource: { text: 'SourceOfSupply', w: 3 },
      circuitLightingType: { text: 'LightingKind', w: 3 },
      circuitLampType: { text: 'LampType', w: 3 },
      circuitPhotoCell: { text: 'Photocell', w: 3 },
      circuitLightingPhotoCell: { list: 'PhotocellWorks', of: 'checks', w: 3 },
      circuitLightingCutoutPresent: { list: 'CutoutPresent', of: 'yesNoNA', w: 3 },
      circuitBondingCpc: { list: 'ProtectiveBonding', of: 'checks', w: 3 },
      circuitTypeCablesCores: { text: 'CablesAndCores', w: 3 },
    },
  },
  ancillary: {
    title: 'AncillarySupplyTitle',
    fields: {
      circuitAncEnclosure: { text: 'Enclosure', w: 3 },
      circuitAncSupply: { text: 'Supply', w: 3 },
      circuitOtherSupply: { text: 'OtherSupply', w: 3 },
      circuitOtherSuppRating: { text: 'OtherSupplyRating', unit: 'A', w: 3 },
    },
  },
  connection: {
    title: 'ConnectionUnitTitle',
    fields: {
      circuitConnUnitType: { text: 'ConnectionUnitType', w: 3 },
      circuitOutletType: { text: 'OutletType', w: 3 },
      circuitOutletRating: { text: 'OutletRating', unit: 'A', w: 3 },
      circuitOutletMaxDiscTimes: { list: 'DisconnectionTime', of: 'disconnectionTimes', unit: 's', w: 3 },
      circuitZsMeasOut: { text: 'ZsAtOutlet', reads: 'impedance', unit: 'Ω', w: 3, result: true },
    },
  },
} satisfies Record<string, Part<Circuit>>
