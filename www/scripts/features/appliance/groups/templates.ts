/** The tests that a group of each class can hold, and the values that they start from. */
import type { ClassCode } from '#content'
import type { MasterCompanyAtomicTest } from '#records'
import { type AtomicKind, atomicTestSchemaList, isTripTest } from '../results/kinds.ts'
import { isAt180 } from '../results/rows.ts'

export interface Template {
  kind: AtomicKind
  /** What can be chosen for `testSubtype`. */
  settings: readonly string[]
  values: {
    testType: string
    testSubtype: string | null
    testLimit: string | null
    duration: number
    repetition: number
  }
}

interface Start {
  /** One list for each line of the editor; the last entry is the one to start with. */
  settings?: readonly (readonly string[])[]
  limit?: string
  /** Double insulation has no earth to fall back on. */
  limitWithoutEarth?: string
}

const trips = (multiple: string) => [0, 180].map((angle) => [10, 30].map((mA) => `${mA}mA_${multiple}_${angle}`))

/** Limits as they are usual in the trade, in the unit of their kind. Each company sets its own. */
const starts: Readonly<Record<string, Start>> = {
  BOND: { settings: [['10A', '25A']], limit: '0.1' },
  CONTINUITY: { settings: [['200mA']], limit: '0.1' },
  INSULATION: { settings: [['250V', '500V']], limit: '1', limitWithoutEarth: '2' },
  LEAKAGE: { settings: [['DIFFERENTIAL', 'TOUCH', 'SUBSTITUTE']], limit: '0.75', limitWithoutEarth: '0.25' },
  LOAD: { limit: '3000' },
  FLASH: { limit: '3' },
  RCDx1: { settings: trips('1x'), limit: '300' },
  RCDx5: { settings: trips('5x'), limit: '40' },
}

/** In mA: what a tester can be set to. */
export const leakageLimits = '0.1 0.25 0.5 0.75 1 1.5 2 2.25 2.5 3 3.5 3.75 4 5 7 7.5 10 15 19.99'.split(' ')

export const templateAtomicTestsByClass = (code: string): Template[] =>
  atomicTestSchemaList
    .filter(({ readings }) => readings[code as ClassCode])
    .flatMap((kind) => {
      const { settings: lines = [[]], limit = null, limitWithoutEarth } = starts[kind.atomicTestType] ?? {}
      const testLimit = (code.startsWith('CLASS2') && limitWithoutEarth) || limit
      return lines.map((settings) => ({
        kind,
        settings,
        values: {
          testType: kind.atomicTestType,
          testSubtype: settings.at(-1) ?? null,
          testLimit,
          duration: 5,
          repetition: 1,
        },
      }))
    })

export const isOfTemplate = (test: MasterCompanyAtomicTest, { values }: Template): boolean =>
  test.testType === values.testType &&
  (!isTripTest(test.testType) || isAt180(test.testSubtype) === isAt180(values.testSubtype))
