export { asks as syncAsks } from './asks.ts'
export { downloadCheck } from './downloads/check.ts'
export { clearUser } from './downloads/clear-user.ts'
export { downloadGroupingSettings, downloadUserP } from './downloads/company.ts'
export { setDefaultStorage } from './downloads/default-observations.ts'
export {
  downloadedTablesBtnClick,
  downloadedTablesModalClick,
  hasAllTables,
} from './downloads/downloaded-tables.ts'
export { onReturnDetails } from './downloads/install.ts'
export { downloadinspectionP } from './downloads/job.ts'
export { resetUploadTablesModal, uploadTablesModalClick } from './forced-upload.ts'
export { syncGroups } from './groups.ts'
export { removeSentItems, requestItemsFromServer } from './items.ts'
export { joinSync } from './join.ts'
export { type Copies, type Judge, keepJudge } from './judges.ts'
export { updateFieldOnModal, updateParaOnModal, updateProgressBarOnModal } from './progress/lines.ts'
export { syncMessages } from './progress/messages.ts'
export { unsentRows } from './rules/select-rows.ts'
export { isHandling, synchRefresh } from './screen.ts'
export { countChanges, countEverything } from './state.ts'
export { synchinspection } from './synchinspection.ts'
export { unsentWork } from './unsent.ts'
