import { html, setMarkup } from '../../base/index.ts'
import { closeEmptyModal, openDialog } from '../../shell/index.ts'
import { phrases } from '../../texts/index.ts'
import { asks } from '../asks.ts'
import { part } from '../progress/lines.ts'

export async function openDownloadDialog(): Promise<void> {
  await openDialog('download-table-progress-modal')
  const content = part('progress')
  if (content) content.textContent = phrases.DownloadInProgress
}

/** ms per downloaded row: the record database still writes when the answers are in. */
const timePerRow = 0.5
const steps = 100

/** Fills a bar while the database settles, then closes the dialog. */
export function settleDownloadDialog(rows: number): void {
  const content = part('progress')
  if (!content) return
  setMarkup(content, html`<p>${phrases.DownloadCompleteSettingUp}</p><progress max="${steps}" value="0"></progress>`)
  const bar = content.querySelector('progress')
  const duration = rows * timePerRow
  const timer = setInterval(() => {
    if (!bar || bar.value >= steps) clearInterval(timer)
    else bar.value += 1
  }, duration / steps)
  setTimeout(async () => {
    clearInterval(timer)
    // The user may have closed it and opened another.
    if (part('progress') === content) await closeEmptyModal()
    if (asks.checkForHelpPopupOnPageLoad.answered) asks.checkForHelpPopupOnPageLoad()
  }, duration)
}
