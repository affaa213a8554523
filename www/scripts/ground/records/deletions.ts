/** One person deletes a record that another one works on: what he has not seen of it is not lost. */
import { csAmended, csDeleted, inspStatus } from '#config'
import { type Change, changedFields, getLocalStore, type RuleTables, type StoreName } from '#store'
import { tableFunctionLookup } from './registry.ts'

type Row = Change['after']

/** Jobs have a status of their own. */
export const isDeleted = (row: Row): boolean => [row.statusCode, row.inspectionStatus].includes(csDeleted)
const live = { statusCode: csAmended, inspectionStatus: inspStatus.csOpeninspection }

/** Whether this device was the last one to change it. */
export const isOwn = ({ deviceID }: { deviceID?: unknown }): boolean =>
  String(deviceID) === String(getLocalStore('deviceID'))

const changesIn = (row: Row): number => (row[changedFields] as string[] | undefined)?.length ?? 0

/** After a colleague has deleted it: what the user has deleted himself he may have changed before. */
export const isWrittenOn = ({ before, after, arrived, followed }: Change): boolean =>
  !arrived &&
  !followed &&
  before !== undefined &&
  before.deviceID !== after.deviceID &&
  isDeleted(before) &&
  isDeleted(after) &&
  changesIn(after) > changesIn(before)

/** One has deleted it and another one has changed it, and neither knew of the other. */
export const isDeletedUnseen = ({ before, after, arrived, own = [] }: Change): boolean =>
  arrived === true &&
  before !== undefined &&
  own.length > 0 &&
  isDeleted(after) &&
  (!isDeleted(before) || before.deviceID !== after.deviceID)

export async function bringBack(sStore: StoreName, rows: readonly object[], { change }: RuleTables): Promise<void> {
  const routine = tableFunctionLookup.find((row) => row.sStore === sStore)?.fchangeRoutine
  await change(sStore, rows as never[], (row) => routine?.(row, live))
}
