/** The results that test instruments have sent. They stay on the device until the user deletes them. */
import { getLocalStore, setStore } from '#store'
import { type InstrumentResult, isCutOff, listOf, numberIn } from '../result/result.ts'

type Held = Record<string, unknown>

/** What the device has no room for. It can still be put on a test, and is stored once other results are deleted. */
let unstored: Held[] | undefined

const readAll = (): Held[] => unstored ?? getLocalStore('TEST_INSTRUMENT_RESULTS') ?? []

/** A user of another company may have logged in since. */
const isOwn = ({ companyID }: Held): boolean => (companyID ?? getLocalStore('companyID')) === getLocalStore('companyID')

export const readReceived = (): InstrumentResult[] => readAll().filter(isOwn)

/** Rejects when the device has no room, after telling the user. */
export async function writeReceived(results: readonly InstrumentResult[]): Promise<void> {
  const companyID = getLocalStore('companyID')
  const all = [...results.map((result) => ({ ...result, companyID })), ...readAll().filter((held) => !isOwn(held))]
  unstored = all
  await setStore('TEST_INSTRUMENT_RESULTS', all)
  if (unstored === all) unstored = undefined
}

export interface Arrival {
  at: 'front' | 'end'
  /** Whether a result of the list is the same one: then it is left out. */
  isKnown?: (held: InstrumentResult, one: InstrumentResult) => boolean
  /** What happens to the marks of new results: these get them alone, get them too, or get none. */
  marks?: 'alone' | 'too'
  /** A single new result is chosen already when the user sees the list. */
  selects?: true
}

/** The times of which the resistance could be read. */
const readTimes = (result: InstrumentResult): Set<unknown> =>
  new Set(listOf(result, 'ts').filter((_, i) => numberIn(listOf(result, 'mohm')[i]) !== null))

/** A tester that pauses, a link that breaks or a disturbance on the way brings only a part of a test. */
function isPartOf(held: InstrumentResult, one: InstrumentResult): boolean {
  const [part, all] = [readTimes(held), readTimes(one)]
  const isMore = part.size < all.size || (part.size === all.size && isCutOff(held) && !isCutOff(one))
  return part.size > 0 && isMore && [...part].every((time) => all.has(time))
}

/** Offers a result to the test that has only a part of it. */
type Offer = (testID: string, result: InstrumentResult) => unknown
let offer: Offer | undefined
export const offerWhole = (by: Offer): void => {
  offer = by
}

/**
 * The one way into the list. Answers how many of them are new; rejects when the device has no room, after telling the
 * user.
 */
export async function receive(
  results: readonly InstrumentResult[],
  { at, isKnown, marks, selects }: Arrival,
): Promise<number> {
  const list = [...readReceived()]
  const added: InstrumentResult[] = []
  const refs: string[] = []
  const whole: [testID: string, result: InstrumentResult][] = []
  for (const one of results) {
    const part = list.findIndex((held) => (held.Ref === one.Ref || isKnown?.(held, one)) && isPartOf(held, one))
    if (part >= 0) {
      const { AssociatedTestID: testID } = list[part] ?? {}
      if (testID) whole.push([String(testID), one])
      list[part] = one
    } else if ([...list, ...added].some((held) => isKnown?.(held, one))) continue
    else added.push(one)
    refs.push(String(one.Ref))
  }
  const written = writeReceived(at === 'front' ? [...added, ...list] : [...list, ...added])
  if (marks) {
    const before = marks === 'too' ? (getLocalStore('NEW_TEST_INSTRUMENT_JOBS') ?? []) : []
    void setStore('NEW_TEST_INSTRUMENT_JOBS', [...before, ...refs])
  }
  if (selects) void setStore('NEW_TEST_INSTRUMENT_JOB', refs.length === 1 ? refs[0] : '')
  await written
  for (const [testID, one] of whole) offer?.(testID, one)
  return refs.length
}
