import type { RQM550Codes } from './page-state.ts'

/** Column of the first row whose title tells the export's language. */
export const RQM550CSVIdentifyLangCell = 2

const numbered = (name: string): string[] => Array.from({ length: 10 }, (_, i) => `${name}${i + 1}`)

/** Columns in file order. "-" is in the file but not read. */
const columns = [
  'pat.model pat.serial client.name client.addr1 client.addr2 client.addr3 client.addr4 client.postcode',
  'locationName - - - - -',
  'testGroup.code testGroup.voltage testGroup.class testGroup.descr testGroup.leadFlag',
  'asset.id asset.serialNo asset.description asset.fuseRating asset.vaRating asset.roomID',
  'asset.visualRetestFrequency asset.visualRetestFrequencyUnit asset.retestfrequency testDate testTime',
  'visual.case visual.plug visual.lead visual.switch visual.socket visual.environment visual.suitability -',
  'visual.result bond.testCurrent bond.passband',
  ...numbered('bond.measurement'),
  ...numbered('bond.result'),
  'continuity.passband',
  ...numbered('continuity.measurement'),
  ...numbered('continuity.result'),
  'insulation.testVoltage insulation.passband insulation.measurement insulation.result',
  'leakage.testType leakage.passband leakage.measurement leakage.result',
  'va.passband va.measurement va.result',
  'flash.testVoltage flash.passband flash.measurement flash.result polarity.test polarity.result',
  'rcd.testType rcd.passband rcd.measurement rcd.result userNotes repairCode testedBy testOverallStatus -',
]
  .join(' ')
  .split(' ')

/** Newer testers write a second leakage test after the first, and four asset columns that mean nothing. */
const secondLeakage = ['leakage2.testType', 'leakage2.passband', 'leakage2.measurement', 'leakage2.result']
const emptyInSet2 = [
  'asset.vaRating',
  'asset.visualRetestFrequency',
  'asset.visualRetestFrequencyUnit',
  'asset.retestfrequency',
]

/** A column's place in a row, by group and field: `pos.bond.measurement3`; a field without a group stands alone. */
export type RQM550Positions = Record<string, number | Record<string, number>>

function positions(names: readonly string[]): RQM550Positions {
  const pos: RQM550Positions = {}
  for (const [column, name] of names.entries()) {
    if (name === '-') continue
    const [group = '', field] = name.split('.')
    if (field === undefined) pos[group] = column
    else pos[group] = { ...(pos[group] as Record<string, number> | undefined), [field]: column }
  }
  return pos
}

const set2 = [...columns.slice(0, 90), ...secondLeakage, ...columns.slice(90)].map((name) =>
  emptyInSet2.includes(name) ? '-' : name,
)

/** The two layouts in which the tester exports its tests. */
export const RQM550CSVFieldsets = [
  { fieldset: 1, totalFields: columns.length, pos: positions(columns) },
  { fieldset: 2, totalFields: set2.length, pos: positions(set2) },
]

const language = (
  lang: string,
  identifyLangText: string,
  [sFlagTrue, sFlagFalse, sResultPass, sResultFail, sResultSkipped]: [string, string, string, string, string],
): { lang: string; identifyLangText: string; codes: RQM550Codes } => ({
  lang,
  identifyLangText,
  codes: { sFlagTrue, sFlagFalse, sResultPass, sResultFail, sResultSkipped },
})

/** Words of each export language, compared exactly: true, false, pass, fail, skipped. */
export const RQM550CSVDataCodes = [
  language('EN', 'Client Name', ['TRUE', 'FALSE', 'Pass', 'Fail', 'SKIPPED']),
  language('DE', 'Kundenname:', ['Richtig', 'Falsch', 'OK', 'Fehlgeschlagen', 'Übersprungen']),
  language('FR', 'Nom client', ['Bon', 'Faux', 'Passé', 'Echoué', 'IGNORE']),
  language('NL', 'Klant naam', ['Goed', 'Fout', 'Ok', 'Fout', 'Overgeslagen']),
  language('PL', 'Nazwa klienta', ['Tak', 'Nie', 'SPRAWNY', 'Awaria', 'OMINIĘTE']),
  language('ES', 'Nombre del cliente', ['Verdadero', 'Falso', 'Pasa', 'Fallo', 'IGNORADO']),
]
