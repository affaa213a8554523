import { numberOrNone, onFirstUse, tableRows, textOrNone, translated } from '../table-text.ts'
import groups from './groups.tsv?raw'
import helpTexts from './helps.tsv?raw'
import items from './items.tsv?raw'

/** Which list of items a schedule shows, as an item's `amendment` names it; null is the base list. There is no 7. */
export const siFilterType = {
  dwelling: 1,
  amendment2: 2,
  onStreet: 3,
  commercial: 4,
  fuelStation: 5,
  regionIberia: 6,
  spirA1_2018: 8,
} as const

export interface ScheduleItemRow {
  scheduleItemID: number
  scheduleItemGroupID: number
  /** Parts after a point have two digits (4.01), so that numbers sort as texts. */
  scheduleItemNo: string
  scheduleItemDescription: string
  /** Number of the outcome list that the item offers. */
  outcome: number
  reportTypeID: number
  amendment: number | null
  companyID: number | null
  scheduleItemSortOrder: number
  scheduleItemHelpID: number | null
  statusCode: string
}

/** The items of all schedules of inspections. */
export const scheduleItems = onFirstUse((): readonly ScheduleItemRow[] =>
  tableRows<keyof ScheduleItemRow | 'phraseKey'>(items).map((row) => ({
    scheduleItemID: Number(row.scheduleItemID),
    scheduleItemGroupID: Number(row.scheduleItemGroupID),
    scheduleItemNo: row.scheduleItemNo,
    scheduleItemDescription: translated(row.phraseKey, row.scheduleItemDescription),
    outcome: Number(row.outcome),
    reportTypeID: Number(row.reportTypeID),
    amendment: numberOrNone(row.amendment),
    companyID: numberOrNone(row.companyID),
    scheduleItemSortOrder: Number(row.scheduleItemSortOrder),
    scheduleItemHelpID: numberOrNone(row.scheduleItemHelpID),
    statusCode: row.statusCode,
  })),
)

interface ScheduleItemGroupRow {
  scheduleItemGroupID: number
  /** Padded to 10 characters; some sections have none. */
  scheduleItemGroupNo: string | null
  /** Markup: an apostrophe may be an entity. */
  scheduleItemGroupName: string
}

/** The sections, by id. */
export const scheduleItemGroups = onFirstUse((): readonly ScheduleItemGroupRow[] =>
  tableRows<keyof ScheduleItemGroupRow | 'phraseKey'>(groups).map((row) => ({
    scheduleItemGroupID: Number(row.scheduleItemGroupID),
    scheduleItemGroupNo: textOrNone(row.scheduleItemGroupNo)?.padEnd(10) ?? null,
    scheduleItemGroupName: translated(row.phraseKey, row.scheduleItemGroupName),
  })),
)

interface HelpRow {
  helpID: number
  helpTitle: string
  helpText: string
  helpCssClass: string
}

/** Help texts beside schedule items. */
export const helps = onFirstUse((): readonly HelpRow[] =>
  tableRows<keyof HelpRow | 'phraseKeyTitle' | 'phraseKeyText'>(helpTexts).map((row) => ({
    helpID: Number(row.helpID),
    helpTitle: translated(row.phraseKeyTitle, row.helpTitle),
    helpText: translated(row.phraseKeyText, row.helpText),
    helpCssClass: row.helpCssClass,
  })),
)
