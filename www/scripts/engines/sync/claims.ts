/** The tables that this page is bringing into step: an upload or a download has each to itself. */
import { highTimeout } from '#cloud'
import { editTickCountTable } from '#store'
import type { Counters } from './rules/next-counters.ts'

export interface Claim {
  readonly iTable: number
  readonly timer: ReturnType<typeof setTimeout>
}

const claims = new Map<number, Claim>()

export const isClaimed = (iTable: number): boolean => claims.has(iTable)
/** False once it was given up: the answer comes too late to be applied. */
export const isCurrent = (claim: Claim): boolean => claims.get(claim.iTable) === claim

/** From here on, edits of the table are held for the next run. Called before the rows are read. */
export function claimTable(iTable: number): Claim {
  editTickCountTable({ dbTableID: iTable, synchInProgress: true })
  const claim: Claim = { iTable, timer: setTimeout(() => releaseTable(claim), highTimeout) }
  claims.set(iTable, claim)
  return claim
}

/** Counters and flag change in one step: no edit can fall between the two. */
export function releaseTable(claim: Claim, counters?: Counters): void {
  clearTimeout(claim.timer)
  if (!isCurrent(claim)) return
  claims.delete(claim.iTable)
  editTickCountTable({ dbTableID: claim.iTable, synchInProgress: false, ...counters })
}
