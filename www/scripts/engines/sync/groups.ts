/** Keeps the device in line with the user's groups: their items come and go with them. */
import { type ConsoleLogType, ciLogSync, consoleLogType, tableLookup } from '#config'
import { isLive } from '#records'
import {
  CreateMessageLogLocal,
  deleteIDBStoreFromIndexP,
  getLocalStore,
  type PlainKeys,
  setStore,
  type UserGroup,
} from '#store'
import type { DownloadAnswer, Row } from './answers.ts'
import { logFailedDownload, removeItems, rowsOf, takeInSome } from './items.ts'
import { askService } from './service.ts'
import { idOf, readRows, type SyncTable, syncTable } from './tables.ts'

export interface GroupAnswer {
  userGroups: UserGroup[]
  companyTablesGrouped: PlainKeys['companyTablesGrouped']
}

/** An item table with the table of its group links. */
type Pair = readonly [items: SyncTable, links: SyncTable]

function pairOf(iTable: number): Pair | undefined {
  const items = syncTable(iTable)
  const links = tableLookup.find((row) => row.iItemStore === iTable)?.iTable
  const linkTable = links === undefined ? undefined : syncTable(links)
  return items && linkTable && [items, linkTable]
}

const missingIn = (groups: readonly UserGroup[], others: readonly UserGroup[]): UserGroup['groupID'][] =>
  groups.map(({ groupID }) => groupID).filter((id) => !others.some(({ groupID }) => groupID === id))

function logGroups(details: unknown, level: ConsoleLogType = consoleLogType.ciLogInfo): void {
  CreateMessageLogLocal({
    iLogType: ciLogSync,
    iConsoleLogType: level,
    bOnlyInConsoleLogs: true,
    sDetails: 'syncGroups',
    sDetails2: String(details),
  })
}

/** Removes the links of groups that the user left, then the items that no other group shows him. */
export async function removeGroupFromUser(
  groupsToRemove: readonly (string | number)[],
  [items, links]: Pair,
): Promise<void> {
  const before = await readRows(links)
  await Promise.all(groupsToRemove.map((id) => deleteIDBStoreFromIndexP(links.sStore, 'groupIDIndex', id)))
  // Read again: if this fails nothing is known, and every item stays.
  const live = new Set((await readRows(links)).filter(isLive).map((link) => idOf(links, link)))
  const left = new Set(groupsToRemove)
  const touched = before.filter((link: Row) => left.has(link.groupID as string)).map((link) => idOf(links, link))
  await removeItems(
    items,
    touched.filter((id) => !live.has(id)),
  )
}

/** Fetches the items and links of a group that the user joined; neither is stored unless both came. False without them. */
export async function addGroupToUser(groupID: string | number, pair: Pair): Promise<boolean> {
  try {
    const answers = await Promise.all(
      pair.map(({ iTable, sWSDownloadRoutine }) =>
        askService<DownloadAnswer>(`${sWSDownloadRoutine}ByGroup`, { groupID, iTable }),
      ),
    )
    for (const [place, table] of pair.entries()) await takeInSome(table, rowsOf(table, answers[place] ?? null))
    return true
  } catch (error) {
    logFailedDownload('addGroupToUser', pair[0].sStore, error)
    return false
  }
}

/** The new groups come first: what they share, too, stays. */
async function follow(
  pair: Pair,
  left: readonly (string | number)[],
  joined: readonly (string | number)[],
): Promise<boolean> {
  for (const groupID of joined) if (!(await addGroupToUser(groupID, pair))) return false
  try {
    if (left.length > 0) await removeGroupFromUser(left, pair)
    return true
  } catch (error) {
    logGroups(error, consoleLogType.ciLogError)
    return false
  }
}

/** Compares the user's groups with those of the last check and follows the difference. */
export async function syncGroups(): Promise<void> {
  try {
    const { userGroups, companyTablesGrouped } = await askService<GroupAnswer>('ReturnGroupsForUser', {})
    void setStore('companyTablesGrouped', companyTablesGrouped)
    const known = getLocalStore('userGroupList')
    if (!known) return logGroups('userGroupList not available')
    const left = missingIn(known, userGroups)
    const joined = missingIn(userGroups, known)
    const followed = await Promise.all(
      companyTablesGrouped
        .filter(({ useGroups }) => useGroups)
        .map(({ dbTableID }) => pairOf(dbTableID))
        .map((pair) => !pair || follow(pair, left, joined)),
    )
    // What did not come over a weak line is fetched by the next check.
    if (followed.every(Boolean)) void setStore('userGroupList', userGroups)
  } catch (error) {
    logGroups(error, consoleLogType.ciLogError)
  }
}
