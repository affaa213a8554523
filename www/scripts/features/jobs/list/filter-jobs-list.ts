import { html, type Markup, raw, setMarkup } from '#base'
import { appCall, request } from '#cloud'
import { page, tableIdent } from '#config'
import { isApp } from '#platform'
import { setStatus } from '#shell'
import { getLocalStore } from '#store'
import { askedForJobs, CreateTableListDataFromBlockData } from '#tables'
import { csOfflineJobMsg, csOfflineJobMsgCordova, csOpenSavedJobMenu, usefulPhrases } from '#texts'

const draw = (iBlock: number): Promise<void> =>
  CreateTableListDataFromBlockData({
    iID: getLocalStore('inspectionID'),
    iBlock,
    tableName: 'inspection',
    tableType: 'inspection',
    tableClass: ' table-striped sortable table-condensed full-width-table',
    iDetailBlock: null,
  })

/** What a user without a connection can open. A browser keeps no job files: he has them himself. */
const offlineNotice = (): Markup =>
  isApp()
    ? raw(csOfflineJobMsgCordova)
    : html`${raw(csOfflineJobMsg)} <a href="#" class="open-job-file">${csOpenSavedJobMenu}</a>`

function showNotice(online: boolean): void {
  const notice = document.getElementById('pageMessageText')
  if (notice) setMarkup(notice, online ? html`` : offlineNotice())
}

/** Whether the company shares its jobs by groups; without an answer the list has no column for them. */
async function hasGroups(): Promise<boolean> {
  const params = { tableID: tableIdent.ciInspectionTable }
  const call = { kind: appCall, method: 'CheckGroupingUsedForTable', params, quiet: true }
  return (await request(call)).answer?.result === true
}

/** The jobs stand at once; what the service says about them follows. */
async function follow(iBlock: number): Promise<void> {
  const asked = askedForJobs()
  const online = await asked.answer
  // Where the list was drawn anew meanwhile, that drawing has its own answer.
  if (getLocalStore('currentBlock') !== iBlock || asked !== askedForJobs()) return
  showNotice(online)
  if (online !== asked.drawnOnline) return filterJobsList(iBlock)
  const grouped = online && (await hasGroups())
  if (page.bAddGroupingColumn === grouped) return
  page.bAddGroupingColumn = grouped
  if (getLocalStore('currentBlock') === iBlock) await draw(iBlock)
}

/** Time in ms after which the user reads what he waits for. Before that it would only hide other news. */
const patience = 500

/** Builds a list of jobs. Settles when it stands. */
export async function filterJobsList(iBlock: number | null): Promise<void> {
  if (iBlock === null) return
  const notice = setTimeout(setStatus, patience, usefulPhrases.csReadingData, 1000)
  await draw(iBlock)
  clearTimeout(notice)
  void follow(iBlock)
}
