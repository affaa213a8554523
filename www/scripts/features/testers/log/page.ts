import { html, type Markup, setMarkup } from '#base'
import { getAjaxP } from '#cloud'
import { csUserRoleAccountManager } from '#config'
import { isApp } from '#platform'
import { openPageByCode } from '#screens'
import { cleanMarkup } from '#shell'
import { getLocalStore, traced } from '#store'
import {
  phrases,
  TestInstrumentLogsSave,
  TestInstrumentlogGetResults,
  TILogHistoryFilterByUser,
  TILogHistoryFilterDate,
  TILogHistoryFilterFromDate,
  TILogHistoryFilterToDate,
} from '#texts'

/** The log of tester results lies with the service, so its page opens only with a connection. */
export const checkGoToLogHistoryPage = (): Promise<void> => openPageByCode('TIRH')

const filter = (heading: string, box: Markup): Markup =>
  html`<div>${heading && html`<h4>${heading}</h4>`}<div class="fields"><div class="control-group">${box}</div></div></div>`

const dateFilter = (field: string, heading: string): Markup =>
  filter(
    heading,
    html`<label class="control-label" id="LogFilter${field}DateLabel" for="0*logFilter${field}Date*0">${TILogHistoryFilterDate}</label>
      <div class="controls"><input type="text" id="0*logFilter${field}Date*0" class="date log-filter-${field.toLowerCase()}-date" readonly>
        <input type="hidden" id="0*logFilter${field}Date*0*dpa" class="datepickeralt"></div>`,
  )

const userFilter = (): Markup =>
  filter(
    '',
    html`<label class="control-label" id="FilterUserLabel" for="FilterUser">${TILogHistoryFilterByUser}</label>
      <div class="controls"><select id="FilterUser"></select></div>`,
  )

export function fillTIlogHistoryPageHTML(): void {
  const isManager = (getLocalStore('userRoles') ?? []).includes(csUserRoleAccountManager)
  const section = document.getElementById('TIResultHistorySection')
  if (!section) return
  setMarkup(
    section,
    html`<div>${cleanMarkup(phrases.PTIlogsSearchMsg)}</div>
      <div class="log-filters">${isManager && userFilter()}
        ${dateFilter('Start', TILogHistoryFilterFromDate)}
        ${dateFilter('End', TILogHistoryFilterToDate)}</div>
      <div class="form-buttons"><button type="button" id="fetchResultLogs" class="btn btn-blue">${TestInstrumentlogGetResults}</button>
        ${!isApp() && html`<a href="#" id="fetchResultSaveAsFile" class="btn">${TestInstrumentLogsSave}</a>`}</div>
      <div id="testInstrResultLogTableWrapper" class="sticky-table-header"></div>`,
  )
  // The dates can be chosen meanwhile.
  if (isManager) void fillUsers().catch(traced('fillTIlogHistoryPageHTML'))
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
