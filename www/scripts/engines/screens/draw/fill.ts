import { blockID, page, tableLookup } from '#config'
import { type BlockEntry, findBlock } from '#content'
import { ifJoined, setPageLoaded, shellAsks } from '#shell'
import { getLocalStore, getStoreP, logError, type StoreName, setStore, trace } from '#store'
import { asks } from '../asks.ts'
import { jobListStatus, observationKind, tableParams } from './table-sources.ts'

/**
 * Puts the stored values into a form that stands on the page. Settles when they are there. Values of a record that is
 * no longer the selected one are dropped: they would show, and save, as those of another.
 */
export async function fillBlockData(iBlock: number, bRefreshDDLs = false, bRefreshRFCinputs = false): Promise<void> {
  const key = findBlock(iBlock)?.sID
  try {
    if (key === 'rcdid') await ifJoined(asks.selectOwnRcd)
    const record = key && getLocalStore(key)
    if (iBlock !== blockID.iPATTest && asks.returnBlockControlDataListLocal.answered)
      await asks.returnBlockControlDataListLocal(iBlock, (values) =>
        key && getLocalStore(key) !== record ? undefined : asks.onDataReturned(values, bRefreshDDLs, bRefreshRFCinputs),
      )
  } catch (error) {
    logError('fillBlockData', `Block: ${iBlock} | Error: ${error}`)
  }
  setPageLoaded()
}

/** Draws a table into its block. Settles when it stands there and the block's hooks have run. */
export async function fillTableData(iBlock: number): Promise<void> {
  const status = jobListStatus[iBlock]
  const params = tableParams(iBlock)
  try {
    if (status) {
      setStore('currentJobType', status)
      if (shellAsks.filterJobsList.answered) await shellAsks.filterJobsList(iBlock)
    } else if (params && asks.CreateTableListDataFromBlockData.answered) {
      if (iBlock === blockID.iObservationTable) setStore('obsTable', observationKind()[0])
      const drawn = asks.CreateTableListDataFromBlockData(params)
      if (iBlock === blockID.iObservationTable && asks.checkForObservationWarningMessage.answered)
        asks.checkForObservationWarningMessage()
      await drawn
    }
  } catch (error) {
    logError('fillTableData', `Block: ${iBlock} | params: ${JSON.stringify(params)} | Error: ${error}`)
  }
  setPageLoaded()
}

/** Tables that the page's functions will need: nobody waits for them. */
async function loadInBackground(stores: readonly StoreName[]): Promise<void> {
  page.downloadTotalCheck = stores.length
  page.downloadCountCheck = stores.length
  try {
    await Promise.all(stores.map((sStore) => getStoreP(sStore, 'check')))
  } catch (reason) {
    logError('fillPageHtml checkStoreDownloadedP', `Error downloading ${reason} data`, reason)
    return
  }
  trace('fillPageHtml', `Stores at hand: ${stores.join(', ')}`)
}

/** Has the tables on the device before the list is drawn from them. */
export async function loadTables({ requiredTables = [], downloadStoreCheck = [] }: BlockEntry): Promise<void> {
  void loadInBackground(downloadStoreCheck)
  const stores = tableLookup
    .filter(({ iTable }) => iTable !== undefined && requiredTables.includes(iTable))
    .map(({ sStore }) => sStore)
  page.downloadTotal = stores.length
  page.downloadCount = stores.length
  page.downloadStoreList = [...stores]
  page.errorStoreList = []
  // Their records are read once, by who draws the list.
  await Promise.all(stores.map((sStore) => getStoreP(sStore, 'check')))
}
