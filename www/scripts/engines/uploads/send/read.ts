import { byId } from '#base'
import { errAlert } from '#texts'
import { Stopped } from '../failure.ts'
import { textOf } from './text-of.ts'

function errorHandlerUpload(error: DOMException | null): Stopped {
  const told: Record<string, string> = { NotFoundError: errAlert.csAlertFNF, NotReadableError: errAlert.csAlertFNR }
  return new Stopped(told[error?.name ?? ''] ?? errAlert.csAlertReadError)
}

const read = <Content>(file: Blob, how: 'readAsArrayBuffer' | 'readAsDataURL'): Promise<Content> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as Content)
    reader.onerror = () => reject(errorHandlerUpload(reader.error))
    reader.onabort = () => reject(new Stopped(errAlert.csAlertFRC))
    reader[how](file)
  })

export const readDataURL = (file: Blob): Promise<string> => read(file, 'readAsDataURL')

/** Rejects with words for the user when the encoding that the file declares is unknown. */
export const readText = async (file: Blob): Promise<string> => {
  const bytes = new Uint8Array(await read<ArrayBuffer>(file, 'readAsArrayBuffer'))
  try {
    return textOf(bytes)
  } catch {
    throw new Stopped(errAlert.csAlertReadError)
  }
}

/** How much of a file has been read, where a page shows it; a file that is read needs no figure. */
export function updateProgress({ lengthComputable, loaded, total }: ProgressEvent): void {
  const percent = Math.round((loaded / total) * 100)
  if (!lengthComputable || percent >= 100) return
  byId('progressDisplay')?.replaceChildren(`${percent}%`)
  byId('readProgressBar')?.style.setProperty('width', `${percent}%`)
}
