/** The one logger: a console line for every entry, and a record for the service unless it is console-only. */
import { getNextGuid, offNameNameNameList, type ResultItem, stackTrace, todayDate, todayTime } from '#base'
import { type ConsoleLogType, consoleLogType, gcs_versionDateAndTime } from '#config'
import { errAlert, fill } from '#texts'
import { inspectionLog, keepLogEntry } from './activity-log.ts'
import { asks } from './asks.ts'
import { readField } from './entries.ts'
import { masked } from './masked.ts'

export interface LogParams {
  iLogType?: number
  /** The routine or occasion, and what happened. */
  sDetails?: string
  sDetails2?: string
  iConsoleLogType?: ConsoleLogType
  bOnlyInConsoleLogs?: boolean
  /** Printed with the console line; passwords and tokens in it are covered. */
  logObject?: unknown
  iInspection?: number | null
}

type Print = (line: string, ...more: unknown[]) => void
type Level = { print: Print; stack?: boolean; object?: boolean }

const { ciLogLog, ciLogInfo, ciLogDebug, ciLogTime, ciLogTimeEnd, ciLogError, ciLogWarn } = consoleLogType

const levels: Partial<Record<ConsoleLogType, Level>> = {
  [ciLogLog]: { print: (...line) => console.log(...line), object: true },
  [ciLogInfo]: { print: (...line) => console.info(...line), object: true, stack: true },
  [ciLogDebug]: { print: (...line) => console.debug(...line), object: true },
  [ciLogError]: { print: (...line) => console.error(...line), stack: true },
  [ciLogWarn]: { print: (...line) => console.warn(...line), object: true, stack: true },
}
const plain: Level = { print: (...line) => console.log(...line), object: true, stack: true }

function printEntry(params: LogParams, line: string, stack: string): void {
  const level = params.iConsoleLogType
  const timer = `| LogType:${params.iLogType} ||||| Timer: ${params.sDetails2}`
  if (level === ciLogTime || level === ciLogTimeEnd) {
    if (level === ciLogTime) console.time(timer)
    else console.timeEnd(timer)
    return
  }
  const { print, object, stack: withStack } = (level === undefined ? undefined : levels[level]) ?? plain
  const more: unknown[] = []
  if (object && params.logObject !== undefined) more.push(masked(params.logObject))
  if (withStack) more.push(stack)
  print(line, ...more)
}

function write(params: LogParams): ResultItem {
  const { iLogType, sDetails = '', sDetails2 = '' } = params
  const stack = stackTrace()
  // Read silently: a logged read would come back here.
  const [page, inspectionID, versionID] = ['sPage', 'inspectionID', 'versionID'].map((key) => readField(key).value)
  let id: string | null = null
  if (!params.bOnlyInConsoleLogs) {
    id = getNextGuid()
    const entry = inspectionLog({
      inspectionLogID: id,
      inspectionID: inspectionID as number | null,
      logtypeID: iLogType,
      log_Date: new Date(),
      versionID: versionID as string | null,
      log_Details: `Local: ${gcs_versionDateAndTime} - ${sDetails}`,
      log_Details2: `Details: ${sDetails2} | Page: ${page} | Stack trace: ${stack}`,
    })
    if (!keepLogEntry(entry)) id = null
  }
  const line = [
    `${todayDate()}-${todayTime()}`,
    `LogType:${iLogType}`,
    `Page:${page}`,
    `Routine:${sDetails}`,
    inspectionID ? `inspection:${inspectionID}` : '',
    id ? `LogID:${id}` : '',
    `Details: ${sDetails2}`,
  ]
  printEntry(params, line.join(' | '), stack)
  return offNameNameNameList({ keyValue: id, keyName: sDetails })
}

let telling = false

/** Never throws into the caller. Answers the entry's id in `keyValue`, or nothing when the logging failed. */
export function CreateMessageLogLocal(params: LogParams): ResultItem | undefined {
  try {
    return write(params)
  } catch (error) {
    // The alert writes a log entry of its own, which may fail the same way.
    if (telling || !asks.displayAlertMessage.answered) return undefined
    telling = true
    try {
      asks.displayAlertMessage({
        sTitleSpn: errAlert.csAlertTitleError,
        sMessage: fill(errAlert.csAlertErrorLog, String(error)),
      })
    } finally {
      telling = false
    }
    return undefined
  }
}
