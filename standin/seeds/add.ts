import { getNextGuid } from '#base'
import type { Row } from '#engines/sync/answers.ts'
import type { Books } from '../sync/books.ts'
import { tableOf } from '../sync/tables.ts'

/** Files one record: the kind's blank record with the values given and a new id. Answers the id. */
export function add<T extends object>(
  books: Books,
  tableID: number,
  blank: T,
  values: { [field in keyof T]?: T[field] },
  job?: number,
): string {
  const table = tableOf(tableID)
  const id = getNextGuid()
  if (books.shelf(table, job).counter === 0) books.turn(table, job)
  const row: Row = {
    ...blank,
    ...(table.sIDType === 'guid' && !table.iItemStore ? { [table.sID]: id } : {}),
    ...values,
  }
  books.put(table, row, job)
  return String(row[table.sID])
}

/** This time of day some days ago. */
export const moment = (daysAgo: number): string => new Date(Date.now() - daysAgo * 24 * 60 * 60 * 1000).toISOString()

/** Days before today, as the app writes dates. */
export function daysAgo(days: number): string {
  const date = new Date(moment(days))
  return [date.getDate(), date.getMonth() + 1, date.getFullYear()]
    .map((part) => String(part).padStart(2, '0'))
    .join('/')
}
