import { html, type Markup, stored } from '#base'
import { controlTemplate, type FilterFlag, hidesColumn } from '#config'
import { blockData, type ControlDefinition, tableGroupHeaders } from '#content'
import { phrases, placeHolderTxt, tableGroupHeadersText, usefulJoins, usefulPhrases } from '#texts'
import type { CellClasses } from '../cells/cell.ts'
import { readSetting, type Setting } from '../setting.ts'

/** A column of a table on screen. */
export interface Column {
  definition: ControlDefinition
  /** Classes of its cells. */
  look: string
}

/** True when the open job, its region and edition, or the page leave the column out. */
export const checkShowColumn = (column: ControlDefinition, setting = readSetting()): boolean =>
  hidesColumn(column, setting)

export const columnDefinitions = (block: number): readonly ControlDefinition[] =>
  blockData.find(({ blockID }) => blockID === block)?.controls ?? []

const comments = 'Comments'
const observationToAdd = (): string =>
  usefulPhrases.Observation + usefulJoins.hyphenSpaces + placeHolderTxt.addObservation

/** Titles that a job type words in its own way. The first flag that the job type carries decides. */
const variants: readonly (readonly [FilterFlag, () => Readonly<Record<string, string>>])[] = [
  ['bJobTypeSolar', () => ({ [usefulPhrases.Circuits]: `${usefulPhrases.Circuits}/${tableGroupHeadersText.Strings}` })],
  [
    'bJobTypeLighting',
    () => ({
      [usefulPhrases.Outcome]: usefulPhrases.OK,
      [usefulPhrases.Observation]: usefulPhrases.DetailsofDeviation,
    }),
  ],
  ['bJobTypeFan', () => ({ [usefulPhrases.Observation]: comments })],
  ['bISObsColumnComments', () => ({ [usefulPhrases.Observation]: comments })],
  ['bJobTypeSIF', () => ({ [usefulPhrases.Observation]: comments })],
  ['bJobTypeFDAIR', () => ({ [observationToAdd()]: comments })],
  ['bJobTypeHasAssets', () => ({ [observationToAdd()]: '' })],
  ['bJobTypeFAAR', () => ({ [observationToAdd()]: '' })],
  ['bJobTypeFire', () => ({ [usefulPhrases.Outcome]: '' })],
]

/** Where an observation was made is called after what the job type inspects. */
const locationTitle = (flags: readonly FilterFlag[]): string | undefined => {
  if (flags.includes('bJobTypeHasAssets')) return phrases.HVAssetTest
  return flags.includes('bJobTypeSolar') ? usefulPhrases.Unit : undefined
}

export function titlesOf(
  column: ControlDefinition,
  { flags }: Pick<Setting, 'flags'>,
): { short: string; long: string } {
  const location = column.jsIdentifier.includes('jsObsLocation') ? locationTitle(flags) : undefined
  const short = location ?? column.displayTextShort
  const variant = variants.find(([flag]) => flags.includes(flag))?.[1]()
  return {
    short: variant && Object.hasOwn(variant, short) ? (variant[short] as string) : short,
    long: (location ?? column.displayText).replace(/<\/?sub>/g, ''),
  }
}

export function titleMarkup(column: ControlDefinition, setting: Setting): Markup {
  const { short } = titlesOf(column, setting)
  const { unitText, entryField } = column
  const scaled = unitText && entryField === 'circuitMaxZsPerm' && setting.maxZsScale !== 1
  return html`${stored(short)}${unitText && html` <span class="unit">${unitText}</span>`}${
    scaled && html` <sub class="scale">${setting.maxZsScale * 100}%</sub>`
  }`
}

const texts: readonly number[] = [
  controlTemplate.textMLTemp,
  controlTemplate.textMLTempSmall,
  controlTemplate.dropLoadTemp,
  controlTemplate.labelTemp,
  controlTemplate.textLgTemp,
  controlTemplate.dropSQLLgShowAllTemp,
]
const ownCells: readonly number[] = [controlTemplate.siPara, controlTemplate.narrowTableCol]

const parsed = new Map<string, CellClasses>()

/** Classes of the parts of a column's cells. */
export function classesOf({ tableCssClass }: ControlDefinition): CellClasses {
  let classes = parsed.get(tableCssClass)
  if (!classes) {
    classes = tableCssClass ? (JSON.parse(tableCssClass) as CellClasses) : {}
    parsed.set(tableCssClass, classes)
  }
  return classes
}

/** Classes of a column's cells. "kitecell" marks those that take the focus. */
function cellLook(column: ControlDefinition): string {
  const { controlTempID, tableCssClass } = column
  if (controlTempID === controlTemplate.siDetailCol) return `siDetailCol ${classesOf(column).td ?? ''}`.trim()
  if (ownCells.includes(controlTempID)) return classesOf(column).td ?? ''
  if (texts.includes(controlTempID))
    return `hoverable kitecell${tableCssClass.includes('xxlarge') ? ' xxlargecell' : ''}`
  return `hoverable centered kitecell${column.num ? ' num' : ''}${column.cell === 'count' ? ' count' : ''}`
}

/** Columns for which a phone has no room. */
const desktopOnly: readonly string[] = ['boardDisplayOrder', 'boardFormTypeAssoc', 'inspectionUCN']

/** The columns of a block that the setting shows. Each group but the first begins with a stronger line. */
export function visibleColumns(block: number, setting: Setting): Column[] {
  const allowed = columnDefinitions(block).filter((column) => !hidesColumn(column, setting))
  // Inspections and installations each have an outcome column; some job types are both.
  const shown = allowed.filter(
    ({ entryField }, i) => allowed.findIndex((column) => column.entryField === entryField) === i,
  )
  return shown.map((definition, i) => {
    const begins = i > 0 && definition.group !== shown[i - 1]?.group
    const marks = [
      cellLook(definition),
      begins && 'g',
      definition.cell === 'outcome' && 'verdict',
      desktopOnly.includes(definition.entryField) && 'mobile-hide',
    ]
    return { definition, look: marks.filter(Boolean).join(' ') }
  })
}

export interface ColumnGroup {
  group: number
  title: string
  /** Number of its columns. */
  span: number
}

/** The groups above the columns. One whose columns are all hidden is left out. */
export function columnGroups(block: number, columns: readonly Column[], jobType: number | null): ColumnGroup[] {
  const titles = new Map(tableGroupHeaders(block, jobType ?? -1).map(({ group, title }) => [group, title]))
  const groups: ColumnGroup[] = []
  for (const { definition } of columns) {
    const last = groups.at(-1)
    if (last?.group === definition.group) last.span++
    else groups.push({ group: definition.group, title: titles.get(definition.group) ?? '', span: 1 })
  }
  return groups
}
