import type { ClassCode } from '#content'
import type { MasterCompanyAtomicTest } from '#records'
import { isBlank, judge } from './judge.ts'
import { type AtomicKind, atomicTestSchemaList, isTripTest, keysOf } from './kinds.ts'

/** The results document of a test: flat, and no key ever leaves it. */
export type Results = Record<string, string | number | null | undefined>

export type AtomicTest = Pick<MasterCompanyAtomicTest, 'testType' | 'testSubtype' | 'testLimit'>

/** One line of a class's results, with the keys under which the document keeps it. */
export interface ResultRow extends ReturnType<typeof keysOf> {
  kind: AtomicKind
  /** The second of its kind: of a trip test the one at 180°. */
  isSecond: boolean
  /** What the test group asks for; nothing for a line that only the document has. */
  asked: AtomicTest | undefined
}

export const isAt180 = (testSubtype: unknown): boolean => String(testSubtype).endsWith('_180')

const settingIn = ({ testSubtype }: AtomicTest): string => String(testSubtype ?? '')

/**
 * For each key of the kind, the group's test that is kept there, and the tests that find none left. Two colleagues may
 * each have switched on the same one: the stricter counts.
 */
function placed(kind: AtomicKind, tests: readonly AtomicTest[], count: number) {
  const isLaxer = (a: AtomicTest, b: AtomicTest): boolean => judge(a.testLimit, b.testLimit, kind) === 'F'
  const own = tests
    .filter(({ testType }) => testType === kind.atomicTestType)
    .sort((a, b) => Number(isLaxer(a, b)) - Number(isLaxer(b, a)))
    .filter((test, i, all) => all.findIndex((other) => settingIn(other) === settingIn(test)) === i)
  const asked = isTripTest(kind.atomicTestType)
    ? [false, true].map((half) => own.find(({ testSubtype }) => isAt180(testSubtype) === half))
    : own.slice(0, count).sort((a, b) => settingIn(a).localeCompare(settingIn(b), 'en'))
  return { asked, left: own.filter((test) => !asked.includes(test)) }
}

/** Tests of the group that the document has no line for: it keeps fewer of their kind. */
export const testsWithoutLine = (code: unknown, tests: readonly AtomicTest[]) =>
  atomicTestSchemaList.flatMap((kind) => {
    const readings = kind.readings[code as ClassCode]
    return readings ? placed(kind, tests, readings.length).left.map((test) => ({ kind, ...test })) : []
  })

/**
 * The lines that decide over an appliance: those that its test group asks for, and any other of its class that holds a
 * reading or a fail. So choosing a lighter group never hides what was found.
 */
export const resultRows = (code: unknown, tests: readonly AtomicTest[], results: Results): ResultRow[] =>
  atomicTestSchemaList.flatMap((kind) => {
    const readings = kind.readings[code as ClassCode] ?? []
    const { asked } = placed(kind, tests, readings.length)
    return readings
      .map((reading, i) => ({ ...keysOf(reading), kind, isSecond: i > 0, asked: asked[i] }))
      .filter((row) => row.asked || !isBlank(results[row.reading]) || results[row.result] === 'F')
  })

export const hasLimit = ({ comparisonType }: AtomicKind): boolean =>
  comparisonType === 'LESS-THAN' || comparisonType === 'GREATER-THAN'
