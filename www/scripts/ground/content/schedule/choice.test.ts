import { beforeEach, expect, test } from 'vitest'
import { filterType, htmlPage, regionConst, reportType, sectionsOfChecklist } from '#config'
import { clearLocalStore, setKeys } from '#store'
import { BSENRegs, evChecklists, spirRegs } from '#texts'
import storedWords from '../../texts/stored-words.tsv?raw'
import {
  findSINoFromSIID,
  formatSiNo,
  getCheckListID,
  getCompanyAndAmendmentSpecificSIs,
  returnSetMasterListLocal,
  returnscheduleItemGroupListLocal,
  siFilterType,
  unformatSiNo,
} from './index.ts'

beforeEach(clearLocalStore)

test('numbers are stored sortable and shown as printed', () => {
  for (const [stored, shown] of [
    ['4.01', '4.1'],
    ['4.10', '4.10'],
    ['4.24', '4.24'],
    ['1.01.01', '1.1.1'],
    ['3.05.10', '3.5.10'],
    ['10.01', '10.1'],
    ['4.00', '4.00'],
  ] as const) {
    expect(formatSiNo(` ${stored} `)).toBe(shown)
    expect(unformatSiNo(shown)).toBe(stored)
    expect(unformatSiNo(stored)).toBe(stored)
  }
  expect(findSINoFromSIID('1')).toBe('1.1')
  expect(findSINoFromSIID(99999)).toBe('')
})

const { iEICRFilter, iIEICRFilter, iSPIRFilter, iEVCICFilter, iFMIRFilter, iEICFilter } = filterType
const { csInspSched, csEVChecklist } = htmlPage

test.each<[string, object, keyof typeof siFilterType | null]>([
  ['newest edition', { filterID: iEICRFilter, regCompliedWith: BSENRegs.a3_2018 }, 'amendment2'],
  ['older edition', { filterID: iEICRFilter, regCompliedWith: BSENRegs.a1_2018 }, null],
  ['solar', { filterID: iSPIRFilter, regCompliedWith: spirRegs.plus2018 }, 'spirA1_2018'],
  ['Iberia', { filterID: iIEICRFilter, regionID: regionConst.Iberia }, 'regionIberia'],
  ['international elsewhere', { filterID: iIEICRFilter, regCompliedWith: BSENRegs.a3_2018 }, null],
  ['no edition of its own', { filterID: iFMIRFilter, regCompliedWith: BSENRegs.a3_2018 }, null],
  [
    'checklist',
    { filterID: iEVCICFilter, sPage: csEVChecklist, checklistType: evChecklists.fuelStation },
    'fuelStation',
  ],
  ['checklist not chosen', { filterID: iEVCICFilter, sPage: csEVChecklist }, 'dwelling'],
])('the schedule of a job: %s', async (_, setting, list) => {
  setKeys({ sPage: csInspSched, regionID: regionConst.UK, ...setting })
  expect(getCheckListID()).toBe(list && siFilterType[list])
})

const checklistWords = storedWords
  .split('\n')
  .slice(0, 4)
  .map((line) => line.split('\t').slice(1))

test.each(checklistWords)('a checklist chosen as "%s" is the same in every language', (...words) => {
  const shown = words.map((checklistType) => {
    setKeys({ filterID: iEVCICFilter, sPage: csEVChecklist, checklistType })
    return `${getCheckListID()} ${sectionsOfChecklist(checklistType)}`
  })
  expect(new Set(shown).size).toBe(1)
})

test('sections of the open job, in the order of their ids', async () => {
  setKeys({ sPage: csInspSched, filterID: iEICRFilter, regCompliedWith: BSENRegs.a3_2018, companyID: 7 })
  const sections = returnscheduleItemGroupListLocal(reportType.iEICRReport)
  expect(sections.map((section) => section.keyValue)).toEqual([101, 102, 103, 104, 105, 106, 107, 108, 109, 144])
  setKeys({ regCompliedWith: BSENRegs.a1_2018 })
  expect(returnscheduleItemGroupListLocal(reportType.iEICRReport)[4]?.keyName).toBe('5.0 - Final circuits')
})

test("a company's own schedule replaces the standard one", async () => {
  setKeys({ sPage: csInspSched, filterID: iEICRFilter, companyID: 1600 })
  const items = getCompanyAndAmendmentSpecificSIs(reportType.iPellmarEICR)
  expect(items.length).toBeGreaterThan(0)
  expect(items.every((row) => row.companyID === 1600 && row.amendment === null)).toBe(true)
  setKeys({ companyID: 7 })
  expect(getCompanyAndAmendmentSpecificSIs(reportType.iPellmarEICR)).toEqual([])
})

test('presets of the open job', async () => {
  setKeys({ filterID: iEICFilter })
  expect(returnSetMasterListLocal().map((preset) => preset.keyName)).toEqual(['Set to standard', 'Unset all'])
  setKeys({ filterID: iEICRFilter })
  expect(returnSetMasterListLocal()).toEqual([])
})
