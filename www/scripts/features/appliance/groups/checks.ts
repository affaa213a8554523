import { errAlert, fill, phrases } from '#texts'
import { isLimit } from '../results/judge.ts'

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
