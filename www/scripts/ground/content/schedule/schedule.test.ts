import { describe, expect, test } from 'vitest'
import {
  a1a2ScheduleItemMap,
  automaticItems,
  customCompanies,
  customOutcomeDDLs,
  filterSIsections,
  filterType,
  findReportTypeFromFilter,
  iSICPCInst,
  outcomeTypeID,
  reportType,
} from '#config'
import { evChecklists, postAmendment2Regs, spirRegs } from '#texts'
import { tableRows } from '../table-text.ts'
import groupTable from './groups.tsv?raw'
import helpTable from './helps.tsv?raw'
import {
  helps,
  regulations,
  type ScheduleItemRow,
  scheduleItemGroups,
  scheduleItemRegNos,
  scheduleItems,
  siFilterType,
  soITMasterScheduleItems,
  soITMasters,
  standardPhrases,
} from './index.ts'
import itemTable from './items.tsv?raw'
import phraseTable from './phrases.tsv?raw'

/** Everything wrong at once: a long table is mended in one go. */
const faults = <Row>(rows: Iterable<Row>, fault: (row: Row) => string | false | null | undefined): string[] =>
  [...rows].map(fault).filter((text): text is string => Boolean(text))
const twice = (keys: readonly unknown[]) => keys.filter((key, i) => keys.indexOf(key) !== i)

const item = new Map(scheduleItems().map((row) => [row.scheduleItemID, row]))
const offers = (id: number | null, outcome: number): boolean =>
  customOutcomeDDLs[item.get(id ?? -1)?.outcome ?? -1]?.some((option) => option.outcomeTypeID === outcome) ?? false
const listOf = (row: ScheduleItemRow) => `${row.reportTypeID}/${row.amendment}/${row.companyID}`
const lists = new Map(
  [...new Set(scheduleItems().map(listOf))].map((name) => [
    name,
    scheduleItems().filter((row) => listOf(row) === name),
  ]),
)

test('items, sections, phrases and helps are found by their ids', () => {
  expect(twice(scheduleItems().map((row) => row.scheduleItemID))).toEqual([])
  expect(twice(standardPhrases().map((row) => row.phraseID))).toEqual([])
  expect(scheduleItemGroups().map((row) => row.scheduleItemGroupID)).toEqual(
    Array.from({ length: 144 }, (_, i) => i + 1),
  )
  const help = new Set(helps().map((row) => row.helpID))
  const wrong = faults(scheduleItems(), (row) => {
    if (!scheduleItemGroups()[row.scheduleItemGroupID - 1]) return `${row.scheduleItemID}: no section`
    if (!customOutcomeDDLs[row.outcome]) return `${row.scheduleItemID}: no outcomes`
    if (row.scheduleItemHelpID !== null && !help.has(row.scheduleItemHelpID)) return `${row.scheduleItemID}: no help`
    // Some readers put the text into an attribute.
    return /^\s*$|["']/.test(row.scheduleItemDescription) && `${row.scheduleItemID}: text`
  })
  expect(wrong).toEqual([])
})

test('a text that occurs twice is translated once', () => {
  const texts = new Map<string, string>()
  const pairs = [
    ...tableRows<string>(itemTable).map((row) => [row.phraseKey, row.scheduleItemDescription]),
    ...tableRows<string>(groupTable).map((row) => [row.phraseKey, row.scheduleItemGroupName]),
    ...tableRows<string>(phraseTable).map((row) => [row.phraseKey, row.phraseText]),
    ...tableRows<string>(helpTable).flatMap((row) => [
      [row.phraseKeyTitle, row.helpTitle],
      [row.phraseKeyText, row.helpText],
    ]),
  ]
  const wrong = faults(pairs, ([key = '', text = '']) => {
    const known = texts.get(key) ?? text
    texts.set(key, text)
    return (Boolean(key) !== Boolean(text) || known !== text) && `${key}: ${text}`
  })
  expect(wrong).toEqual([])
})

test('a schedule lists each number once, section by section and in order', () => {
  for (const [name, list] of lists) {
    const rows = [...list].sort((a, b) => a.scheduleItemSortOrder - b.scheduleItemSortOrder)
    expect(twice(rows.map((row) => row.scheduleItemNo)), name).toEqual([])
    expect(twice(rows.map((row) => row.scheduleItemSortOrder)), name).toEqual([])
    const starts = rows.filter((row, i) => row.scheduleItemGroupID !== rows[i - 1]?.scheduleItemGroupID)
    expect(twice(starts.map((row) => row.scheduleItemGroupID)), name).toEqual([])
    const wrong = faults(rows.entries(), ([i, row]) => {
      const before = rows[i - 1]
      const sameSection = before?.scheduleItemGroupID === row.scheduleItemGroupID
      return sameSection && before.scheduleItemNo >= row.scheduleItemNo && `${name}: ${row.scheduleItemNo}`
    })
    expect(wrong).toEqual([])
  }
})

describe('what the rules name is in the schedule that the job shows', () => {
  const checklists = [evChecklists.dwelling, evChecklists.onStreet, evChecklists.commercial, evChecklists.fuelStation]
  const { dwelling, onStreet, commercial, fuelStation, amendment2, spirA1_2018 } = siFilterType
  const listOfSections = (row: (typeof filterSIsections)[number]): string => {
    if (row.checkListName !== undefined) {
      const list =
        [dwelling, onStreet, commercial, fuelStation][checklists.indexOf(row.checkListName ?? '')] ?? dwelling
      return `${reportType.iEVChecklist}/${list}/null`
    }
    // A visual inspection has no report of its own and uses the condition report's items.
    const report = findReportTypeFromFilter(row.filterID) ?? reportType.iEICRReport
    if (row.regCompliedWith === postAmendment2Regs) return `${report}/${amendment2}/null`
    return `${report}/${row.regCompliedWith === spirRegs.plus2018 ? spirA1_2018 : null}/null`
  }

  test('sections of every job type', () => {
    for (const row of filterSIsections) {
      const filled = new Set(lists.get(listOfSections(row))?.map((each) => each.scheduleItemGroupID))
      expect(
        row.groupList.filter((group) => !filled.has(group)),
        `job type ${row.filterID}`,
      ).toEqual([])
    }
  })

  test('sections of the Iberian schedules', () => {
    for (const jobType of [filterType.iIEICFilter, filterType.iIEICRFilter]) {
      const own = lists.get(`${findReportTypeFromFilter(jobType)}/${siFilterType.regionIberia}/null`) ?? []
      const sections = filterSIsections.find((row) => row.filterID === jobType)?.groupList
      expect([...new Set(own.map((row) => row.scheduleItemGroupID))].sort((a, b) => a - b)).toEqual(sections)
    }
  })

  test('items of automatic observations, which carry C2 and C3', () => {
    for (const [items, list] of [
      [automaticItems.EICR, `${reportType.iEICRReport}/null/null`],
      [automaticItems.EICRA2, `${reportType.iEICRReport}/${amendment2}/null`],
      [automaticItems.EIC, `${reportType.iEICReport}/null/null`],
      [automaticItems.EICA2, `${reportType.iEICReport}/${amendment2}/null`],
    ] as const) {
      const wrong = faults(Object.entries(items), ([slot, id]) => {
        const found = item.get(id)
        const fits =
          found &&
          listOf(found) === list &&
          offers(id, outcomeTypeID.ciOutcomeC2) &&
          offers(id, outcomeTypeID.ciOutcomeC3)
        return !fits && `${slot}: ${id}`
      })
      expect(wrong).toEqual([])
    }
    expect(item.has(iSICPCInst)).toBe(true)
  })

  test('both items of every pair across amendment 2', () => {
    const wrong = faults(a1a2ScheduleItemMap, ({ A1, A2 }) => {
      const [before, after] = [item.get(A1), item.get(A2)]
      return (before?.amendment !== null || after?.amendment !== amendment2) && `${A1} and ${A2}`
    })
    expect(wrong).toEqual([])
  })

  test('presets, with outcomes that the items offer', () => {
    const count = (id: number) => soITMasterScheduleItems().filter((row) => row.soITMasterID === id).length
    expect([1, 2, 3, 4, 5, 6].map(count)).toEqual([67, 0, 21, 37, 0, 0])
    const wrong = faults(soITMasterScheduleItems(), (row) => {
      const jobType = soITMasters().find((preset) => preset.soITMasterID === row.soITMasterID)?.filterID
      const fits = item.get(row.scheduleItemID)?.reportTypeID === findReportTypeFromFilter(jobType)
      return !(fits && offers(row.scheduleItemID, row.outcomeID)) && `${row.scheduleItemID}`
    })
    expect(wrong).toEqual([])
  })

  test('comments of a site induction', () => {
    for (let id = 400; id <= 410; id++) expect(item.get(id)?.reportTypeID).toBe(reportType.iSIFReport)
  })

  test("a company's own schedule, which never falls back to another list", () => {
    const own = [reportType.iPellmarEICR, reportType.iPellmarEIC]
    for (const report of own)
      for (const list of [null, amendment2])
        expect(lists.has(`${report}/${list}/${customCompanies.ciPellmar}`)).toBe(true)
  })
})

test('a standard phrase gives its observation an outcome that the item offers', () => {
  const wrong = faults(standardPhrases(), (row) => {
    // " - " parts the item's number from the text where a phrase is picked.
    if (!row.phraseText.trim() || / - |["'&<>]/.test(row.phraseText)) return row.phraseText
    return (
      row.scheduleItemID !== null &&
      !offers(row.scheduleItemID, row.outcomeID) &&
      `${row.phraseText} (${row.scheduleItemID})`
    )
  })
  expect(wrong).toEqual([])
})

test.each([
  [7, ['551.6', '551.7']],
  [29, ['411.3.2', '411.4', '411.5', '411.6', '432', '433']],
  [61, ['701.512.3']],
  [67, []],
])('item %i cites the clauses %o', (id, clauses) => {
  const cited = scheduleItemRegNos().flatMap((link) => (link.scheduleItemID === id ? [link.regulationID] : []))
  expect(cited.map((clause) => regulations().find((row) => row.regulationID === clause)?.regulationNo)).toEqual(clauses)
})
