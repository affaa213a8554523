/** `logtypeID` of an activity-log record, known to the service. There is no 4. */
export const ciLogCreate = 0
export const ciLogModify = 1
export const ciLogDelete = 2
export const ciLogSync = 3
export const ciLogError = 5
export const ciLogPrint = 6
export const ciLogUpload = 7
export const ciLogLogOut = 8
export const ciLogInspStatus = 9
export const ciLogConnection = 10
export const ciLogLogin = 11
export const ciLogMonitor = 12
export const ciLogTest = 13
export const ciLogDownload = 14
export const ciLogCopy = 15
export const ciLogConflict = 16

/** How the logger writes an entry to the developer console. */
export const consoleLogType = {
  ciLogLog: 0,
  ciLogInfo: 1,
  ciLogDebug: 2,
  ciLogTime: 3,
  ciLogTimeEnd: 4,
  ciLogError: 5,
  ciLogWarn: 6,
} as const
export type ConsoleLogType = (typeof consoleLogType)[keyof typeof consoleLogType]
