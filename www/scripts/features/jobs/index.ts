export { asks as jobsAsks } from './asks.ts'
export { onChangeRegCompliedWith } from './commands.ts'
export { openHistory } from './dialogs/history.ts'
export { openJobImport } from './dialogs/import.ts'
export { verifyFileContents } from './file/verify-contents.ts'
export { joinJobs } from './join.ts'
export { changeInspectionStatus } from './list/change-status.ts'
export { filterJobsList } from './list/filter-jobs-list.ts'
export { closeJob } from './open/close-job.ts'
export { openinspection } from './open/openinspection.ts'
export {
  deleteFileFromDevice,
  getListOfDirectorys,
  getListOfFilesFromAppFileSystem,
  readTextFile,
  saveTextFile,
} from './save/device-files.ts'
export { saveLocalStorage } from './save/save-local-storage.ts'
export { uploadLocalStorage } from './save/upload-local-storage.ts'
export { saveFileToAppStorageIfCordova } from './save/write-job-file.ts'
