import { ciLogError, consoleLogType } from '#config'
import { CreateMessageLogLocal } from '#store'

/** A line for the developer console only. Never a token, never a password. */
export function tell(iLogType: number, routine: string, details: string): void {
  CreateMessageLogLocal({
    iLogType,
    sDetails: routine,
    sDetails2: details,
    iConsoleLogType: consoleLogType.ciLogInfo,
    bOnlyInConsoleLogs: true,
  })
}

/** An entry of the activity log, which reaches the service with the next sync. */
export function record(iLogType: number, routine: string, details: string): void {
  CreateMessageLogLocal({
    iLogType,
    sDetails: routine,
    sDetails2: details,
    iConsoleLogType: iLogType === ciLogError ? consoleLogType.ciLogError : consoleLogType.ciLogInfo,
    bOnlyInConsoleLogs: false,
  })
}
