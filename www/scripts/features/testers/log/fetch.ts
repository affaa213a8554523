import { getAjaxP, isOnline } from '#cloud'
import { displayAlertMessage } from '#shell'
import { getLocalStore } from '#store'
import { csNoConnectionCannotGetResultsTILogs, errAlert } from '#texts'
import type { LogRow } from './rows.ts'
import { fillTIlogHistoryPageHTMLTable } from './table.ts'

const chosen = (id: string): string =>
  (document.getElementById(id) as HTMLInputElement | HTMLSelectElement | null)?.value ?? ''

/** What the page's filters ask for: whole days, with either end open. */
function query(): Record<string, unknown> {
  const [user, startDate, endDate] = ['FilterUser', '0*logFilterStartDate*0', '0*logFilterEndDate*0'].map(chosen)
  return {
    companyID: getLocalStore('companyID'),
    queryInspectionID: getLocalStore('inspectionID'),
    ...(user && user !== 'NA' && { queryUserID: user }),
    ...(startDate && { startDate, startHours: 0, startMins: 0 }),
    ...(endDate && { endDate, endHours: 23, endMins: 59 }),
  }
}

/** Shows the tester results that the service holds for the open job. */
export async function fetchResultLogs(): Promise<void> {
  if (!(await isOnline('pageupdate'))) {
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: csNoConnectionCannotGetResultsTILogs })
    return
  }
  const { result } = await getAjaxP<LogRow[] | null>('GetTestDeviceLogHistory', query())
  if (result) fillTIlogHistoryPageHTMLTable(result)
}
