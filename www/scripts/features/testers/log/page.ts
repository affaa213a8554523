import { html, setMarkup } from '#base'
import { getAjaxP, isOnline } from '#cloud'
import { csUserRoleAccountManager } from '#config'
import { isApp } from '#platform'
import { openPageByCode } from '#screens'
import { cleanMarkup, displayAlertMessage } from '#shell'
import { getLocalStore } from '#store'
import {
  csNoConnectionChangePage,
  csOKButton,
  errAlert,
  phrases,
  TestInstrumentLogsSave,
  TestInstrumentlogGetResults,
  TILogHistoryFilterByUser,
  TILogHistoryFilterDate,
  TILogHistoryFilterFromDate,
  TILogHistoryFilterToDate,
} from '#texts'

/** The log of tester results lies with the service, so its page opens only with a connection. */
export async function checkGoToLogHistoryPage(): Promise<void> {
  if (await isOnline('pageLoad')) await openPageByCode('TIRH')
  else
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: csNoConnectionChangePage,
      sButton: csOKButton,
    })
}

const date = (field: string, label: string, heading: string) => html`<h4>${heading}</h4>
  <div class="fields"><div class="control-group w4">
    <label class="control-label" id="LogFilter${field}DateLabel" for="0*logFilter${field}Date*0">${label}</label>
    <div class="controls"><input type="text" id="0*logFilter${field}Date*0" class="date log-filter-${field.toLowerCase()}-date" readonly>
      <input type="hidden" id="0*logFilter${field}Date*0*dpa" class="datepickeralt"></div></div></div>`

const userFilter = () => html`<div class="fields"><div class="control-group w4">
  <label class="control-label" id="FilterUserLabel" for="FilterUser">${TILogHistoryFilterByUser}</label>
  <div class="controls"><select id="FilterUser"></select></div></div></div>`

export async function fillTIlogHistoryPageHTML(): Promise<void> {
  const isManager = (getLocalStore('userRoles') ?? []).includes(csUserRoleAccountManager)
  const section = document.getElementById('TIResultHistorySection')
  if (!section) return
  setMarkup(
    section,
    html`<h3>${phrases.TestInstrumentResultHistory}</h3><div>${cleanMarkup(phrases.PTIlogsSearchMsg)}</div>
      ${isManager && userFilter()}
      ${date('Start', TILogHistoryFilterDate, TILogHistoryFilterFromDate)}
      ${date('End', TILogHistoryFilterDate, TILogHistoryFilterToDate)}
      <div class="keep-left"><button type="button" id="fetchResultLogs" class="btn btn-blue">${TestInstrumentlogGetResults}</button>
        ${!isApp() && html`<a href="#" id="fetchResultSaveAsFile" class="btn">${TestInstrumentLogsSave}</a>`}</div>
      <div id="testInstrResultLogTableWrapper" class="sticky-table-header"></div>`,
  )
  if (isManager) await fillUsers()
}

async function fillUsers(): Promise<void> {
  const { result } = await getAjaxP<{ keyValue: string; keyName: string }[]>('GetUserList', {
    companyID: getLocalStore('companyID'),
  })
  const list = document.getElementById('FilterUser')
  if (list)
    setMarkup(
      list,
      html`<option value="NA"></option>${result.map((user) => html`<option value="${user.keyValue}">${user.keyName}</option>`)}`,
    )
}
