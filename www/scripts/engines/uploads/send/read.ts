import { errAlert } from '#texts'
import { Stopped } from '../failure.ts'

function errorHandlerUpload(error: DOMException | null): Stopped {
  const told: Record<string, string> = { NotFoundError: errAlert.csAlertFNF, NotReadableError: errAlert.csAlertFNR }
  return new Stopped(told[error?.name ?? ''] ?? errAlert.csAlertReadError)
}

export const read = (file: Blob, how: 'readAsText' | 'readAsDataURL'): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(errorHandlerUpload(reader.error))
    reader.onabort = () => reject(new Stopped(errAlert.csAlertFRC))
    reader[how](file)
  })
