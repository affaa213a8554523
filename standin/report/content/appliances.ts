import { parseIntWithNull, parseLowerCase, sort_by_two } from '#base'
import { blockID, tableIdent } from '#config'
import { applianceClasses, getAssetTypeName, printedColumns } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { resultsOf } from '#features/appliance/results/document.ts'
import { testerResult, visualChecks } from '#features/appliance/results/kinds.ts'
import { limitWords, nameOf, settingOf } from '#features/appliance/results/labels.ts'
import {
  type AtomicTest,
  hasLimit,
  type ResultRow,
  type Results,
  resultRows,
} from '#features/appliance/results/rows.ts'
import { hasFailed, readResult } from '#features/test-records/result/result.ts'
import type { Test } from '#records'
import { testDay } from '#tables'
import { meaningOf, phrases } from '#texts'
import type { Cell, Line, Part } from '../parts.ts'
import { certificate } from './forms.ts'
import { named, pictureIn, type Source, shown, testsInJob } from './source.ts'

const { ciAssetTable, ciTestTable, ciSiteTable, ciLocationTable } = tableIdent
const { ciCompanyTestGroupTable, ciCompanyAtomicTestTable } = tableIdent

interface Appliance {
  asset: Row
  test: Row
  results: Results
  lines: Line[]
}

const verdictOf = (status: unknown): string => ({ P: phrases.Pass, F: phrases.Fail })[String(status)] ?? ''

const verdict = (status: unknown): Cell =>
  status === 'P' || status === 'F'
    ? { lines: [{ text: verdictOf(status) }], tone: status === 'P' ? 'good' : 'bad' }
    : { lines: [{ text: 'Not finished' }], tone: 'hint' }

function measured({ kind, reading, limit, result, isSecond, asked }: ResultRow, results: Results): Line {
  const word = meaningOf(results[reading])
  const value = word
    ? phrases[word]
    : [shown(results[reading]), results[reading] && kind.unit].filter(Boolean).join(' ')
  const bound = hasLimit(kind) && results[limit] ? ` (${limitWords(kind)} ${shown(results[limit])} ${kind.unit})` : ''
  const isBad = results[result] === 'F'
  const outcome = isBad || !value ? verdictOf(results[result]) : ''
  return {
    label: [nameOf(kind, isSecond), settingOf(asked?.testSubtype)].filter(Boolean).join(' '),
    text: `${[value, outcome].filter(Boolean).join(' – ') || '–'}${bound}`,
    tone: isBad ? 'bad' : undefined,
  }
}

/** The visual inspection in one line, but every check that has failed by its name. */
function seen(results: Results): Line[] {
  const checks = Object.entries(visualChecks)
  const failed = checks.filter(([key]) => results[key] === 'F')
  if (failed.length === 0)
    return [
      { label: phrases.VisualInspection, text: verdictOf(checks.every(([key]) => results[key] === 'P') && 'P') || '–' },
    ]
  return failed.map(([, label]) => ({ label: phrases[label], text: phrases.Fail, tone: 'bad' }))
}

/** A tester can fail an appliance as a whole. */
const ofTester = (results: Results): Line[] =>
  results[testerResult] === 'F' ? [{ label: phrases.PATResultOfTester, text: phrases.Fail, tone: 'bad' }] : []

function appliances(source: Source): Appliance[] {
  const { records } = source
  const groups = records(ciCompanyAtomicTestTable)
  return records(ciTestTable)
    .filter((test) => test.testName !== 'LINK')
    .map((test): Appliance => {
      const stored = resultsOf(test as unknown as Test)
      const results = stored ?? {}
      const asked = groups.filter(
        (each) => test.companyTestGroupID && each.companyTestGroupID === test.companyTestGroupID,
      )
      const rows = resultRows(test.assetType, asked as unknown as AtomicTest[], results)
      return {
        asset: source.record(ciAssetTable, shown(test.assetID)) ?? {},
        test,
        results,
        lines: stored
          ? [...seen(results), ...rows.map((row) => measured(row, results)), ...ofTester(results)]
          : [{ text: 'The results cannot be read.', tone: 'bad' }],
      }
    })
    .map((each) => ({ ...each, displayOrder: each.test.displayOrder, assetNo: each.asset.assetNo }))
    .sort(sort_by_two('displayOrder', 'assetNo', false, parseIntWithNull, parseLowerCase))
}

const nameIn = ({ record }: Source, table: number, id: unknown, field: string): string =>
  shown(record(table, shown(id))?.[field])

function nameCell(source: Source, { asset, test }: Appliance): Cell {
  const photo = source.hasApplianceImages ? pictureIn(source, 'assetimages', asset.assetImageFile) : undefined
  const notes = shown(asset.assetNotes)
  return {
    lines: [
      { text: shown(test.assetName || asset.assetName) },
      ...(notes ? [{ label: phrases.Notes, text: notes }] : []),
    ],
    pictures: photo ? [photo] : [],
  }
}

function placeOf(source: Source, { test }: Appliance): string {
  const places = [
    nameIn(source, ciSiteTable, test.siteID, 'siteName'),
    nameIn(source, ciLocationTable, test.locationID, 'locationName'),
  ]
  return places.filter(Boolean).join(', ') || '–'
}

function testedCell(source: Source, { test, results }: Appliance): Cell {
  const next = [
    [phrases.PATNextVisualIn, results.riskAssessmentVisual],
    [phrases.PATNextElectricalIn, results.riskAssessmentElectrical],
  ] as const
  const instrument = shown(named(source, test.instrumentID))
  return {
    lines: [
      { text: testDay(shown(test.testDate)) },
      ...(instrument ? [{ text: instrument }] : []),
      ...next.filter(([, interval]) => interval).map(([label, interval]) => ({ label, text: shown(interval) })),
    ],
  }
}

const classCell = (source: Source, { test }: Appliance): Cell => ({
  lines: [
    getAssetTypeName(shown(test.assetType)),
    nameIn(source, ciCompanyTestGroupTable, test.companyTestGroupID, 'testGroupShortname'),
  ]
    .filter(Boolean)
    .map((text) => ({ text })),
})

/** Everything for an appliance that was failed as a whole. */
function failuresOf({ lines }: Appliance): Line[] {
  const failed = lines.filter(({ tone }) => tone === 'bad')
  return failed.length > 0 ? failed : lines
}

const table = (source: Source, rows: Appliance[], isFailure = false): Part[] => [
  {
    table: {
      columns: [
        { head: phrases.NumberHead },
        { head: phrases.Description, isWide: true },
        { head: phrases.Location },
        { head: phrases.ApplianceClass },
        { head: phrases.Date },
        { head: isFailure ? 'What has failed' : phrases.TestResults },
        { head: phrases.Outcome },
      ],
      rows: rows.map((each) => [
        shown(each.asset.assetNo),
        nameCell(source, each),
        placeOf(source, each),
        classCell(source, each),
        testedCell(source, each),
        { lines: isFailure ? failuresOf(each) : each.lines },
        verdict(each.test.testStatus),
      ]),
    },
  },
]

export function applianceTests(source: Source): Part[] {
  source.printed.add(blockID.iPATTest)
  const rows = appliances(source)
  return [...certificate(source), ...(rows.length > 0 ? table(source, rows) : [{ note: 'No appliance was tested.' }])]
}

export function applianceFailures(source: Source): Part[] {
  const failed = appliances(source).filter(({ test }) => test.testStatus === 'F')
  return [
    ...certificate(source),
    ...(failed.length > 0
      ? table(source, failed, true)
      : [{ note: 'No appliance has failed.', tone: 'good' } as const]),
  ]
}

/** Counts by class; and each appliance in a line, unless the report lists them already. */
export function applianceSummary(source: Source): Part[] {
  const rows = appliances(source)
  const count = (all: Appliance[], status?: string): string =>
    String(all.filter(({ test }) => (status ? test.testStatus === status : !verdictOf(test.testStatus))).length)
  const classes = [...applianceClasses.map(({ code }) => code as string), null]
  const line = (name: string, all: Appliance[]): string[] => [
    name,
    String(all.length),
    count(all, 'P'),
    count(all, 'F'),
    count(all),
  ]
  const counts = classes
    .map((code) => [code, rows.filter(({ test }) => (test.assetType || null) === code)] as const)
    .filter(([, all]) => all.length > 0)
  const listed = source.printed.has(blockID.iPATTest)
  return [
    ...certificate(source),
    {
      table: {
        columns: [
          { head: phrases.ApplianceClass, isWide: true },
          { head: 'Tested' },
          { head: phrases.Pass },
          { head: phrases.Fail },
          { head: 'Not finished' },
        ],
        rows: [...counts.map(([code, all]) => line(getAssetTypeName(code) ?? '–', all)), line('All appliances', rows)],
      },
    },
    ...(listed || rows.length === 0
      ? []
      : [
          {
            table: {
              columns: [
                { head: phrases.NumberHead },
                { head: phrases.Description, isWide: true },
                { head: phrases.Location },
                { head: phrases.Date },
                { head: phrases.Outcome },
              ],
              rows: rows.map((each) => [
                shown(each.asset.assetNo),
                shown(each.test.assetName || each.asset.assetName),
                placeOf(source, each),
                testDay(shown(each.test.testDate)),
                verdict(each.test.testStatus),
              ]),
            },
          },
        ]),
  ]
}

/**
 * How the tests of a job have ended. An asset of the job without a test is still to be tested. `doubtful`: the tester has
 * failed readings, and the user has not failed the test.
 */
export function countTests(source: Source): { passed: number; failed: number; open: number; doubtful: number } {
  const all = testsInJob(source)
  const tested = new Set(all.flatMap(({ testName, assetID }) => (testName === 'LINK' ? [] : assetID)))
  const rows = all.filter(({ testName, assetID }) => testName !== 'LINK' || !tested.has(assetID))
  const of = (status: string): number => rows.filter(({ testStatus }) => testStatus === status).length
  const doubtful = rows.filter(
    ({ testStatus, resultsJSON }) => testStatus !== 'F' && hasFailed(readResult(shown(resultsJSON)) ?? {}),
  ).length
  return { passed: of('P'), failed: of('F'), open: rows.length - of('P') - of('F'), doubtful }
}

/** The test groups of the company, each with what it asks for. */
export function testGroups({ records }: Source): Part[] {
  const columns = printedColumns(blockID.iPATTestGroupDetail, 0)
  const tests = records(ciCompanyAtomicTestTable)
  const asked = (group: Row): string =>
    tests
      .filter((each) => each.companyTestGroupID === group.companyTestGroupID)
      .map((each) => [each.testType, settingOf(each.testSubtype), each.testLimit].map(shown).filter(Boolean).join(' '))
      .join('\n')
  return [
    {
      table: {
        columns: [...columns.map(({ head, unit }) => ({ head, unit })), { head: phrases.Test, isWide: true }],
        rows: records(ciCompanyTestGroupTable).map((group) => [
          ...columns.map(({ name, text }) => text(group[name]) || '–'),
          asked(group) || '–',
        ]),
      },
    },
  ]
}
