import { byId, on } from '#base'
import { screensAsks } from '#screens'
import { getLocalStore, traced } from '#store'

/** The low-resistance ohmmeter. Its modules are loaded when it has something to show. */
export function joinOhmmeter(): void {
  screensAsks.showOhmmeterStatus.answer(async () => {
    if (getLocalStore('macZYQU7W')) (await import('./status.ts')).showOhmmeterStatus()
  })
  on('click', '#HVchooseFileZYQU7w', () => byId('processZYUQ7wFile')?.click())
  on('change', '#processZYUQ7wFile', async (_event, picker) =>
    (await import('./import.ts')).translateZYQU7wFileContents(picker as HTMLInputElement),
  )
  on('click', '#ZYQU7wStreamTest', async () => (await import('./developer.ts')).testStream())
  on('click', '#ZYQU7wFileTest', async () => (await import('./developer.ts')).testFiles())
}

let isNewDocument = true

/** After the first set-up of a page in this document. */
export async function takeUpOhmmeter(): Promise<void> {
  if (!isNewDocument) return
  isNewDocument = false
  if (!getLocalStore('macZYQU7W') && !getLocalStore('ZYQU7wCurrentProcessFile')) return
  const { takeUpAfterReload } = await import('./after-reload.ts')
  takeUpAfterReload().catch(traced('takeUpAfterReload'))
}
