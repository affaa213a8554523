import { commonTestResultOutcomesLookup as outcomes } from '#texts'
import { getBTResultStatus, getBTresult, type ValuePair } from './block.ts'
import type { ResultCalcType } from './types.ts'

interface Compared extends ValuePair {
  /** Status of the block that decided. */
  endStatusType: string
  /** The block that the value comes from. */
  block?: Uint8Array
}

interface Examined extends ValuePair {
  statusType: string
  block: Uint8Array
}

export const blockAt = (frame: Uint8Array, at: number): Uint8Array => frame.subarray(at, at + 8)

/** Of equal numbers the earlier one stays. A zero is no reading as long as there is another. */
function pick(blocks: readonly Examined[], isBetter: (one: number, other: number) => boolean): Examined | undefined {
  if (blocks.length < 2) return blocks[0]
  let taken: Examined | undefined
  for (const block of blocks)
    if (block.resultAsInt !== 0 && (!taken || isBetter(block.resultAsInt, taken.resultAsInt))) taken = block
  return taken
}

const trips: Readonly<Record<string, string>> = { '>': outcomes.rcdNotrip, '<': outcomes.rcdTripFail }

function tripOrNoTrip(statuses: readonly string[]): Compared {
  const endStatusType = statuses.find((status) => status !== 'invalid') ?? statuses.at(-1) ?? ''
  return { resultAsString: trips[endStatusType] ?? '', resultAsInt: 0, endStatusType }
}

/** One value out of several blocks of a frame, each read with `read`. */
export function getBTresultFromComparison(
  frame: Uint8Array,
  bufferResultsChunkArray: readonly number[],
  rule: ResultCalcType,
  read: (block: Uint8Array) => ValuePair = getBTresult,
): Compared {
  const blocks = bufferResultsChunkArray.map((at) => blockAt(frame, at))
  const statuses = blocks.map(getBTResultStatus)
  if (rule === 'returnTripOrNoTrip') return tripOrNoTrip(statuses)
  const last = statuses.at(-1) ?? ''
  const valid = blocks
    .map((block, i): Examined => ({ ...read(block), statusType: statuses[i] ?? '', block }))
    .filter(({ statusType }) => statusType !== 'invalid')
  const [first] = valid
  if (!first) return { resultAsString: '', resultAsInt: 0, endStatusType: last }
  const isBetter = (one: number, other: number) => (rule === 'returnSmallestResult' ? one < other : one > other)
  const { resultAsInt, statusType, block } = pick(valid, isBetter) ?? { ...first, resultAsInt: 0, statusType: last }
  // A device that has not tripped on one half-wave has failed, whatever the other one took.
  if (rule === 'returnLargestResultOrNoTripIfOverrange' && valid.some((each) => each.statusType === '>'))
    return { resultAsString: outcomes.rcdNotrip, resultAsInt, endStatusType: '>', block }
  return { resultAsString: String(resultAsInt), resultAsInt, endStatusType: statusType, block }
}
