import { isLive } from '#records'
import type { Row } from '../answers.ts'

interface ItemsToMove<Id> {
  /** Items without a live link any more: the user sees them no more. */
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
  const links = new Map([...before, ...answer].map((link) => [keyOf(link), link]))
  const live = new Set([...links.values()].filter(isLive).map(idOf))
  const touched = new Set(answer.map(idOf))
  return {
    // Also without a link before: until sharing is turned on, everybody has every item.
    gone: [...touched].filter((id) => !live.has(id)),
    wanted:
      before.length === 0
        ? []
        : [...new Set(answer.filter((link) => link.statusCode === 'A').map(idOf))].filter((id) => live.has(id)),
  }
}
