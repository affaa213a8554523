import { isLive } from '#records'
import type { Row } from '../answers.ts'

interface ItemsToMove<Id> {
  /** Items whose last live link went: the user sees them no more. */
  gone: Id[]
  /** Items with a live link in the answer: the device may not have them. */
  wanted: Id[]
}

/** What links that came from the service mean for the items they link. `before`: the device's links until then. */
export function followLinks<Id>(
  before: readonly Row[],
  answer: readonly Row[],
  idOf: (link: Row) => Id,
  keyOf: (link: Row) => unknown,
): ItemsToMove<Id> {
  // A device without links has never had the items pruned by group.
  if (before.length === 0) return { gone: [], wanted: [] }
  const links = new Map([...before, ...answer].map((link) => [keyOf(link), link]))
  const live = new Set([...links.values()].filter(isLive).map(idOf))
  const wasLive = new Set(before.filter(isLive).map(idOf))
  const touched = new Set(answer.map(idOf))
  return {
    gone: [...touched].filter((id) => wasLive.has(id) && !live.has(id)),
    wanted: [...new Set(answer.filter((link) => link.statusCode === 'A').map(idOf))].filter((id) => live.has(id)),
  }
}
