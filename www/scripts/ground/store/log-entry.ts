/** The usual ways to log. `CreateMessageLogLocal` takes what they leave out. */
import { ciLogError, ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal } from './log.ts'

const levelOf = (iLogType: number) => (iLogType === ciLogError ? consoleLogType.ciLogError : consoleLogType.ciLogInfo)

/** An entry of the activity log, which the next sync sends to the service. Never a token, never a password. */
export function logEntry(routine: string, details: string, iLogType: number, logObject?: unknown): void {
  CreateMessageLogLocal({
    iLogType,
    iConsoleLogType: levelOf(iLogType),
    sDetails: routine,
    sDetails2: details,
    logObject,
  })
}

export const logError = (routine: string, details: string, logObject?: unknown): void =>
  logEntry(routine, details, ciLogError, logObject)

/** A line for the developer console only. */
export function trace(routine: string, details: string, iLogType: number = ciLogMonitor): void {
  CreateMessageLogLocal({
    iLogType,
    iConsoleLogType: levelOf(iLogType),
    bOnlyInConsoleLogs: true,
    sDetails: routine,
    sDetails2: details,
  })
}

/** Logs what ends a background step and goes on. */
export const traced =
  (routine: string) =>
  (error: unknown): void =>
    trace(routine, `Error: ${error}`)
