import { tableLookup } from '#config'
import { getLocalStore, getStoreP, logError, setStore, storeAsks, trace } from '#store'
import { csOKButton, errAlert, fill, phrases } from '#texts'
import type { GroupAnswer } from '../groups.ts'
import { askService } from '../service.ts'
import { setSyncState } from '../state.ts'
import { openDownloadDialog, settleDownloadDialog } from './progress-dialog.ts'

/** The user's groups and the tables that the company shares by group: what the hourly check compares with. */
export async function downloadGroupingSettings(): Promise<void> {
  try {
    const { userGroups, companyTablesGrouped } = await askService<GroupAnswer>('ReturnGroupsForUser', {})
    void setStore('userGroupList', userGroups)
    void setStore('companyTablesGrouped', companyTablesGrouped)
  } catch (error) {
    trace('downloadGroupingSettings', String(error))
  }
}

function tellFailure(reason: unknown): void {
  logError('downloadUserP', `${phrases.DownloadFailedFor}${reason}`)
  storeAsks.displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(errAlert.csAlertSpecifyError, `${phrases.Downloading_2} ${reason}`, errAlert.csAlertLogOutIn),
    sButton: csOKButton,
  })
}

/**
 * Downloads every company table that the device lacks, behind a progress dialog. Rejects after telling the user when
 * a table did not come; the next check fetches it.
 */
export async function downloadUserP(): Promise<void> {
  const tables = tableLookup.filter(({ sTableType }) => sTableType === 'company')
  const unsaved = getLocalStore('lsDataNotSaved')
  await openDownloadDialog(tables.length)
  void downloadGroupingSettings()
  let results: unknown[]
  try {
    results = await Promise.all(tables.map(({ sStore }) => getStoreP(sStore, 'data')))
  } catch (reason) {
    tellFailure(reason)
    throw reason
  }
  const count = results.reduce<number>((sum, rows) => sum + (Array.isArray(rows) ? rows.length : 0), 0)
  settleDownloadDialog(count)
  // Building records marked them as unsaved; what was downloaded is no edit.
  if (!unsaved) void setStore('lsDataNotSaved', false)
  setSyncState({ sentAt: Date.now() })
  trace('downloadUserP', `${phrases.AllUserTablesDownloadedTo}${count} records`)
}
