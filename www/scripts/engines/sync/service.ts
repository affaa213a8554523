import { appCall, defaultTimeout, pollTaskFinished, request } from '#cloud'
import type { UploadResult } from './answers.ts'

/** Always settles: a run has to tidy up also after a failure that the gateway has told the user. */
export async function askService<Answer>(
  method: string,
  params: Record<string, unknown>,
  timeout = defaultTimeout,
): Promise<Answer> {
  const { answer, failure } = await request<Answer>({ kind: appCall, method, params, timeout, background: true })
  if (!answer) throw failure
  return answer.result
}

/** Rejects with the task's own words, "Fail" or "Timeout". */
export async function finishedUpload(taskID: unknown, sStore: string, onProgress: () => void): Promise<UploadResult> {
  const { Result } = await pollTaskFinished<UploadResult>(
    taskID,
    'getAjaxP',
    'PollUploadFinished',
    'syncStatus',
    sStore,
    onProgress,
  )
  return Result
}
