import { csUserRoleViewerOnly } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import type { Books } from './books.ts'
import { isLive, keyOf, linkTableOf, type Table, tableOf } from './tables.ts'

/** Who asks, as his session token tells: never as the request says. */
export interface Member {
  userID: string
  /** User groups, the first one receives what he adds. */
  groups: readonly string[]
  roles?: readonly string[]
  /** His company lets everybody approve his own signature only. */
  signsStrictly?: boolean
}

/** This role overrides every other: who has it reads jobs and reports and changes nothing. */
export const isViewer = ({ roles }: Member): boolean => roles?.includes(csUserRoleViewerOnly) ?? false

/** Told to the user, so each says what he can do about it. */
export const refusals = {
  viewer: 'Your role lets you view jobs, not change them. Ask your account manager for another role.',
  contacts: 'Your role does not let you change contacts. Ask your account manager for another role.',
  damaged: 'The record is damaged. Please contact support.',
  stranger: 'It is not shared with your user groups. Ask your account manager.',
}

/** Puts an item into a user group or takes it out; the link stays, marked as deleted. */
export function setLink(books: Books, items: Table, itemID: unknown, groupID: string, live: boolean, by: Member): void {
  const links = linkTableOf(items)
  if (!links) return
  const known = books.shelf(links).rows.get(keyOf(links, { [links.sID]: itemID, groupID }))
  if (known ? isLive(known) === live : !live) return
  books.turn(links)
  const blank = { accessString: null, deviceID: null }
  books.put(links, {
    ...(known ?? blank),
    [links.sID]: itemID,
    groupID,
    statusCode: live ? 'A' : 'D',
    userID: by.userID,
  })
}

/** Groups that an item is in. */
export function groupsOf(books: Books, items: Table, itemID: unknown): string[] {
  const links = linkTableOf(items)
  if (!links) return []
  return [...books.shelf(links).rows.values()]
    .filter((link) => isLive(link) && String(link[links.sID]) === String(itemID))
    .map((link) => String(link.groupID))
}

/** Tells which rows of a table a user may see. */
export function sightOf(books: Books, table: Table, member: Member): (row: Row) => boolean {
  const own = new Set(member.groups)
  if (table.iItemStore) {
    const grouped = books.isGrouped(tableOf(table.iItemStore))
    return (row) => !grouped || own.has(String(row.groupID))
  }
  const links = linkTableOf(table)
  if (!links || !books.isGrouped(table)) return () => true
  const seen = new Set<string>()
  for (const link of books.shelf(links).rows.values())
    if (isLive(link) && own.has(String(link.groupID))) seen.add(String(link[links.sID]))
  return (row) => seen.has(String(row[table.sID]))
}
