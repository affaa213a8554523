import { ciLogConnection, ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal } from '#store'

/** An entry of the activity log, which reaches the service with the next sync. */
export function record(sDetails: string, sDetails2: string, iLogType: number = ciLogConnection): void {
  CreateMessageLogLocal({ iLogType, iConsoleLogType: consoleLogType.ciLogDebug, sDetails, sDetails2 })
}

/** A line for the developer console only. */
export function trace(sDetails: string, sDetails2: string): void {
  CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogDebug,
    bOnlyInConsoleLogs: true,
    sDetails,
    sDetails2,
  })
}
