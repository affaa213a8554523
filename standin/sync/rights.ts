import type { Row } from '#engines/sync/answers.ts'
import type { Books } from './books.ts'
import { isViewer, type Member, refusals, sightOf } from './members.ts'
import { isLive, jobTable, keyOf, type Table, tableOf } from './tables.ts'

/** `sent` is the row as the device has it, where a new job still carries a negative id. */
type Refusal = (row: Row, sent: Row) => string | undefined

/**
 * Tells why the service does not take a row from a member; nothing when it does. A row that he may not see and one that
 * does not exist get the same answer.
 */
export function refusalsOf(books: Books, member: Member, table: Table, job?: number): Refusal {
  if (isViewer(member)) return () => refusals.viewer
  const { rows } = books.shelf(table, job)
  const sees = sightOf(books, table, member)
  const items = table.iItemStore === undefined ? undefined : tableOf(table.iItemStore)
  const seesItem = items && sightOf(books, items, member)
  // What he did in a job while it was shared with him still arrives.
  const worked = (row: Row): boolean => table === jobTable && books.wasOpenedBy(Number(row.inspectionID), member.userID)

  const isAllowed = (row: Row, sent: Row): boolean => {
    const known = rows.get(keyOf(table, row))
    if (known && !sees(known) && !worked(known)) return false
    // The service numbers the jobs: one that it does not know is another company's or still to come.
    if (table === jobTable) return known !== undefined || Number(sent.inspectionID) < 0
    if (!items || !seesItem) return true
    // Nobody lets himself into what he does not see. To leave a group, or to send a link as it was, is no such thing.
    const joins = isLive(row) && !(known && isLive(known))
    const item = joins ? books.shelf(items).rows.get(String(row[table.sID])) : undefined
    return sees(row) && (!joins || (item !== undefined && seesItem(item)))
  }
  return (row, sent) => (isAllowed(row, sent) ? undefined : refusals.stranger)
}
