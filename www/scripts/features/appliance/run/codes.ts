/** Which codes of the RQM330 make up an atomic test, in the order in which they are sent. */

/** Before anything is measured at mains voltage: the voltage, then whether the appliance may be powered. */
const powerUp = ['YM', 'Yl']
const load = ['Ya']

const earth: Readonly<Record<string, string[]>> = { CLASS1: ['Yr'], LEAD: ['Yi'], RCD: ['Yi'], 'RCD-LEAD': ['Yi'] }

type ByVoltage = Readonly<Record<string, string[]>>
const leadInsulation: ByVoltage = { '250V': ['Ye'], '500V': ['YE'] }
const class2Insulation: ByVoltage = { '250V': ['Y"'], '500V': ['Y2'] }
const insulation: Readonly<Record<string, { before: string[]; byVoltage: ByVoltage }>> = {
  CLASS1: { before: load, byVoltage: { '250V': ['Y!'], '500V': ['Y1'] } },
  CLASS2: { before: load, byVoltage: class2Insulation },
  CLASS2FE: { before: load, byVoltage: class2Insulation },
  LEAD: { before: [], byVoltage: leadInsulation },
  RCD: { before: [], byVoltage: leadInsulation },
  'RCD-LEAD': { before: [], byVoltage: leadInsulation },
}

const substitute: Readonly<Record<string, string>> = { CLASS1: 'Yu', CLASS2: 'YU', CLASS2FE: 'YU' }
const leakage = (assetClass: string, method: string): string[] =>
  [{ DIFFERENTIAL: 'YD', TOUCH: 'YT', SUBSTITUTE: substitute[assetClass] }[method] ?? []].flat()

/** By multiple of the rated current and by that current. */
const trips: Readonly<Record<string, string>> = { '30mA_1x': 'Yh', '10mA_1x': 'Yj', '30mA_5x': 'YH', '10mA_5x': 'YJ' }

function trip(testSubtype: string, multiple: string): string[] {
  const [, setting = '', angle] = /^(.+)_(0|180)$/.exec(testSubtype) ?? []
  const code = setting.endsWith(multiple) ? trips[setting] : undefined
  return code ? [...powerUp, `${code}${angle}`] : []
}

const codes: Readonly<Record<string, (assetClass: string, testSubtype: string) => string[]>> = {
  BOND: (assetClass) => earth[assetClass] ?? [],
  CONTINUITY: (assetClass) => earth[assetClass] ?? [],
  INSULATION(assetClass, testSubtype) {
    const { before = [], byVoltage = {} } = insulation[assetClass] ?? {}
    return [...before, ...(byVoltage[testSubtype] ?? [])]
  },
  LEAKAGE: (assetClass, testSubtype) => [...load, ...powerUp, ...leakage(assetClass, testSubtype)],
  RCDx1: (_class, testSubtype) => trip(testSubtype, '1x'),
  RCDx5: (_class, testSubtype) => trip(testSubtype, '5x'),
  TESTBUTTON: () => [...powerUp, 'YG'],
  POLARITY: () => ['Yp', 'YP'],
}

/** Whether the last of a step's codes measures something. The tests before it prove only that it can. */
export const isMeasured = (codes: readonly string[]): boolean =>
  codes.length > 0 && ![...load, ...powerUp].includes(codes.at(-1) ?? '')

/** None for what the tester cannot do: load and flash tests, and the earth of an appliance that has none. */
export const mapRQM330Tests = (assetClass: string, testType: unknown, testSubtype: unknown): string[] =>
  codes[String(testType)]?.(assetClass, String(testSubtype)) ?? []
