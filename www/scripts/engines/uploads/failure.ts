import { type Outcome, request } from '#cloud'
import { ciLogError } from '#config'
import { perform } from '#forms'
import { displayAlertMessage } from '#shell'
import { CreateMessageLogLocal, getLocalStore } from '#store'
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

/** The app logs in again by itself when its session has ended: what was refused then is done once more. */
export async function throughLogin<Result>(
  work: () => Promise<Result>,
  isRefused: (result: Result) => boolean,
): Promise<Result> {
  const token = getLocalStore('authToken')
  const result = await work()
  const renewed = getLocalStore('authToken')
  return isRefused(result) && renewed && renewed !== token ? work() : result
}

/**
 * `action` completes "You can only ... when you are online". `failed` is for a service that is there and does not do it:
 * who has given it a file reads this also when he was told that his session has ended.
 */
export function resultOf<Result>(outcome: Outcome<Result>, action: string, failed = ''): Result {
  if (outcome.answer) return outcome.answer.result
  if (outcome.told && !failed) throw new Stopped()
  const { logParams, reply, WSmethod, message } = outcome.failure
  CreateMessageLogLocal({ sDetails: WSmethod, sDetails2: message, ...logParams, iLogType: ciLogError })
  throw new Stopped((reply.answered && failed) || fill(errAlert.csAlertActionOnline, action))
}

/** What was to be sent lies on the page alone: unlike a record it is not safe on the device. */
export const sentWith = <Result>(outcome: Outcome<Result>): Result =>
  resultOf(outcome, errAlert.csAlertUploadFile, errAlert.csAlertUpload)

export const askService = async <Result>(call: Parameters<typeof request>[0], action: string): Promise<Result> =>
  resultOf(await request<Result>(call), action)
