import { beforeEach, describe, expect, test } from 'vitest'
import { changedFields, masterCompanyAtomicTest, masterCompanyTestGroup, type Test, test as testRecord } from '#records'
import { createIDBStores, deleteDatabase, setStore } from '#store'
import { changeResults, getPATTestResultJSON, judgeFormerPasses, readTest } from './document.ts'
import { choose, enter, enterCutOff, passAll } from './entries.ts'
import { judge } from './judge.ts'
import { type AtomicKind, atomicTestSchemaList, visualChecks } from './kinds.ts'
import type { AtomicTest, Results } from './rows.ts'
import { type Plan, rowsOf, takeLimitsOfGroup, updateOverallStatus } from './status.ts'

const kind = (type: string) => atomicTestSchemaList.find((each) => each.atomicTestType === type) as AtomicKind

test.each([
  ['BOND', '0.08', '0.1', 'P'],
  ['BOND', '0.10', '0.1', 'P'],
  ['BOND', '0.101', '0.1', 'F'],
  ['BOND', '0,5', '0,1', 'F'],
  ['BOND', ',08 Ω', '<0.1', 'P'],
  ['BOND', '<0.1', '0.1', 'P'],
  ['BOND', '<0.5', '0.1', 'S'],
  ['BOND', '>0.05', '0.1', 'S'],
  ['BOND', '>0.1', '0.1', 'F'],
  ['BOND', '-0.5', '0.1', 'S'],
  ['BOND', '0.0.9', '0.1', 'S'],
  ['BOND', '0 5', '0.1', 'S'],
  ['BOND', 'OL', '0.1', 'F'],
  ['BOND', '∞', '', 'F'],
  ['BOND', '≥ 0.2', '0.1', 'F'],
  ['BOND', '>=0.1', '0.1', 'S'],
  ['BOND', '≤0.1', '0.1', 'P'],
  ['BOND', '0.08', 'OL', 'S'],
  ['BOND', '0.08', 'low', 'S'],
  ['BOND', '0.08', '', undefined],
  ['BOND', ' ', '0.1', undefined],
  ['INSULATION', '>299', '>1', 'P'],
  ['INSULATION', '> 200 MΩ', '1', 'P'],
  ['INSULATION', '≥20', '1', 'P'],
  ['INSULATION', 'OL', '1', 'P'],
  ['INSULATION', '>∞', '1', 'P'],
  ['INSULATION', '0L', '1', 'S'],
  ['INSULATION', '<= 1', '1', 'S'],
  ['INSULATION', '1', '1', 'P'],
  ['INSULATION', '0', '1', 'F'],
  ['INSULATION', '<1', '1', 'F'],
  ['INSULATION', '<5', '1', 'S'],
  ['INSULATION', '>0.5', '1', 'S'],
  ['INSULATION', '500k', '1', 'S'],
  ['RCDx1', '1,250', '300', 'S'],
  ['POLARITY', 'pass ', '', 'P'],
  ['POLARITY', 'Fail', '', 'F'],
  ['POLARITY', 'Bestanden', '', 'P'],
  ['POLARITY', 'Skip', '', 'S'],
  ['POLARITY', 'Nanu', '', undefined],
])('%s: "%s" against "%s" is %s', (type, reading, limit, outcome) => {
  expect(judge(reading, limit, kind(type))).toBe(outcome)
})

const tests = (...lines: string[]): AtomicTest[] =>
  lines.map((line) => {
    const [testType = '', testSubtype = null, testLimit = null] = line.split(' ')
    return { testType, testSubtype, testLimit }
  })
const class1: Plan = { assetType: 'CLASS1', atomicTests: tests('VISUAL', 'INSULATION 500V 1', 'BOND 25A 0.1') }
const lead: Plan = { assetType: 'LEAD', atomicTests: tests('POLARITY') }
const seen = Object.fromEntries(Object.keys(visualChecks).map((key) => [key, 'P']))

function typed(results: Results, plan: Plan, entries: Record<string, string>): string {
  let status = updateOverallStatus(results, plan)
  for (const [key, text] of Object.entries(entries))
    status = updateOverallStatus(results, plan, () => enter(results, plan, key, text))
  return status
}

function passed(): Results {
  const results: Results = { ...seen }
  expect(typed(results, class1, { class1Bond: '0.08', class1Ins: '>299' })).toBe('P')
  return results
}

describe('a test that has passed', () => {
  test.each<[string, Record<string, string>, string, Results]>([
    ['a reading over its limit', { class1Bond: '0,5' }, 'F', { class1Bond: '0.50', Class1OverallStatus: 'F' }],
    ['one that would be rounded to its limit', { class1Bond: '0.104' }, 'F', { class1Bond: '0.104' }],
    ['one that can be rounded', { class1Bond: '0.075' }, 'P', { class1Bond: '0.08' }],
    ['one that is no number', { class1Ins: '12abc' }, 'S', { class1Ins: '12abc', Class1OverallStatus: null }],
    ['one that is taken away', { class1Ins: '' }, 'S', { class1InsResult: 'S' }],
    ['a stricter limit', { class1BondLimit: '0.075' }, 'F', { class1BondLimit: '0.075' }],
    ['a wider limit after a fail', { class1Bond: '0.15', class1BondLimit: '0.2' }, 'P', { class1BondLimit: '0.20' }],
    ['a limit that is taken away', { class1Bond: '9', class1BondLimit: '' }, 'F', { class1BondLimit: '0.1' }],
  ])('is given %s', (_, entries, status, kept) => {
    const results = passed()
    expect(typed(results, class1, entries)).toBe(status)
    expect(results).toMatchObject(kept)
  })

  test.each<[string, Partial<Plan>, Results, string]>([
    ['a failed visual check', {}, { visualFlex: 'F' }, 'F'],
    ['a visual check that is missing', {}, { visualFlex: undefined }, 'S'],
    ['another class', { assetType: 'CLASS2' }, {}, 'S'],
    ['no class', { assetType: null }, {}, 'S'],
    ['a class without tests', { assetType: 'CLASS3', atomicTests: [] }, {}, 'S'],
    ['a group that asks for more', { atomicTests: tests('LEAKAGE TOUCH 0.75') }, {}, 'S'],
    ['a fail that its group does not ask for', {}, { class1Leak2: '9', class1Leak2Result: 'F' }, 'F'],
    ['a fail of another class', {}, { class2Ins: '0', class2InsResult: 'F' }, 'P'],
    ['a pass that its reading contradicts', {}, { class1Bond: '3' }, 'F'],
    ['a fail by the tester within the limit', {}, { class1BondResult: 'F' }, 'F'],
  ])('is judged again with %s', (_, plan, stored, status) => {
    expect(updateOverallStatus({ ...passed(), ...stored }, { ...class1, ...plan })).toBe(status)
  })
})

test.each([
  ['class1Bond', '0', false, { class1Bond: '0.08' }],
  ['class1Bond', '0,5', true, { class1Bond: '0.50' }],
  ['class1BondLimit', '1', false, { class1BondLimit: '0.1' }],
  ['class1Ins', '1.', false, { class1Ins: '>299' }],
  ['riskAssessmentVisual', '6 mo', true, { riskAssessmentVisual: '6 mo' }],
])('%s is cut off at "%s"', (key, text, isTaken, kept) => {
  const results = passed()
  updateOverallStatus(results, class1, () => expect(enterCutOff(results, class1, key, text)).toBe(isTaken))
  expect(results).toMatchObject(kept)
})

test('a result is set by hand only where no reading says otherwise', () => {
  const results: Results = {}
  typed(results, class1, { class1Bond: '0.5' })
  expect(choose(results, class1, 'class1BondResult', 'P')).toBe(false)
  expect(choose(results, class1, 'class1BondResult', 'S')).toBe(false)
  expect(choose(results, class1, 'class1InsResult', 'P')).toBe(true)
  expect(results).toMatchObject({ class1BondResult: 'F', class1InsResult: 'P' })
})

test.each<[Plan, Record<string, string>, boolean, string[]]>([
  [class1, {}, true, ['P', 'P']],
  [class1, { class1Bond: '0.5' }, false, ['F', 'P']],
  [class1, { class1Ins: 'N/A' }, false, ['P', 'S']],
  [lead, { LeadPolarity: 'Fail' }, false, ['F']],
  [lead, { LeadPolarity: 'Skip' }, false, ['S']],
])('pass all, case %#', (plan, entries, isWhole, outcomes) => {
  const results: Results = {}
  typed(results, plan, entries)
  const keys = rowsOf(plan, results).map(({ result }) => result)
  updateOverallStatus(results, plan, () => expect(passAll(results, plan, keys)).toBe(isWhole))
  expect(keys.map((key) => results[key])).toEqual(outcomes)
})

test('a cross that was set by hand outlasts the passing of all', () => {
  const results: Results = { visualPlug: 'F' }
  const plan = { assetType: 'CLASS2', atomicTests: [] }
  expect(updateOverallStatus(results, plan, () => passAll(results, plan, Object.keys(visualChecks)))).toBe('F')
  expect(results).toMatchObject({ visualPlug: 'F', visualFlex: 'P' })
})

test('each half-wave of an RCD has a reading of its own', () => {
  const plan = {
    assetType: 'RCD',
    atomicTests: tests('RCDx5 30mA_5x_0 40', 'RCDx1 30mA_1x_180 300', 'RCDx1 30mA_1x_0 300'),
  }
  expect(rowsOf(plan, {}).map(({ limit }) => limit)).toEqual(['rcdX1limit', 'rcd180X1limit', 'rcdx5limit'])
  expect(typed({ ...seen }, plan, { rcd180X1: '400', rcdX1: '20', rcdX5: '10' })).toBe('F')
})

test('another limit does not lift a fail that had nothing to do with the former one', () => {
  const results = { ...passed(), class1BondResult: 'F' }
  expect(typed(results, class1, { class1BondLimit: '0.2' })).toBe('F')
  expect(updateOverallStatus(results, class1, () => choose(results, class1, 'class1BondResult', 'P'))).toBe('P')
})

test('a pass goes with the limit that gave it', () => {
  const results = { ...passed(), class1Leak: '2.00', class1Leaklimit: '3' }
  expect(typed(results, class1, { class1Leaklimit: '3.5' })).toBe('P')
  expect(typed(results, class1, { class1Leaklimit: '' })).toBe('S')
  expect(updateOverallStatus(results, class1, () => choose(results, class1, 'class1LeakResult', 'P'))).toBe('P')
})

test('of two tests that a group asks for in one place the stricter one judges', () => {
  const twice = { ...class1, atomicTests: tests('INSULATION 250V 1', 'INSULATION 500V 2', 'BOND 25A 0.1') }
  expect(typed({ ...seen }, twice, { class1Bond: '0.08', class1Ins: '1.5' })).toBe('F')
  const trips = { assetType: 'RCD', atomicTests: tests('RCDx1 10mA_1x_0 300', 'RCDx1 30mA_1x_0 200') }
  expect(typed({ ...seen }, trips, { rcdX1: '250' })).toBe('F')
})

test.each<[string, Plan['atomicTests'], string]>([
  ['two voltages, of which the document keeps one', tests('INSULATION 250V 1', 'INSULATION 500V 1'), 'S'],
  ['the same voltage twice', tests('INSULATION 500V 1', 'INSULATION 500V 1'), 'P'],
])('a group that asks for %s', (_, asked, status) => {
  const plan = { ...class1, atomicTests: [...asked, ...tests('BOND 25A 0.1')] }
  expect(typed({ ...seen }, plan, { class1Bond: '0.08', class1Ins: '200' })).toBe(status)
})

test('two leakage tests have a line each, though a third entry repeats one of them', () => {
  const group = tests('LEAKAGE TOUCH 0.5', 'LEAKAGE TOUCH 0.25', 'LEAKAGE DIFFERENTIAL 0.75')
  const rows = rowsOf({ ...class1, atomicTests: group }, {})
  expect(rows.map(({ limit, asked }) => [limit, asked?.testSubtype, asked?.testLimit].join(' '))).toEqual([
    'class1Leaklimit DIFFERENTIAL 0.75',
    'class1Leak2limit TOUCH 0.25',
  ])
})

test.each([
  ['the limit of the former group', '1', '2'],
  ['the limit of a group before that', '1.5', '2'],
  ['a typed limit', '1.7', '1.7'],
  ['a typed limit that is stricter, though some group has the same', '2.5', '2.5'],
])('a stricter group meets %s', (_, stored, kept) => {
  const results = { ...passed(), class1Inslimit: stored }
  const strict = { ...class1, atomicTests: tests('BOND 25A 0.05', 'INSULATION 500V 2') }
  const ofCompany = tests('INSULATION 500V 1.5', 'INSULATION 500V 2.5')
  expect(updateOverallStatus(results, strict, () => takeLimitsOfGroup(results, strict, class1, ofCompany))).toBe('F')
  expect(results).toMatchObject({ class1BondLimit: '0.05', class1Inslimit: kept })
})

describe('in the database', () => {
  const stored = (resultsJSON: string) =>
    setStore('test', [testRecord({ testID: 't', assetType: 'CLASS1', companyTestGroupID: 'g', resultsJSON })])
  const type = (key: string, text: string) => changeResults('t', (results, plan) => enter(results, plan, key, text))

  beforeEach(async () => {
    await deleteDatabase()
    await createIDBStores()
    const all = [...class1.atomicTests, { testType: 'LEAKAGE', testLimit: '1', statusCode: 'D' }]
    await setStore(
      'companyAtomicTest',
      all.map((each, i) =>
        masterCompanyAtomicTest({ companyAtomicTestID: `a${i}`, companyTestGroupID: 'g', statusCode: 'O', ...each }),
      ),
    )
  })

  test('quick changes all count, in their order, and the status is stored with them', async () => {
    await stored(JSON.stringify(seen))
    void type('class1Bond', '5')
    void type('class1Ins', '200')
    void type('class1Bond', '0.05')
    expect(await getPATTestResultJSON('t')).toMatchObject({ class1Bond: '0.05', class1Ins: '200.00' })
    expect((await readTest('t'))?.testStatus).toBe('P')
  })

  test('a group that is for another class passes no appliance', async () => {
    await setStore('companyTestGroup', [masterCompanyTestGroup({ companyTestGroupID: 'g', class: 'CLASS2' })])
    await stored(JSON.stringify(seen))
    await type('class1Bond', '0.05')
    expect(await type('class1Ins', '200')).toMatchObject({ testStatus: 'S' })
  })

  test('the device notes the lines that were changed, not those that follow', async () => {
    await stored(JSON.stringify(seen))
    await type('class1Bond', '5')
    const noted = (await type('class1Ins', '200')) as unknown as { [changedFields]: string[] }
    const keys = ['resultsJSON.class1Bond', 'resultsJSON.class1Ins']
    expect(noted[changedFields].filter((name) => name.startsWith('results'))).toEqual(keys)
  })

  const imported = async () => {
    const resultsJSON = JSON.stringify({ class1Bond: '5.00', class1BondLimit: '0.1' })
    const fields = { testDate: '2024-03-05 14:30', testStatus: 'P', updateTicker: 3 }
    await setStore('test', [testRecord({ testID: 't', assetType: 'CLASS1', resultsJSON, ...fields })])
    return readTest('t')
  }

  test('a tick that the reading refuses, or the reading that stands there, writes nothing', async () => {
    const before = await imported()
    await changeResults('t', (results, plan) => choose(results, plan, 'class1BondResult', 'P'))
    await type('class1Bond', '5')
    expect(await readTest('t')).toEqual(before)
  })

  test('an interval to the next test says nothing about the appliance', async () => {
    await imported()
    await type('riskAssessmentVisual', '1 month')
    expect(await readTest('t')).toMatchObject({ testStatus: 'P', resultsJSON: expect.stringContaining('1 month') })
  })

  test('what a group with more tests than the results hold has passed is judged anew, on its day', async () => {
    await setStore('companyTestGroup', [masterCompanyTestGroup({ companyTestGroupID: 'g', class: 'CLASS1' })])
    await stored(JSON.stringify(seen))
    await type('class1Bond', '0.05')
    const passed = (await type('class1Ins', '200')) as Test
    await judgeFormerPasses()
    expect(await readTest('t')).toEqual(passed)
    const second = { companyAtomicTestID: 'b', companyTestGroupID: 'g', statusCode: 'O', testType: 'INSULATION' }
    await setStore('companyAtomicTest', [masterCompanyAtomicTest({ ...second, testSubtype: '250V', testLimit: '1' })])
    await judgeFormerPasses()
    expect(await readTest('t')).toMatchObject({ testStatus: 'S', testDate: passed.testDate })
  })

  test('results that cannot be read are not written over', async () => {
    await stored('{"class1Bond":"0.')
    await expect(type('class1Ins', '200')).rejects.toThrow()
    expect((await readTest('t'))?.resultsJSON).toBe('{"class1Bond":"0.')
  })
})
