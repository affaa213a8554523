/** What the error codes of the RQM330 mean to its user. */
import { type PhraseKey, phrases } from '#texts'

/** The last four hexadecimal digits, for those that begin with 0x8000. */
const codes = {
  PATInvalidPAT: '0000',
  PATNoMainsEarth: '0001',
  PATMainsBeforeRelays: '0002',
  PATMainsDetected: '0003',
  PATErrorInvalidValue: '0004',
  PATLoadPresent: '0005',
  PATBatteryLow: '0006 5006 6006 8006 A006 B006 F006 FF03',
  PATInvalidMainsVoltage: '0007',
  PATChargingError: '0008',
  PATADCCalibrationError: '1100',
  PATInvalidGain: '1101',
  PATInvalidDirection: '1102 8007',
  PATDACError: '1103',
  PATNoTestVoltage: '2102 2104 2106 2108 2401 2403 2405',
  PATVoltageNot0: '2103 2105 2107 2109 2203 2205 2207 2209 220B 220D 2302 2304 2306',
  PATVoltageNot5: '2201 2202 2204 2206 220A 220C',
  PATNeutralRelayOpen: '2208',
  PATVoltageNot4: '2301 2303 2305',
  PATTestVoltagePresent: '2402 2404 2406',
  PATShortCircuit: '3001 4001',
  PATOpenCircuit: '3002',
  PATMainsVoltsLiveNeutral: '5001 6001 5101 B001',
  PATLeakageTooHigh: '5002 6002 5102 A004 B004',
  PATTestVoltsParameter: '5003 6003 5103',
  PATLiveNeutralDiffer: '5004 6004 5104',
  PATInsulationResistanceLow: '5005 6005 5105',
  PATNoMains: '7001 A005',
  PATUserPromptTimeout: '7002',
  PATRCDTestButtonFail: '7003',
  PATBadMains: '7004 700A A105',
  PATRCDFail: '7005',
  PATLiveMainsOnNeutral: '7006',
  PATInvalidTripCurrent: '7007',
  PATInvalidTripCurrentX: '7008',
  PATInvalidPhase: '7009',
  PATVoltageOnLive: '8001',
  PATVoltageOnNeutral: '8002',
  PATResistanceTooHigh: '8003 8004 8005',
  PATNoReverseVoltage: '8008',
  PATCableWrongWayRound: '9001',
  PATCableShortCircuit: '9002',
  PATCableOpenCircuit: '9003',
  PATMainsNot230: 'A001',
  PATLIVE_VNotSame: 'A002',
  PATNeutralDifferent: 'A003',
  PATTouchLeakageHigh: 'A104',
  PATUserAbort: 'E001',
  PATCircuitNotEnergised: 'E002',
  PATProbeCircuit: 'E003',
  PATEarthRelayFail: 'E004',
  PATInvalidReading: 'E005',
  PATADCBusy: 'F001',
  PATTestAborted: 'FF01',
} satisfies Partial<Record<PhraseKey, string>>

type Fault = keyof typeof codes | 'PATResistanceLessThan1Flag'

const faults = new Map<string, Fault>([
  ...Object.entries(codes).flatMap(([fault, ends]) =>
    ends.split(' ').map((end): [string, Fault] => [`0x8000${end}`, fault as Fault]),
  ),
  ['0xF0000006', 'PATBatteryLow'],
  ['0x81008005', 'PATResistanceTooHigh'],
  ['0x01000000', 'PATResistanceLessThan1Flag'],
])

const faultIn = (reply: string): Fault | undefined => faults.get(/0x[\da-f]+/i.exec(reply)?.[0] ?? '')

export function PATErrorMessage(reply: string): string {
  const fault = faultIn(reply)
  return fault ? phrases[fault] : phrases.PATTestFailed
}

export const isAborted = (reply: string): boolean => ['PATTestAborted', 'PATUserAbort'].includes(faultIn(reply) ?? '')

/** These speak of the appliance. All others keep the tester from measuring it. */
const findings: readonly Fault[] = [
  'PATShortCircuit',
  'PATLeakageTooHigh',
  'PATInsulationResistanceLow',
  'PATRCDTestButtonFail',
  'PATRCDFail',
  'PATResistanceTooHigh',
  'PATCableWrongWayRound',
  'PATCableShortCircuit',
  'PATCableOpenCircuit',
  'PATTouchLeakageHigh',
]

/** These say nothing of the appliance nor of the test: what was found before stands. */
const ofTester: readonly Fault[] = ['PATBatteryLow', 'PATChargingError', 'PATUserAbort', 'PATTestAborted']

/**
 * What a test that ended with an error makes of the appliance's result: a fail, also where the tester does not explain
 * it, or "not decided". Nothing where the error is the tester's own.
 */
export function outcomeOf(reply: string): 'F' | 'S' | undefined {
  const fault = faultIn(reply)
  if (!fault || findings.includes(fault)) return 'F'
  return ofTester.includes(fault) ? undefined : 'S'
}
