import { type Outcome, request } from '#cloud'
import { ciLogError } from '#config'
import { perform } from '#forms'
import { displayAlertMessage } from '#shell'
import { CreateMessageLogLocal } from '#store'
import { errAlert, fill } from '#texts'

/** Ends an upload, a removal or a turn with words for the user. Without words he has been told already. */
export class Stopped extends Error {
  readonly title: string

  constructor(message = '', title = errAlert.csAlertTitleError) {
    super(message)
    this.title = title
  }
}

/** The result of the work, or nothing when it was stopped. */
export async function unlessStopped<Result>(work: () => Promise<Result>, quiet = false): Promise<Result | undefined> {
  try {
    return await work()
  } catch (error) {
    if (!(error instanceof Stopped)) throw error
    if (error.message && !quiet) displayAlertMessage({ sTitleSpn: error.title, sMessage: error.message })
    return undefined
  }
}

/** The page is busy until the work is done. Nothing comes back when it failed; the user then knows why. */
export async function attempt<Result>(routine: string, work: () => Promise<Result>): Promise<Result | undefined> {
  let result: Result | undefined
  await perform(routine, async () => {
    result = await unlessStopped(work)
  })
  return result
}

/** `action` completes "You can only ... when you are online". */
export function resultOf<Result>(outcome: Outcome<Result>, action: string): Result {
  if (outcome.answer) return outcome.answer.result
  if (outcome.told) throw new Stopped()
  const { logParams, WSmethod, message } = outcome.failure
  CreateMessageLogLocal({ sDetails: WSmethod, sDetails2: message, ...logParams, iLogType: ciLogError })
  throw new Stopped(fill(errAlert.csAlertActionOnline, action))
}

export const askService = async <Result>(call: Parameters<typeof request>[0], action: string): Promise<Result> =>
  resultOf(await request<Result>(call), action)
