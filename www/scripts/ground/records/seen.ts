/** What others know of a record until they get what this device has changed. */
import { formerValues } from './kind.ts'

type Row = Record<string, unknown>

/** The service numbers what it gets: others do not know of a record without a number. Jobs have ids of their own. */
export const isNumbered = (row: Row | undefined): row is Row => (row?.clusterID ?? row?.observationID ?? null) !== null

export const asSeen = (row: Row): Row => ({ ...row, ...(row[formerValues] as Row | undefined) })
