import type { NavEntry, PageEntry } from '#content'

/** What decides whether a block of the order is part of this job. */
export interface JobParts {
  authoriser: unknown
  singleSignature: unknown
  limitations: unknown
  chargingPoint: unknown
  /** Whether the user may sign certificates off. */
  signsOff: boolean
}

/** An entry is judged by the first of its checks, in this order. */
const checks: readonly [check: keyof NavEntry, shown: (job: JobParts) => unknown][] = [
  ['authoriserChk', (job) => job.signsOff && job.authoriser],
  ['inspectionSingleSignatureChk', (job) => !job.singleSignature],
  ['limitationsChk', (job) => job.limitations],
  ['evBoardChk', (job) => job.chargingPoint],
]

export function isShown(entry: NavEntry, job: JobParts): boolean {
  const check = checks.find(([name]) => entry[name])
  return !check || Boolean(check[1](job))
}

const standsAt =
  (block: number | null) =>
  (entry: NavEntry): boolean =>
    entry.blockID === block || (entry.altBlockID !== undefined && entry.altBlockID === block)

type Shown = (entry: NavEntry) => boolean

/** After the last block comes the first one again. Nothing for a block that is not in the order. */
export function blockAfter(order: readonly NavEntry[], block: number | null, shown: Shown): number | undefined {
  const at = order.findIndex(standsAt(block))
  return at < 0 ? undefined : (order.slice(at + 1).find(shown) ?? order[0])?.blockID
}

/** Nothing before the first block. */
export function blockBefore(order: readonly NavEntry[], block: number | null, shown: Shown): number | undefined {
  const at = order.findLastIndex(standsAt(block))
  return at < 0 ? undefined : order.slice(0, at).findLast(shown)?.blockID
}

/** The order of a page's own menu, for when no job type has one. */
export const menuOrder = (page: PageEntry | undefined, jobType: number | null): readonly NavEntry[] | undefined =>
  page?.menuBlocks?.find(({ filterID }) => filterID === jobType || filterID === -1)?.blockNavOrder

interface Arrival {
  /** The stored block. */
  block: number | null
  /** The order of the open job; nothing on pages that have none to do with it. */
  jobOrder?: readonly NavEntry[] | undefined
  jobType: number | null
  /** The user left the app on this very block of this page and comes back to it. */
  resumes?: boolean
}

/** The block on which a page opens: the stored one where it belongs to the page, else the page's first. */
export function initialBlock(page: PageEntry, { block, jobOrder, jobType, resumes }: Arrival): number | null {
  const first = page.initialBlockID
  if (first === undefined || resumes) return block
  if (page.inJobPage) return first
  const order = jobOrder ?? menuOrder(page, jobType)
  return order?.some(({ blockID }) => blockID === block) ? block : first
}
