/**
 * The tagged text of the Q9 and QVB8 insulation testers: items that begin with "**", as stored tests ("T") or from a
 * running one ("S").
 */
import { ConvertScientificNotation, timeToSeconds, trimTS } from '#test-records'
import { phrases } from '#texts'

export type Mode = 'T' | 'S'

type Readings = (number | string)[]

/** A result without readings. The fields of other instruments stand among its own, so that all results are alike. */
export const EmptyQ9Object = () => ({
  ...{ Ref: '', Name: '', Date: '', Time: '', Instrument: '', SerialNumber: '', TestType: '' },
  Results: 0 as number | string,
  ...{ v: [] as string[], mohm: [] as Readings, gohm: [] as Readings, tohm: [] as Readings },
  ...{ assetID: null, resultsFormatVersion: null, instrumentResultsFormatVersion: null },
  ...{ platformFirmware: null, measurementFirmware: null, calibrationDate: null },
  ...{ subTestDate: [], mohm2: [], gohm2: [], tohm2: [], mohm3: [], gohm3: [], tohm3: [] },
  ...{ ua: [] as Readings, a: [] as Readings, a2: [], a3: [] },
  ...{ subType: [], testCurrent: [], noisy: [], upperLimit: [], lowerLimit: [], passFail: [] },
  ...{ ts: [] as string[], range: [] as string[], YNQ: [] as string[], filter: [] as string[] },
  ...{ DAR: '', PI: '', DD: '', CAP: '', TimeCons: '', TerminationReason: '' },
  ...{ s_v: [] as string[], s_mohm: [] as Readings, s_gohm: [] as Readings, s_tohm: [] as Readings },
  ...{ s_a: [] as Readings, s_ua: [] as Readings, s_ts: [] as string[] },
  ...{ s_range: [] as string[], s_YNQ: [] as string[], s_filter: [] as string[] },
})
export type Q9Result = ReturnType<typeof EmptyQ9Object> & { PRED_PI?: string }

/** What an item contains that names the field of its value. */
const tags = [
  [/TEST_TYPE/, 'TestType'],
  [/NO_RECORDS/, 'Results'],
  [/TEST TERMINATION REASON/, 'TerminationReason'],
  [/TIME CONS/, 'TimeCons'],
  [/DD:/, 'DD'],
  [/(?<!PRED_)PI:/, 'PI'],
  [/PRED_PI:/, 'PRED_PI'],
  [/DAR:/, 'DAR'],
  [/CAP \(ufd\)/, 'CAP'],
] as const

/** Run side by side, one place for each reading. */
const series = ['ts', 'v', 'a', 'ua', 'mohm', 'gohm', 'tohm', 'range', 'YNQ', 'filter'] as const

const withoutCommas = (text = ''): string => text.replaceAll(',', '')
const valueIn = (item: string): string => withoutCommas(item.split(':')[1])

/** Behind a comma a time, and behind that what tells a reading from the moment of the test. */
const timed = /^.\d\d:\d\d:\d\d([, ])/

/**
 * In a running test the number of the test stands before the readings; a summary line has none. False when the line is
 * damaged.
 */
function readLine(item: string, result: Q9Result, mode: Mode): boolean {
  const isQ9 = result.Instrument.startsWith('Q9')
  const [, time = '', ...fields] = item.split(',')
  const isLive = mode === 'S'
  if (fields.length + 2 < 6 + (isQ9 ? 2 : 0) + (isLive ? 2 : 0)) return false
  const [test, ...live] = fields
  const [v = '', amperes = '', ohms = '', ...more] = isLive ? live : fields
  const [range = '', YNQ = '', filter = ''] = isLive ? more : ['', ...more]
  const ts = trimTS(time)
  const isSummary = isLive ? test === '' : result.ts.includes(ts)
  if (isSummary && (YNQ === 'N' || (!isLive && result.s_ts.includes(ts)))) return true
  const reading = {
    ...{ ts, v, range, YNQ, filter: isQ9 ? filter : '' },
    ...{ a: ConvertScientificNotation(amperes, 'a'), ua: ConvertScientificNotation(amperes, 'ua') },
    mohm: ConvertScientificNotation(ohms, 'mo'),
    gohm: ConvertScientificNotation(ohms, 'go'),
    tohm: ConvertScientificNotation(ohms, 'to'),
  }
  for (const name of series) {
    const list: unknown[] = result[isSummary ? (`s_${name}` as const) : name]
    list.push(reading[name])
  }
  return !Number.isNaN(reading.a) && !Number.isNaN(reading.mohm)
}

/** Reads one item into the result. False when it is what is left of a reading. */
function Q9IdentifyTags(item: string, result: Q9Result, mode: Mode): boolean {
  if (mode === 'S') {
    if (!result.Instrument && /Q9-|QVB/.test(item)) result.Instrument = item.split(',')[1] ?? ''
    if (!result.SerialNumber && item.includes('Serial Number')) result.SerialNumber = valueIn(item)
  }
  for (const [tag, field] of tags) if (tag.test(item) && item.includes(':')) result[field] = valueIn(item)
  const kind = timed.exec(item)?.[1]
  if (kind === ' ') {
    const [time, date] = item.split('  ')
    if (date !== undefined) Object.assign(result, { Time: withoutCommas(time), Date: withoutCommas(date) })
  }
  return kind === ',' ? readLine(item, result, mode) : kind === ' ' || !/^,\d/.test(item)
}

const nameOf = (result: Q9Result): string =>
  `${result.Instrument}:${result.SerialNumber} ${result.TestType} ${result.Date} ${result.Time}`

/** Line ends and quotes carry no meaning. */
const cleaned = (text: string): string => text.replace(/[\r\n"]/g, '')

/**
 * Keeps the readings up to the first that the tester does not stand by. Where the time falls, another test has begun;
 * the last reading before it counts for neither.
 */
function CheckResultsOrder(result: Q9Result): Q9Result {
  const seconds = result.ts.map(timeToSeconds)
  const fall = seconds.findIndex((at, i) => at < (seconds[i - 1] ?? 0)) - 1
  const cut = (from: number) => {
    if (from > 0) for (const name of series) result[name].splice(from)
  }
  cut(fall)
  cut(result.YNQ.indexOf('N'))
  return result
}

/** Stands before each stored test. */
export const separator = '-'.repeat(41)
/** Characters. */
const shortestTest = 11

type Identity = Pick<Q9Result, 'Instrument' | 'SerialNumber'>

export interface ReadTest {
  result: Q9Result
  /** Some readings have been left out. */
  isDamaged: boolean
}

function parseQ9Data(text: string, identity: Identity): ReadTest {
  const result: Q9Result = { ...EmptyQ9Object(), ...identity }
  const isDamaged = text.split('**').filter((item) => !Q9IdentifyTags(item, result, 'T')).length > 0
  const name = nameOf(result)
  return { result: CheckResultsOrder({ ...result, Ref: name, Name: name }), isDamaged }
}

/** Of the tester, from the text before its first test. */
function identityIn(text: string): Partial<Identity> {
  const items = text.split('**')
  const model = items.findLast((item) => /Q9-|QVB8/.test(item))
  const serial = items.findLast((item) => item.includes('Serial Number'))
  return {
    ...(model && { Instrument: withoutCommas(model.split(':')[0]) }),
    ...(serial && { SerialNumber: valueIn(serial) }),
  }
}

/** All tests of a transmission, or of several in a row: each begins with the tester's name. */
export function readStoredTests(text: string): ReadTest[] {
  const [head = '', ...tests] = cleaned(text).split(separator)
  let identity: Identity = { Instrument: '', SerialNumber: '', ...identityIn(head) }
  return tests.flatMap((test) => {
    const read = test.length < shortestTest ? [] : [parseQ9Data(test, identity)]
    const next = identityIn(test)
    if (next.Instrument && next.SerialNumber) identity = { ...identity, ...next }
    return read
  })
}

/** Answers a running test from its beginning, when the last that has come is one: its model stands between commas. */
export function runningTest(text: string): string | undefined {
  const last = cleaned(text.slice(text.lastIndexOf(separator) + 1))
  const start = last.search(/\*\*,(Q9-|QVB)[^,:*]*,/)
  return start < 0 ? undefined : last.slice(start)
}

/** A running test. `rest` is the item that is not whole yet. */
export interface Stream {
  rest: string
  test: ReadTest
}

const emptyTest = (): ReadTest => ({ result: EmptyQ9Object(), isDamaged: false })
export const openStream = (): Stream => ({ rest: '', test: emptyTest() })

const hasEnded = ({ result }: ReadTest): boolean => result.TerminationReason !== ''

/** Each running test begins with the tester's model; one that was stopped before its first reading has no end. */
const isNext = (item: string, { result }: ReadTest): boolean =>
  result.ts.length === 0 && /^,(Q9-|QVB)[^,:]*,/.test(item)

/** What can only belong to another test than the one that has ended. */
const isBeginning = (item: string): boolean => timed.test(item) || /Q9-|QVB|Serial Number|TEST_TYPE/.test(item)

/** Reads what has arrived, cut anywhere. Answers the tests that have ended with it. */
export function readStream(stream: Stream, text: string): ReadTest[] {
  const items = cleaned(stream.rest + text).split('**')
  stream.rest = items.pop() ?? ''
  const ended: ReadTest[] = []
  for (const item of items) {
    if (hasEnded(stream.test) || isNext(item, stream.test)) {
      if (!isBeginning(item)) continue
      stream.test = emptyTest()
    }
    const { test } = stream
    if (!Q9IdentifyTags(item, test.result, 'S')) test.isDamaged = true
    if (hasEnded(test)) ended.push({ ...test, result: named(test.result) })
  }
  return ended
}

export function named(result: Q9Result): Q9Result {
  const name = `${nameOf(result)} ${phrases.HVStream}`
  return { ...result, Ref: name, Name: name }
}
