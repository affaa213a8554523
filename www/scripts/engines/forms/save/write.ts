import { filterObject, type TableRow, tableLookup } from '#config'
import { tableFunctionLookup, type Values } from '#records'
import { displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, hasLostJob, logError, setStore } from '#store'
import { errAlert, phrases } from '#texts'
import type { Target } from '../target.ts'
import { clearedBy, leftBehind } from './cleared-by.ts'

/** Ids of controls are texts; the record database tells them from the numbers of jobs. */
const keyOf = (row: TableRow, id: string | number): string | number => (row.sIDType === 'integer' ? Number(id) : id)

export async function storedRecord({ table, recordID }: Omit<Target, 'field'>): Promise<Values | undefined> {
  const row = filterObject(tableLookup, 'iTable', table)
  if (!row || recordID === null || recordID === '') return undefined
  return row.sStorageType === 'keyValue'
    ? getLocalStore(row.sStore)?.find((each) => String(each[row.sID]) === String(recordID))
    : getIDBStoreFromPrimaryKeyP(row.sStore, keyOf(row, recordID))
}

/** What the record holds now; nothing without a record. */
export const storedField = async (target: Target): Promise<unknown> => (await storedRecord(target))?.[target.field]

async function changeListed(
  row: TableRow,
  recordID: string | number,
  change: (record: Values) => Values,
): Promise<boolean> {
  const list = getLocalStore(row.sStore) ?? []
  const place = list.findIndex((record) => String(record[row.sID]) === String(recordID))
  const record = list[place]
  if (!record) return false
  list[place] = change(record)
  await setStore(row.sStore, list)
  return true
}

/**
 * Stores one field of a record, with what follows from it for others. False when there is no such record. Rejects when
 * the device did not keep the value, after telling the user.
 */
export async function changeField(
  { table, field, recordID }: Target,
  value: unknown,
  others: Values = {},
): Promise<boolean> {
  const row = filterObject(tableLookup, 'iTable', table)
  const functions = tableFunctionLookup.find(({ iTable }) => iTable === table)
  if (!row || recordID === null || recordID === '') return false
  const values: Values = { ...others, [field]: value, ...clearedBy(field, value) }
  const routine = functions?.fchangeRoutine
  if (row.sStorageType === 'keyValue')
    return routine
      ? changeListed(row, recordID, (record) =>
          routine(record, { ...values, ...leftBehind(field, record[field], value) }),
        )
      : false
  return Boolean(await functions?.fEditRoutine?.(keyOf(row, recordID), values))
}

/**
 * Writes the value of a control into its record; tables of the key-value store are written when the promise is handed out. True when
 * the device has kept the value. When it has not, the user has been told.
 */
export async function saveControlDataLocal(target: Target, value: unknown, others?: Values): Promise<boolean> {
  if (hasLostJob()) return false
  const name = `Table: ${target.table} | Record: ${target.recordID} | Field: ${target.field}`
  try {
    if (await changeField(target, value, others)) return true
  } catch (error) {
    // The store has told the user why.
    logError('saveControlDataLocal', `${name} | ${error}`)
    return false
  }
  logError('saveControlDataLocal', `${name} | There is no such record`)
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: phrases.NotSavedTypedText })
  return false
}
