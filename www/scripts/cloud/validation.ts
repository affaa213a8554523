/** Checks of a form before its action reaches the service: the first item that fails ends them with its message. */
import { ciLogError, consoleLogType } from '../config/index.ts'
import { CreateMessageLogLocal, type ServiceAnswer, storeAsks } from '../store/index.ts'
import { csOKButton, errAlert } from '../texts/index.ts'
import { asks } from './asks.ts'

type Ask = (method: string, params?: Record<string, unknown>) => Promise<ServiceAnswer>

export interface Checks {
  checkRequired: { value: unknown; message: string }[]
  checkMatch: { value1: unknown; value2: unknown; message: string }[]
  checkLength: { value: string | null | undefined; length: number; message: string }[]
  checkAjax: ServiceCheck[]
}

export interface ServiceCheck {
  ajaxFunction: Ask
  ajaxRoutine: string
  jsonParams: Record<string, unknown>
  message: string
}

async function isAnswered({ ajaxFunction, ajaxRoutine, jsonParams }: ServiceCheck): Promise<boolean> {
  try {
    return Boolean((await ajaxFunction(ajaxRoutine, jsonParams)).result)
  } catch (error) {
    CreateMessageLogLocal({
      iLogType: ciLogError,
      iConsoleLogType: consoleLogType.ciLogInfo,
      bOnlyInConsoleLogs: true,
      sDetails: ajaxRoutine,
      sDetails2: `Error: ${error}`,
    })
    return false
  }
}

/** Asks the service one check after the other. Resolves with the message of the first that fails, or with nothing. */
export async function checkAjaxValues(checks: readonly ServiceCheck[]): Promise<string | undefined> {
  for (const check of checks) if (!(await isAnswered(check))) return check.message
  return undefined
}

/** Resolves with the message of the first failing item, or with nothing when all passed. */
export async function validateParameters(checks: Checks): Promise<string | undefined> {
  const failed =
    checks.checkRequired.find(({ value }) => !value) ??
    checks.checkMatch.find(({ value1, value2 }) => value1 !== value2) ??
    checks.checkLength.find(({ value, length }) => (value ?? '').length < length)
  return failed ? failed.message : checkAjaxValues(checks.checkAjax)
}

export function errorValidation(validateFailedMessage: string): void {
  storeAsks.displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleSorry,
    sMessage: validateFailedMessage,
    sButton: csOKButton,
  })
  asks.setPageLoaded()
}
