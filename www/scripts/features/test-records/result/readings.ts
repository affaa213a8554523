/** The table of a result's readings. */
import { html, type Markup } from '#base'
import { phrases } from '#texts'
import {
  checkUndef,
  currentFields,
  type Directions,
  type InstrumentResult,
  inMicroamps,
  isFail,
  listOf,
  microamps,
  ohmPrefix,
  type ResultField,
  resistanceFields,
  type ScaledResult,
} from './result.ts'

/**
 * A cell gets the index of a reading, not its value, and fetches the text from the result itself.
 * A row holds together only because its cells are called with the same index.
 */
type Cell = (reading: number) => string

/** A head over one column, or over several that each have a second head. */
type Group = { head: string; cell: Cell; isMark?: true } | { head: string; columns: (readonly [string, Cell])[] }

/**
 * Both ends are included, so steps(0, 60, 10) gives the seven numbers 0 to 60. For a result
 * without readings steps(0, -1, 1) has length 0 and yields no rows.
 */
const steps = (from: number, to: number, step: number): number[] =>
  Array.from({ length: (to - from) / step + 1 }, (_, i) => from + i * step)

/**
 * With 60 readings each gets a row. With 61 the samples below 60 leave 0 to 50, and the last index
 * 60 makes seven rows.
 */
const shownWhole = 60
/** At one reading a second: every ten seconds of the first minute, every minute to the tenth, then every ten minutes. */
const samples = [...steps(0, 60, 10), ...steps(120, 600, 60), ...steps(1200, 12_000, 600)]

/** The readings that get a row; the last one always does. */
export const rowsOf = (count: number): number[] =>
  count <= shownWhole ? steps(0, count - 1, 1) : [...samples.filter((at) => at < count - 1), count - 1]

/** The tester sends one code for all the filters that were switched on. */
const filters = new Map(
  Object.entries({
    0: 'H',
    1: '-',
    2: 'H, S(10s)',
    3: 'H, S(30s)',
    4: 'H, S(100s)',
    5: 'H, S(200s)',
    10: 'A',
    12: 'A, S(10s)',
    13: 'A, S(30s)',
    14: 'A, S(100s)',
    15: 'A, S(200s)',
    22: 'S(10s)',
    23: 'S(30s)',
    24: 'S(100s)',
    25: 'S(200s)',
    30: 'H, A',
    32: 'H, A, S(10s)',
    33: 'H, A, S(30s)',
    34: 'H, A, S(100s)',
    35: 'H, A, S(200s)',
  }),
)

/**
 * The map's keys are texts, so 33 and '33' find the same entry. An unknown code is shown as it
 * came, and a missing one as an empty text, not as "-".
 */
const lookupFilter = (code: unknown): string => filters.get(String(code)) ?? String(code ?? '')

const getYNQClass = (ynq: unknown): string => (ynq === 'Y' || ynq === 'N' || ynq === 'Q' ? `ynq${ynq}` : '')

const ohm = '\u2126'
/**
 * The prefix here and the lists from resistanceFields both follow from the same scaled result;
 * take them from different ones and the values stand under the wrong unit.
 */
const resistanceHead = (result: ScaledResult): string => `${phrases.HVResistance} (${ohmPrefix(result)}${ohm})`

/**
 * An index beyond the end of a shorter list gives undefined, which becomes "-", so lists of
 * unequal length still fill the row.
 */
const cellOf =
  (result: InstrumentResult, field: ResultField, limit?: number): Cell =>
  (i) =>
    checkUndef(listOf(result, field)[i], limit)

function insulationColumns(result: ScaledResult): Group[] {
  const of = (field: ResultField) => cellOf(result, field)
  // Converted once for the whole list, as the cell below only picks by index. 1.1e-7 A becomes
  // 0.11, and a reading that is no number becomes null and then "-".
  const currents = microamps(result)
  return [
    { head: phrases.HVTestTime, cell: of('ts') },
    { head: phrases.HVVolts, columns: [[`(${phrases.HVv})`, of('v')]] },
    {
      head: phrases.HVCurrent,
      columns: [inMicroamps(result) ? [`(${phrases.HVuA})`, (i) => checkUndef(currents[i])] : ['(A)', of('a')]],
    },
    {
      head: resistanceHead(result),
      columns: [
        [phrases.HVReading, of(resistanceFields(result)[0])],
        [phrases.HVTempCorr, of('OhmsTC')],
      ],
    },
    { head: phrases.HVFilter, cell: (i) => lookupFilter(listOf(result, 'filter')[i]), isMark: true },
    { head: phrases.HVConfidence, cell: of('YNQ'), isMark: true },
  ]
}

/** Characters */
const longestValue = 9

function ohmmeterColumns(result: ScaledResult): Group[] {
  const of = (field: ResultField) => cellOf(result, field)
  // Texts are cut to nine characters, so '-0.00012345' shows as '-0.000123'. '-1.234e-10' stays
  // whole because of its exponent, and values stored as numbers are not cut.
  const cut = (head: string, field: ResultField) => [head, cellOf(result, field, longestValue)] as const
  // The tuple is taken apart by position, so the order in currentFields and resistanceFields
  // decides which list stands under which head.
  const directions = ([forward, reverse, average]: Directions) => [
    cut(phrases.HVFwd, forward),
    cut(phrases.HVRev, reverse),
    cut(phrases.HVAvg, average),
  ]
  return [
    { head: phrases.HVTestTime, cell: of('ts') },
    { head: phrases.HVSubType, cell: of('subType') },
    { head: `${phrases.HVTest} (A)`, cell: of('testCurrent') },
    {
      head: `${phrases.HVLimit} (${ohm})`,
      columns: [cut(phrases.HVUpper, 'upperLimit'), cut(phrases.HVLower, 'lowerLimit')],
    },
    { head: `${phrases.HVCurrent} (A)`, columns: directions(currentFields) },
    { head: resistanceHead(result), columns: directions(resistanceFields(result)) },
    { head: phrases.TIDeviceResultNoisy, cell: of('noisy'), isMark: true },
    { head: phrases.TIDeviceResultPassFail, cell: of('passFail'), isMark: true },
  ]
}

/**
 * One entry in any of these lists, even null, is enough once a2 and mohm2 are arrays. So a3:
 * [1.02] beside an empty a2 already brings the ohmmeter's columns.
 */
const furtherLists = ['a2', 'a3', 'mohm2', 'mohm3', 'gohm2', 'gohm3', 'tohm2', 'tohm3'] as const

/** Whether the result has reverse or average readings, as the ohmmeter takes them. */
export const hasDirections = (result: InstrumentResult): boolean =>
  Array.isArray(result.a2) &&
  Array.isArray(result.mohm2) &&
  furtherLists.some((field) => listOf(result, field).length > 0)

const look = (group: Group): string => ('isMark' in group ? 'mark' : 'num')
const cellsOf = (group: Group): Cell[] => ('cell' in group ? [group.cell] : group.columns.map(([, cell]) => cell))

/**
 * An undivided group spans both rows of heads, and a divided one is as wide as its columns. The
 * second row therefore holds heads of divided groups only, in the order in which cellsOf gives the
 * cells.
 */
function heads(groups: readonly Group[]): Markup {
  const first = groups.map((group) => {
    const span = 'cell' in group ? html`rowspan="2"` : html`colspan="${group.columns.length}"`
    return html`<th ${span} class="${cellsOf(group).length > 1 ? 'over' : look(group)}">${group.head}</th>`
  })
  const second = groups.flatMap((group) => ('columns' in group ? group.columns : []))
  return html`<tr>${first}</tr><tr>${second.map(([head]) => html`<th class="num">${head}</th>`)}</tr>`
}

const groupsOf = (result: ScaledResult): Group[] =>
  hasDirections(result) ? ohmmeterColumns(result) : insulationColumns(result)

/** The columns with every reading, for paper. */
export function allReadings(result: ScaledResult): { columns: { group: string; head: string }[]; rows: string[][] } {
  // Each time in ts gives a row here, without the thinning of rowsOf. An undivided group has an
  // empty group name and puts its head in the second place.
  const groups = groupsOf(result)
  const cells = groups.flatMap(cellsOf)
  return {
    columns: groups.flatMap((group) =>
      'cell' in group
        ? [{ group: '', head: group.head }]
        : group.columns.map(([head]) => ({ group: group.head, head })),
    ),
    rows: listOf(result, 'ts').map((_, i) => cells.map((cell) => cell(i))),
  }
}

/** Nothing for a tester that gives single values only. */
export function readingsTable(result: ScaledResult): Markup {
  // An empty list of times passes this test and gives a table with heads but no rows.
  if (!Array.isArray(result.ts)) return html``
  const extended = hasDirections(result)
  const groups = groupsOf(result)
  // The text of each cell is tested, not just the verdict's column, so "fail" in any case marks a
  // cell wherever it stands.
  const drawCell = (text: string, looks: string) =>
    html`<td class="${looks}${isFail(text) && ' reading-fail'}">${text}</td>`
  const row = (i: number) =>
    html`<tr class="${!extended && getYNQClass(listOf(result, 'YNQ')[i])}">${groups.map((group) =>
      cellsOf(group).map((cell) => drawCell(cell(i), look(group))),
    )}</tr>`
  // The keyboard must reach what scrolls.
  return html`<div class="hv-readings" role="region" aria-label="${phrases.HVReadings}" tabindex="0"><table><thead>${heads(groups)}</thead><tbody>${rowsOf(result.ts.length).map(row)}</tbody></table></div>`
}
