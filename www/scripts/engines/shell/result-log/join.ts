import { on } from '#base'
import { fillCSVfileFromLogHistoryTable } from './csv.ts'
import { fetchResultLogs } from './fetch.ts'
import { checkGoToLogHistoryPage } from './page.ts'
import { sortResultLog } from './table.ts'

export function joinResultLog(): void {
  on('click', '.goto-test-instrument-log-history', (event) => {
    event.preventDefault()
    void checkGoToLogHistoryPage()
  })
  on('click', '#fetchResultLogs', () => void fetchResultLogs())
  on('click', '#fetchResultSaveAsFile', (event, link) => {
    if (!fillCSVfileFromLogHistoryTable(link as HTMLAnchorElement)) event.preventDefault()
  })
  on('click', '.sort-result-log', (_event, button) => {
    const reverse = button.closest('th')?.getAttribute('aria-sort') === 'ascending'
    sortResultLog(Number((button as HTMLButtonElement).value), reverse)
  })
}
