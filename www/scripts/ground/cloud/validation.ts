/** Checks of a form before its action reaches the service: the first item that fails ends them with its message. */
import { ciLogError, consoleLogType } from '#config'
import { CreateMessageLogLocal, type ServiceAnswer, storeAsks } from '#store'
import { csOKButton, errAlert } from '#texts'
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

/** The message of the first item that fails, or nothing. */
export const checkRequiredValues = (checks: Checks['checkRequired']): string | undefined =>
  checks.find(({ value }) => !value)?.message

export const checkMatchValues = (checks: Checks['checkMatch']): string | undefined =>
  checks.find(({ value1, value2 }) => value1 !== value2)?.message

export const checkLengthValues = (checks: Checks['checkLength']): string | undefined =>
  checks.find(({ value, length }) => (value ?? '').length < length)?.message

/** The service is asked only when everything else passed. Resolves with the message of the first failure, or nothing. */
export const validateParameters = async (checks: Checks): Promise<string | undefined> =>
  checkRequiredValues(checks.checkRequired) ??
  checkMatchValues(checks.checkMatch) ??
  checkLengthValues(checks.checkLength) ??
  checkAjaxValues(checks.checkAjax)

export function errorValidation(validateFailedMessage: string): void {
  storeAsks.displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleSorry,
    sMessage: validateFailedMessage,
    sButton: csOKButton,
  })
  asks.setPageLoaded()
}
