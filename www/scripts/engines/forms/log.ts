import { ciLogError, ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal, getLocalStore } from '#store'

/** Kept in the activity log, for support. */
export const logError = (routine: string, details: string): void =>
  void CreateMessageLogLocal({
    iLogType: ciLogError,
    iConsoleLogType: consoleLogType.ciLogError,
    sDetails: routine,
    sDetails2: details,
    iInspection: getLocalStore('inspectionID'),
  })

/** For the console only. */
export const trace = (routine: string, details: string): void =>
  void CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogLog,
    bOnlyInConsoleLogs: true,
    sDetails: routine,
    sDetails2: details,
  })

/** Logs what ends a background step and goes on. */
export const traced =
  (routine: string) =>
  (error: unknown): void =>
    trace(routine, `Error: ${error}`)
