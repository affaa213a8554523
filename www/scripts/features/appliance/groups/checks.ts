import type { MasterCompanyAtomicTest } from '#records'
import { errAlert, fill, phrases } from '#texts'
import { isInUse } from '../results/document.ts'
import { isLimit } from '../results/judge.ts'
import { atomicTestOption } from '../results/kinds.ts'

/** Seconds of a test, and times that it is repeated. */
const most = 20

const counted: Readonly<Record<string, () => string>> = {
  duration: () => phrases.csDuration,
  repetition: () => phrases.PATRepetitions,
}

/** Why a value of an atomic test cannot be stored; nothing when it can. */
export function faultIn(field: string, text: string, unit: string): string | undefined {
  if (field === 'testLimit') return isLimit(text, unit) ? undefined : phrases.PATLimitNotANumber
  const name = counted[field]?.()
  if (!name || (/^\d+$/.test(text) && Number(text) >= 1 && Number(text) <= most)) return undefined
  return Number(text) > most ? fill(errAlert.csAlertNotGreaterThan, name, most) : fill(phrases.PATFromOneTo, name, most)
}

/** Both measure the protective conductor: a group asks for one of them. */
const conductorTests: readonly unknown[] = [atomicTestOption.bond, atomicTestOption.continuity]

/** Whether a test of this type cannot be switched on because of another that is on. */
export const isExcluded = (testType: string, tests: readonly MasterCompanyAtomicTest[]): boolean =>
  conductorTests.includes(testType) &&
  tests.some((other) => isInUse(other) && other.testType !== testType && conductorTests.includes(other.testType))
