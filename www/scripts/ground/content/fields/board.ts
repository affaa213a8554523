import type { Board } from '#records'
import type { Field, FieldsOf } from '../engine/field.ts'
import { evCharging, minorWorksOneCircuit } from '../engine/job-types.ts'
import type { Part } from '../engine/part.ts'

const unitTests = [13]
/** Condition reports on a dwelling's board that is only looked at. */
const visualReports = [27]

const surgeProtection = {
  boardSPDBSEN: { text: 'SurgeStandard', w: 3 },
  boardSPDType: { list: 'SurgeType', of: 'surgeTypes', other: true, w: 3 },
  boardSPDFunctional: { list: 'SurgeStatus', of: 'passFail', w: 3 },
} satisfies FieldsOf<Board>

/** A distribution board, charging point, inverter or other unit. Marked parts follow the kind of unit. */
export const board = {
  unit: {
    title: 'TheUnit',
    fields: {
      boardName: { text: 'UnitName', must: true, marks: ['dupBoardName', 'refreshboard'], w: 6 },
      boardDesignation: { text: 'Designation', w: 6 },
      boardLocation: { text: 'Location', w: 6 },
      boardArea: { filled: 'Area', w: 6 },
      boardManufacturer: { text: 'Manufacturer', w: 3 },
      boardType: { text: 'BoardType', w: 3 },
      boardNoOfPhases: { list: 'Phases', of: 'phaseCounts', marks: 'jsNoPhases', w: 3 },
      boardNominalVolt: { text: 'NominalVoltage', unit: 'V', marks: 'brdNomVolt', w: 3 },
      boardComments: { area: 'Comments' },
    },
  },
  supply: {
    title: 'SuppliedFrom',
    help: { text: 'DivIdSupplyboardwarn' },
    fields: {
      boardSupplyType: { list: 'SupplySource', of: 'supplySources', int: true, marks: 'ddlBoardSupplyType', w: 3 },
      boardMainSupplySource: { filled: 'Supply', marks: 'ddlMainSupply', w: 3 },
      boardSupplySource: { filled: 'FeedingBoard', marks: 'ddlBoardSupply', w: 3 },
      boardCircuitSupplySource: { filled: 'FeedingCircuit', marks: 'ddlCircuitSupply', w: 3 },
    },
  },
  devices: {
    title: 'DevicesOfTheBoard',
    marks: 'jsBoard',
    fields: {
      boardMainSwitchBSEN: { list: 'MainSwitchStandard', of: 'switchStandards', other: true, w: 3 },
      circuitOPDBSEN: { list: 'DeviceStandard', of: 'deviceStandards', other: true, w: 3 },
      rcdBSEN: { list: 'RCDStandard', of: 'rcdStandards', other: true, w: 3 },
      rcdopCurrent: { list: 'ResidualCurrent', of: 'residualCurrents', other: true, unit: 'mA', w: 3 },
      boardRCDTestButton: { list: 'RCDTestButton', of: 'testButton', marks: 'jsNonTEIC', w: 3 },
      circuitAFDDBSEN: { text: 'AFDDStandard', w: 3, only: visualReports },
      ...surgeProtection,
    },
  },
  /** What a certificate for a single circuit says about the board that feeds it: its job has no list of boards. */
  ofOneCircuit: {
    title: 'DistributionBoardTitle',
    only: minorWorksOneCircuit,
    fields: {
      boardName: { text: 'UnitName', w: 6 },
      boardLocation: { text: 'Location', w: 6 },
      boardTestZ: {
        text: 'LoopImpedanceZdb',
        reads: 'impedance',
        unit: 'Ω',
        marks: 'kzrLoopLE',
        w: 3,
        buttons: ['tester'],
      },
      ...surgeProtection,
    },
  },
  tests: {
    title: 'TestsAtTheBoard',
    result: true,
    help: { text: 'DivClassAlertAlertB2' },
    fields: {
      boardTestZ: {
        text: 'LoopImpedanceZdb',
        reads: 'impedance',
        unit: 'Ω',
        marks: 'kzrLoopLE',
        w: 3,
        buttons: ['tester'],
        pointer: 'ZSM',
      },
      boardTestI: { text: 'FaultCurrentIpf', reads: 'value', unit: 'kA', marks: 'kzrPFC', w: 3 },
      boardConfSupplyPolarity: { list: 'SupplyPolarity', of: 'checks', w: 3 },
      boardPhaseSequence: { list: 'PhaseSequence', of: 'checks', w: 3 },
      boardPhaseRotation: { text: 'PhaseRotation', w: 3, only: [22, 23, 24] },
      // What new circuits are filled with: nobody has measured it.
      boardDefaultInsResistance: {
        text: 'DefaultInsulation',
        unit: 'MΩ',
        marks: 'jsDefaultInsulation',
        w: 3,
        result: false,
        steers: true,
        except: unitTests,
      },
      boardSwitchGearFunc: { list: 'SwitchgearWorks', of: 'checks', w: 3 },
      boardFunctionCheck: { list: 'FunctionalTest', of: 'checks', w: 3 },
      boardMainsTest: { list: 'MainsTest', of: 'checks', w: 3, only: [13] },
    },
  },
  chargingPoint: {
    title: 'ChargingPoint',
    marks: 'jsEVCert',
    fields: {
      boardEVChargingModel: { text: 'Model' },
      boardEVPointSerialNumber: { text: 'SerialNumber' },
      boardEVSoftwareVersion: { text: 'SoftwareVersion' },
    },
  },
  labels: {
    title: 'Labels',
    result: true,
    marks: 'jsEVCert',
    only: [...evCharging, ...visualReports, 2, 32],
    fields: {
      labelForRCDProtection: { list: 'LabelRCD', of: 'yesNoNA', bad: 'none', w: 3 },
      labelForAFDDSPDProtection: { list: 'LabelAFDD', of: 'yesNoNA', bad: 'none', w: 3 },
      labelForMixedWiring: { list: 'LabelMixedWiring', of: 'yesNoNA', bad: 'none', w: 3 },
      labelForNextInspection: { list: 'LabelNextInspection', of: 'yesNoNA', bad: 'none', w: 3 },
      reasonForAbsenceOfLabelling: { area: 'ReasonNoLabels' },
    },
  },
  solar: {
    title: 'InverterSupply',
    marks: 'jsSolar',
    only: [13],
    fields: {
      solarExtSupplyPrimCurrProtDev: { list: 'Standard', of: 'deviceStandards', other: true, w: 3 },
      solarExtSupplyPrimOPDType: { list: 'DeviceType', of: 'deviceTypes', other: true, w: 3 },
      solarExtSupplyNomCurrRating: { list: 'RatedCurrent', of: 'deviceRatings', other: true, unit: 'A', w: 3 },
      solarExtSupplyShortCircuitCap: {
        list: 'BreakingCapacity',
        of: 'breakingCapacities',
        other: true,
        unit: 'kA',
        w: 3,
      },
      solarExtSupplyInverterOPDBidirectional: { list: 'BidirectionalDevice', of: 'yesNoNA', w: 3 },
      supplyMainSwitchBSEN: { list: 'MainSwitchStandard', of: 'switchStandards', other: true, w: 3 },
      solarExtSupplyMainSwitchRCDType: { list: 'RCDType', of: 'rcdTypes', other: true, w: 3 },
      solarExtSupplyMainSwitchRCDOperatingCurr: {
        list: 'ResidualCurrent',
        of: 'residualCurrents',
        other: true,
        unit: 'mA',
        w: 3,
      },
      solarExtSupplyMainSwitchRCDRatedTimeDelay: { list: 'TimeDelay', of: 'rcdDelays', other: true, unit: 'ms', w: 3 },
      solarExtSupplyMainSwitchRCDOperatingTime: {
        text: 'TripTime',
        reads: 'delayedTrip',
        rated: 'solarExtSupplyMainSwitchRCDOperatingCurr',
        delay: 'solarExtSupplyMainSwitchRCDRatedTimeDelay',
        unit: 'ms',
        w: 3,
        result: true,
      },
      solarExtSupplyEarthElectrRes: { text: 'EarthElectrodeResist', reads: 'impedance', unit: 'Ω', w: 3, result: true },
    },
  },
  conditions: {
    title: 'ConditionsOfTheTest',
    result: true,
    only: [13, 22, 23, 24],
    fields: {
      boardDate: { date: 'Date', w: 3 },
      boardTime: { text: 'Time', w: 3 },
      boardTemperature: { text: 'Temperature', reads: 'value', unit: '°C', w: 3 },
      boardHumidity: { text: 'Humidity', reads: 'value', unit: '%', w: 3 },
    },
  },
  tester: {
    title: 'TestedBy',
    titleId: 'jsTNLbl',
    fields: {
      boardPersonID: { shown: 'Tester', marks: 'conID', w: 6, buttons: ['searchContacts', 'myself'] },
      boardSignaturePermission: { tick: 'PrintSignature', marks: 'jsApproveSignatureOnReports', w: 6, signature: true },
    },
  },
  instruments: {
    title: 'InstrumentsUsed',
    titleId: 'jsTILbl',
    fields: {
      boardTICont: { filled: 'ContinuityInstrument', marks: 'jsTI', w: 6 },
      boardTIInsRes: { filled: 'InsulationInstrument', marks: 'jsTI', w: 6 },
      boardTILoop: { filled: 'LoopInstrument', marks: 'jsTI', w: 6 },
      boardTIRCD: { filled: 'RCDInstrument', marks: 'jsTI', w: 6 },
      boardTIElectrode: { filled: 'ElectrodeInstrument', marks: 'jsTI', w: 6 },
      boardTIOther: { filled: 'OtherInstrument', marks: 'jsTI', w: 6 },
    },
  },
} satisfies Record<string, Part<Board>>

const pairs = ['L1L2', 'L1N', 'L1L3', 'L2N', 'L2L3', 'L3N'] as const
const toEarth = ['L1E', 'L2E', 'L3E'] as const
type Pair = (typeof pairs)[number] | (typeof toEarth)[number]

const between: Record<
  Pair,
  | 'BetweenL1L2'
  | 'BetweenL1N'
  | 'BetweenL1L3'
  | 'BetweenL2N'
  | 'BetweenL2L3'
  | 'BetweenL3N'
  | 'BetweenL1E'
  | 'BetweenL2E'
  | 'BetweenL3E'
> = {
  L1L2: 'BetweenL1L2',
  L1N: 'BetweenL1N',
  L1L3: 'BetweenL1L3',
  L2N: 'BetweenL2N',
  L2L3: 'BetweenL2L3',
  L3N: 'BetweenL3N',
  L1E: 'BetweenL1E',
  L2E: 'BetweenL2E',
  L3E: 'BetweenL3E',
}

/** Loop impedance, fault current and voltage of each pair of conductors, with one button for a tester's reading of all. */
const readings = (names: readonly Pair[], pointer: string, again = ''): Record<string, Field> =>
  Object.fromEntries(
    names.flatMap((pair): [string, Field][] => [
      [
        `boardTest${pair}Z${again}`,
        {
          text: between[pair],
          reads: 'impedance',
          unit: 'Ω',
          marks: 'brdTestResultsExt',
          w: 3,
          buttons: ['tester'],
          pointer: `${pointer}${pair}`,
        },
      ],
      [
        `boardTest${pair}I${again}`,
        { text: between[pair], reads: 'value', unit: 'kA', marks: 'brdTestResultsExt', w: 3 },
      ],
      [
        `boardTest${pair}V${again}`,
        { text: between[pair], reads: 'value', unit: 'V', marks: 'brdTestResultsExt', w: 6 },
      ],
    ]),
  )

/** Results per pair of conductors, on the forms of the company that asks for them. */
export const boardReadings = (): Part[] => [
  { title: 'LiveReadings', titleId: 'brdTestResultsTitle1', result: true, fields: readings(pairs, 'TRE') },
  { title: 'EarthReadings', titleId: 'brdTestResultsTitle2', result: true, fields: readings(toEarth, 'EL1') },
  {
    title: 'SecondEarthReadings',
    titleId: 'brdTestResultsTitle3',
    result: true,
    fields: readings(toEarth, 'EL2', '2'),
  },
  {
    title: 'ElectrodeReading',
    titleId: 'brdTestResultsTitle4',
    result: true,
    fields: {
      boardTestL1ERA: { text: 'EarthElectrodeResist', reads: 'impedance', unit: 'Ω', marks: 'brdTestResultsExt', w: 4 },
      boardTestAdditionalInfo: { text: 'FurtherInformation', marks: 'brdTestResultsExt', w: 8 },
    },
  },
]
