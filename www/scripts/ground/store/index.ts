export {
  changeinspectionLog,
  deleteinspectionLogLocal,
  deleteinspectionLogLocalSub,
  type InspectionLog,
  inspectionLog,
} from './activity-log.ts'
export { readAhead, takeAhead } from './ahead.ts'
export { changedFields } from './arrivals.ts'
export { asks as storeAsks, type ServiceAnswer } from './asks.ts'
export type { Change } from './change.ts'
export * from './changes.ts'
export { databaseOpened, deleteDatabase, IDBCurrentVersion, isDatabaseOpen, leaveDatabase } from './connection.ts'
export { restoreKeys, stayEmpty } from './copies.ts'
export { getsetCurrentTickCount, onStamped } from './counter-log.ts'
export {
  addTickCountTable,
  type CounterRow,
  changeTickCountTable,
  clearLeftFlags,
  editTickCountTable,
  getTickCountTable,
  tickCountTable,
} from './counters.ts'
export { readEntry, writeEntry } from './entries.ts'
export { NotSaved } from './failure.ts'
export * from './job-files.ts'
export type * from './keys.ts'
export * from './local.ts'
export { CreateMessageLogLocal, type LogParams } from './log.ts'
export { logEntry, logError, trace, traced } from './log-entry.ts'
export { maskedText } from './masked.ts'
export { mergeIDBStoreP, reviseIDBStoreP } from './merge.ts'
export { IDBReferenceTypesAddedToCurrentVersion } from './moved.ts'
export { getNextID } from './next-id.ts'
export { createIDBStores } from './open.ts'
export { hasLostJob, showJob, showsOpenJob, takePlace } from './own.ts'
export * from './queries.ts'
export {
  arriving,
  asNew,
  keepRule,
  onStored,
  type Rule,
  type RuleTables,
  settleArrived,
} from './rules.ts'
export { type Exclusion, getIDBStoreFromKeyP } from './search.ts'
export { setAnyStore, setKeys, setStore } from './set-store.ts'
export { findLocalStorageSize } from './size.ts'
export { getStoreP } from './table.ts'
