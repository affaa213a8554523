import { type ConsoleLogType, ciLogError, ciLogSync, consoleLogType } from '#config'
import { CreateMessageLogLocal } from '#store'

export function logSync(sDetails: string, sDetails2: string, level: ConsoleLogType = consoleLogType.ciLogDebug): void {
  CreateMessageLogLocal({ iLogType: ciLogSync, iConsoleLogType: level, sDetails, sDetails2 })
}

export const logSyncProgress = (iTable: number, sDetails: string, sDetails2: string): void =>
  logSync(sDetails, `${sDetails2}Synch table: ${iTable}`)

export function logSyncError(sDetails: string, sDetails2: string, logObject?: unknown): void {
  CreateMessageLogLocal({
    iLogType: ciLogError,
    iConsoleLogType: consoleLogType.ciLogError,
    sDetails,
    sDetails2,
    logObject,
  })
}
