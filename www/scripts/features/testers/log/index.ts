/** The log of what testers sent: in the service, on a page of its own. */
import { on } from '#base'
import { fillCSVfileFromLogHistoryTable } from './csv.ts'
import { fetchResultLogs } from './fetch.ts'
import { sortResultLog } from './table.ts'

export { checkGoToLogHistoryPage, fillTIlogHistoryPageHTML } from './page.ts'
export { settleWaitingReadings } from './settle.ts'
export { checkSaveBTResultsLog } from './upload.ts'

export function joinLogPage(): void {
  on('click', '#fetchResultLogs', () => void fetchResultLogs())
  on('click', '#fetchResultSaveAsFile', fillCSVfileFromLogHistoryTable)
  on('click', '.sort-result-log', (_event, button) => {
    const reverse = button.closest('th')?.getAttribute('aria-sort') === 'ascending'
    sortResultLog(Number((button as HTMLButtonElement).value), reverse)
  })
}
