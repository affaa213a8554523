import { html, setMarkup } from '#base'
import { closeEmptyModal, openDialog } from '#shell'
import { phrases } from '#texts'
import { asks } from '../asks.ts'
import { part } from '../progress/lines.ts'

/** Share of the bar that the tables fill. The rest is left to the database. */
const ofTables = 0.8

const bar = (): HTMLProgressElement | null | undefined => part('progress')?.querySelector('progress')
const tell = (id: string, text: string): void => {
  const line = part(id)
  if (line) line.textContent = text
}

export async function openDownloadDialog(tables: number): Promise<void> {
  await openDialog('download-table-progress-modal')
  const content = part('progress')
  if (!content) return
  setMarkup(
    content,
    html`<p id="downloadStage">${phrases.DownloadInProgress}</p><progress max="${tables / ofTables}" value="0"></progress><p id="downloadedTable">&nbsp;</p>`,
  )
}

/** A table has arrived. */
export function tellDownloaded(sTable: string): void {
  const progress = bar()
  if (!progress) return
  progress.value += 1
  tell('downloadedTable', `${phrases.Downloaded_2} ${sTable} ${phrases.Data}`)
}

/** ms per downloaded row: the record database still writes when the answers are in. */
const timePerRow = 0.5
const steps = 20

/** Fills the bar while the database settles, then closes the dialog. */
export function settleDownloadDialog(rows: number): void {
  const progress = bar()
  if (!progress) return
  tell('downloadStage', phrases.DownloadCompleteSettingUp)
  tell('downloadedTable', '\u00a0')
  const duration = rows * timePerRow
  const step = (progress.max - progress.value) / steps
  const timer = setInterval(() => {
    progress.value += step
  }, duration / steps)
  setTimeout(async () => {
    clearInterval(timer)
    // The user may have closed it and opened another.
    if (progress.isConnected) await closeEmptyModal()
    if (asks.checkForHelpPopupOnPageLoad.answered) asks.checkForHelpPopupOnPageLoad()
  }, duration)
}
