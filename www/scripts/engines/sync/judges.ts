/** What becomes of a record that two people have changed side by side, beyond its single fields. */
import type { TableIdent } from '#config'
import type { Row } from './answers.ts'

export interface Copies<T> {
  /** The service's copy. */
  online: T
  /** Both changes, put together field by field. */
  merged: T
  /** With the changes of this device. */
  local: T
  /** The service's copy before both changed; nothing when it had none. */
  seen?: T | undefined
}

export type Judge<T> = (copies: Copies<T>) => T

type Load = () => Judge<Row> | Promise<Judge<Row>>
const judges = new Map<number, Load>()

/** Whoever owns the records says what stays. `load` runs before rows are stored: nothing can be waited for meanwhile. */
export function keepJudge<T extends object>(
  tables: readonly TableIdent[],
  load: () => Judge<T> | Promise<Judge<T>>,
): void {
  for (const table of tables) judges.set(table, load as unknown as Load)
}

export const judgeOf = (table: number): Judge<Row> | Promise<Judge<Row>> =>
  judges.get(table)?.() ?? (({ merged }) => merged)
