/** Long work on the service runs as a task; the app asks for it until it has finished. */
import { ciLogError, consoleLogType } from '#config'
import { CreateMessageLogLocal, getLocalStore } from '#store'
import { phrases } from '#texts'
import { asks } from './asks.ts'
import { request } from './gateway.ts'
import { appCall, reportCall } from './kinds.ts'
import { readJSON } from './long-text.ts'
import { mediumTimeout } from './timeouts.ts'

interface TaskState<Result = unknown> {
  /** null while the task runs. */
  Passed: boolean | null
  Exception?: string | null
  Progress?: string | null
  Result: Result
}

/** ms */
const beat = 500
const maxApiCalls = 2000
/** Browsers open six connections to a host; a slow service must leave some to the rest of the page. */
const mostUnanswered = 4
/** Every tenth beat while a poll is unanswered: a large table may be on its way through a weak signal, and once is enough. */
const patience = 10

const isState = (value: unknown): value is TaskState<string> => typeof value === 'object' && value !== null

/**
 * Resolves with the finished task, its `Result` decoded. Rejects with a text: the task's exception, "Fail", or
 * "Timeout" for a task that still runs after 2,000 polls. Without any answer it goes on asking. `onProgress` hears each
 * time that the task is at work.
 */
export function pollTaskFinished<Result = unknown>(
  taskID: unknown,
  ajaxFunction: 'getAjaxP' | 'getAjaxReportP',
  apiName: string,
  controlName: string,
  countName: string,
  onProgress?: () => void,
): Promise<TaskState<Result>> {
  const kind = ajaxFunction === 'getAjaxReportP' ? reportCall : appCall
  const show = (text: string): void => {
    if (countName && asks.updateParaOnModal.answered) asks.updateParaOnModal('', countName, controlName, text)
  }

  return new Promise((resolve, reject) => {
    let sent = 0
    let unanswered = 0
    let lost = false
    let ended = false
    const timer = setInterval(() => void poll(), beat)

    function end(): void {
      ended = true
      clearInterval(timer)
    }

    function fail(reason: string, details: string): void {
      end()
      CreateMessageLogLocal({
        iLogType: ciLogError,
        iConsoleLogType: consoleLogType.ciLogError,
        sDetails: `pollTaskFinished: ${apiName}`,
        sDetails2: details,
      })
      show(` ${phrases.csFail}`)
      reject(reason)
    }

    async function finish(state: TaskState<string>): Promise<void> {
      end()
      try {
        const Result = (await readJSON(state.Result)) as Result
        show(state.Progress ? ` ${state.Progress}` : '')
        resolve({ ...state, Result })
      } catch (error) {
        fail('Fail', `The task's result cannot be read: ${error}`)
      }
    }

    async function poll(): Promise<void> {
      sent++
      if (unanswered >= mostUnanswered || (unanswered > 0 && sent % patience > 0)) return
      unanswered++
      const params = {
        TaskID: taskID,
        apiName,
        companyID: getLocalStore('companyID'),
        userID: getLocalStore('userID'),
      }
      // Of a run of lost polls only the first is logged and told.
      const { answer } = await request({
        kind,
        method: apiName,
        params,
        timeout: mediumTimeout,
        quiet: lost,
        background: apiName === 'PollUploadFinished',
      })
      unanswered--
      lost = !answer
      if (ended || !answer) return
      const state = answer.result
      if (!isState(state)) fail('Fail', 'The service does not know the task')
      else if (state.Passed === true) await finish(state)
      else if (state.Passed !== null || state.Exception) fail(state.Exception || 'Fail', 'Sync failed')
      else if (sent >= maxApiCalls) fail('Timeout', 'Polled max number of times')
      else {
        show(state.Progress ? ` ${state.Progress}` : '')
        if (state.Progress) onProgress?.()
      }
    }
  })
}
