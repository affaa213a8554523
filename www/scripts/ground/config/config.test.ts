import { describe, expect, test } from 'vitest'
import * as texts from '#texts'
import * as config from './index.ts'

const { BSENRegs, spirRegs, evChecklists } = texts
const { filterObject, filterType, hidesColumn, regionConst } = config

const { UK, DACH, Iberia, NewZealand, UKHV, UKPATBETA, DACHPATBETA } = regionConst
const { a1_2018, a3_2018 } = BSENRegs
const { BTmodeClasssic, BTmodeLowEnergy } = config.bluetoothModes

describe('columns of a job', () => {
  const columns = {
    ringFinal: { entryField: 'circuitImpRingFinalCircR1' },
    leakage: { entryField: 'circuitLeakageCurrent' },
    halfTime: { entryField: 'rcdopTimesAtHalfl' },
    time5: { entryField: 'rcdopTimesAt5l' },
    r1r2: { entryField: 'circuitImpAllCircR1R2' },
    phasePhase: { entryField: 'circuitInsResPhasePhase' },
    minorWorks: { entryField: 'circuitDesc', jsIdentifier: 'x jsMEWck' },
    itemNo: { jsIdentifier: 'jsSINo' },
    ausNz: { jsIdentifier: 'AUS_NZ' },
    always: { entryField: 'circuitPolarity', jsIdentifier: 'unknown' },
    areaOfConcern: { jsIdentifier: 'jsAoCR1' },
    location: { jsIdentifier: 'jsObsLocation' },
    group: { jsIdentifier: 'jsJobGroup' },
    tester: { jsIdentifier: 'connectBt' },
  }
  type Name = keyof typeof columns
  const usual: Name[] = ['ringFinal', 'r1r2', 'phasePhase', 'always', 'location']

  test.each<[string, object, Name[]]>([
    ['EICR, UK', { filterID: 0 }, [...usual, 'halfTime', 'time5', 'itemNo']],
    ['EICR, newest edition', { filterID: 0, regCompliedWith: a3_2018 }, [...usual, 'itemNo']],
    ['EIC, older edition', { filterID: 2, regCompliedWith: a1_2018 }, [...usual, 'halfTime', 'time5', 'itemNo']],
    ['EIC, newest edition', { filterID: 2, regCompliedWith: a3_2018 }, usual],
    ['EICR, Iberia', { filterID: 0, regionID: Iberia }, [...usual, 'leakage', 'halfTime', 'time5', 'itemNo']],
    [
      'international EIC, Iberia',
      { filterID: 23, regionID: Iberia },
      ['r1r2', 'phasePhase', 'always', 'location', 'leakage', 'time5'],
    ],
    ['German report', { filterID: 22, regionID: DACH }, ['location', 'time5', 'itemNo']],
    ['CoC', { filterID: 32 }, ['phasePhase', 'always', 'location', 'halfTime', 'time5', 'itemNo', 'ausNz']],
    ['minor works, several circuits', { filterID: 1 }, [...usual, 'halfTime', 'time5', 'minorWorks']],
    ['one phase', { filterID: 4, boardNoPhases: '1' }, ['ringFinal', 'r1r2', 'always', 'location']],
    ['visual inspection', { filterID: 31 }, ['ringFinal', 'r1r2', 'phasePhase', 'always']],
    ['no job, grouped jobs list', { bAddGroupingColumn: true }, [...usual, 'group']],
    ['the app with an older tester', { inApp: true, versionKZR: BTmodeClasssic }, [...usual, 'tester']],
    ['the app with a current tester', { inApp: true, versionKZR: BTmodeLowEnergy }, usual],
    ['the app without a tester', { inApp: true }, usual],
  ])('%s', (_, setting, shown) => {
    const at = { regionID: UK, obsTable: config.boardObsTable, inApp: false, bAddGroupingColumn: false, ...setting }
    const names = (Object.keys(columns) as Name[]).filter((name) => !hidesColumn(columns[name], at))
    expect(names.sort()).toEqual([...shown].sort())
  })
})

test('schedule sections follow the edition or the checklist', () => {
  const { iEICRFilter, iSPIRFilter, iEVCICFilter, iDCIRFilter } = filterType
  const { sectionsOfJob, sectionsOfChecklist } = config
  expect(sectionsOfJob(iEICRFilter, a3_2018)).toEqual([101, 102, 103, 104, 105, 106, 107, 108, 144, 109])
  expect(sectionsOfJob(iEICRFilter, 'BS 7671: 2018 (Änderung 2: 2022)')[0]).toBe(101)
  for (const edition of [a1_2018, '', null]) expect(sectionsOfJob(iEICRFilter, edition)).toEqual([1, 2, 3, 4, 5, 6, 7])
  expect(sectionsOfJob(iSPIRFilter, spirRegs.plus2018)[0]).toBe(134)
  for (const edition of [spirRegs.orignal, '', null])
    expect(sectionsOfJob(iSPIRFilter, edition)).toEqual([34, 35, 36, 37, 38])
  expect(sectionsOfJob(iEVCICFilter, a1_2018)[0]).toBe(8)
  expect(sectionsOfChecklist(evChecklists.onStreet)).toEqual([114, 115, 116, 117, 118])
  expect(sectionsOfChecklist('anything')).toEqual([111, 112, 113])
  expect(sectionsOfJob(iDCIRFilter, null)).toEqual([])
})

test('every edition, checklist type and regulation has a text of its own', () => {
  const tables = [BSENRegs, spirRegs, texts.InternationalRegs, texts.PATRegs, evChecklists]
  const all = tables.flatMap((table) => Object.values(table))
  expect(all.every(Boolean)).toBe(true)
  expect(new Set(all).size).toBe(all.length)
})

test('a region offers its own job types, and each of them can be reported', () => {
  const first = (region: unknown) => config.findReportGrouping(region)[0]
  expect(first(UK)?.filters).toEqual([0, 2, 1, 4, 16])
  expect(first(String(DACH))).toEqual(first(UK))
  expect(first(DACHPATBETA)).toEqual(first(DACH))
  expect(config.findReportGrouping(UKPATBETA)).toEqual(config.findReportGrouping(UK))
  expect(config.findReportGrouping(UKHV).map(({ filters }) => filters)).toEqual([[25], [13]])
  expect(config.findReportGrouping(NewZealand).at(-1)?.filters).toEqual([1, 4, 16])
  const offered = Object.values(regionConst).flatMap((region) => config.findReportGrouping(region))
  for (const type of offered.flatMap(({ filters }) => filters))
    expect(config.findReportTypeFromFilter(type), String(type)).toBeGreaterThan(0)
})

test('a job type is found by number or leading digits', () => {
  const flags = (key: unknown) => filterObject(config.filterFlags, 'filterID', key, 'switchFlags')
  for (const key of [2, 2.9, '2', ' 2 A']) expect(flags(key)).toContain('bPickDefaultsEIC')
  for (const key of ['', null, undefined, true, -1, 17]) expect(flags(key)).toEqual([])
  expect(filterObject(config.filterFlags, 'filterID', 17)).toBeNull()
})

test('schedule items keep their counterpart in both directions', () => {
  const { a1a2ScheduleItemMap: pairs } = config
  expect(pairs).toHaveLength(71)
  expect(new Set(pairs.map(({ A1 }) => A1)).size).toBe(71)
  expect(pairs.find(({ A2 }) => A2 === 909)?.A1).toBe(200)
  expect(pairs.find(({ A1 }) => A1 === 58)?.A2).toBe(958)
  expect(pairs.some(({ A1, A2 }) => A1 === 26 || A2 === 928 || A2 === 962)).toBe(false)
})

test('every table can be stored, found and sent', () => {
  for (const row of config.tableLookup) {
    if (row.sStorageType === 'database') expect(row.sKey, row.sStore).toBeTruthy()
    if (!row.iItemStore) continue
    const items = config.tableLookup.find(({ iTable }) => iTable === row.iItemStore)
    expect(items).toMatchObject({ sStore: row.sItemStore, sID: row.sID, sIDType: row.sIDType })
    expect(row.lstIndexes?.map(({ indexField }) => indexField)).toEqual([row.sID, 'groupID'])
  }
  const key = (name: 'iTable' | 'sStore') => new Set(config.tableLookup.map((row) => row[name])).size
  expect([key('iTable'), key('sStore')]).toEqual([26, 26])
})

test('the tester export has its columns where the tester writes them', () => {
  const [set1, set2] = config.RQM550CSVFieldsets
  expect([set1?.totalFields, set2?.totalFields]).toEqual([108, 112])
  expect(set1?.pos).toMatchObject({
    testDate: 28,
    bond: { measurement3: 43, result10: 60 },
    continuity: { result4: 75 },
    leakage: { result: 89 },
    va: { passband: 90 },
    testOverallStatus: 106,
  })
  expect(set2?.pos).toMatchObject({ leakage2: { testType: 90 }, va: { passband: 94 }, testOverallStatus: 110 })
  expect(set2?.pos.asset).not.toHaveProperty('vaRating')
})

test('the version tells where the app runs', () => {
  const built = 'V-7.0.6.0-12/18/16:41'
  expect(config.versionOn('android', built)).toBe('V-7.0.6.3-12/18/16:41')
  expect(config.versionOn('ios', built)).toBe('V-7.0.6.4-12/18/16:41')
  expect(config.versionOn(null, built)).toBe(built)
})
