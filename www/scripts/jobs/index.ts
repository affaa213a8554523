export { asks as jobsAsks } from './asks.ts'
export { onChangeRegCompliedWith } from './commands.ts'
export { joinJobs } from './join.ts'
export { changeInspectionStatus } from './list/changeStatus.ts'
export { filterJobsList } from './list/filterJobsList.ts'
export { closeJob } from './open/closeJob.ts'
export { openinspection } from './open/openinspection.ts'
export type { OpenParams } from './open/slot.ts'
export {
  deleteFileFromDevice,
  getListOfDirectorys,
  getListOfFilesFromAppFileSystem,
  readTextFile,
  saveTextFile,
} from './save/device-files.ts'
export { saveLocalStorage } from './save/saveLocalStorage.ts'
export { uploadLocalStorage } from './save/uploadLocalStorage.ts'
export { saveFileToAppStorageIfCordova } from './save/writeJobFile.ts'
