import { late } from '#base'

/** What the tables ask of the rooms above them. */
export const asks = {
  /** Marks the row that the connected tester has filled. */
  KZRsetTableRowActive: late<(row: HTMLTableRowElement) => unknown>('KZRsetTableRowActive'),
}
