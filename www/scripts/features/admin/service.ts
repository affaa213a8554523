/** Requests of the administration. The page is busy while one is under way, and none fails without a word. */
import { html } from '#base'
import {
  appCall,
  type Checks,
  errorValidation,
  publicCall,
  request,
  type ServiceCheck,
  validateParameters,
} from '#cloud'
import { cleanMarkup, type DialogText, displayAlertMessage, setPageLoaded, setPageLoading } from '#shell'
import { getLocalStore, type ServiceAnswer } from '#store'
import { csNoConnectionChangePage, errAlert, phrases } from '#texts'

export type Params = Record<string, unknown>
type Route = Pick<Parameters<typeof request>[0], 'kind' | 'prefix'>

export const ownCompany = (): number | null => getLocalStore('companyID')

export const tellError = (sMessage: DialogText): void =>
  void displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage })

export const tellSuccess = (sMessage: DialogText): void =>
  void displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleSuccess, sMessage })

let underWay = 0

/** Nothing when no answer came. The user has then been told why, after `failure` when one is given. */
export async function answerTo<Result = unknown>(
  method: string,
  params: Params,
  failure?: string,
  route: Route = { kind: appCall },
): Promise<ServiceAnswer<Result> | undefined> {
  underWay++
  setPageLoading()
  const outcome = await request<Result>({ ...route, method, params })
  if (--underWay === 0) setPageLoaded()
  if (outcome.answer || outcome.told) return outcome.answer
  if (outcome.failure.reply.answered) tellError(failure ?? phrases.ServiceRefused)
  else tellError(html`${failure && cleanMarkup(failure)}${cleanMarkup(csNoConnectionChangePage)}`)
  return undefined
}

/** For methods that refuse with an empty result. An empty list is a result. */
export async function runAjaxCall<Result = unknown>(
  method: string,
  params: Params,
  failure?: string,
  route?: Route,
): Promise<Result | undefined> {
  const answer = await answerTo<Result>(method, params, failure, route)
  if (answer && !answer.result) tellError(failure ?? phrases.ServiceRefused)
  return answer?.result || undefined
}

/** For methods that refuse with false alone. */
export async function isSaved(method: string, params: Params, failure: string): Promise<boolean> {
  const answer = await answerTo(method, params, failure)
  if (answer?.result === false) tellError(failure)
  return answer !== undefined && answer.result !== false
}

/** What the service must confirm before a change, and what the user reads when it does not. */
export type Question = readonly [method: string, params: Params, refusal: string]

async function isValid(checks: Partial<Checks>, questions: readonly Question[], route: Route): Promise<boolean> {
  // A question without an answer is no refusal: nobody is told that a name is taken because his signal is gone.
  let unanswered = false
  const ajaxFunction: ServiceCheck['ajaxFunction'] = async (method, params = {}) => {
    const answer = await answerTo(method, params, undefined, route)
    unanswered = !answer
    return answer ?? { sType: 'WS', result: false }
  }
  const message = await validateParameters({
    checkRequired: [],
    checkMatch: [],
    checkLength: [],
    ...checks,
    checkAjax: questions.map(([ajaxRoutine, jsonParams, message]) => ({
      ajaxFunction,
      ajaxRoutine,
      jsonParams,
      message,
    })),
  })
  if (message && !unanswered) errorValidation(message)
  return !message
}

export const isAllowed = (questions: readonly Question[]): Promise<boolean> => isValid({}, questions, { kind: appCall })

/** The form's own checks, then whether its names are still free. */
export const isFormValid = (checks: Partial<Checks>, free: readonly Question[]): Promise<boolean> =>
  isValid(checks, free, { kind: publicCall })
