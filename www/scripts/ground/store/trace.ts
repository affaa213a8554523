import { ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal } from './log.ts'

/** What the database did, for the console only. */
export const trace = (routine: string, text: string): void =>
  void CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogInfo,
    bOnlyInConsoleLogs: true,
    sDetails: routine,
    sDetails2: text,
  })
