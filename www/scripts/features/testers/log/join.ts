import { on } from '#base'
import { blockID } from '#config'
import { joinFeature } from '#content'
import { setPageLoaded, shellAsks } from '#shell'
import { traced } from '#store'
import { onDemand } from '../on-demand.ts'

const loadLog = onDemand(async () => {
  const log = await import('./index.ts')
  log.joinLogPage()
  return log
})

/** What is still on the device goes first; the page does not wait for it. */
async function fillPage(): Promise<void> {
  const log = await loadLog()
  void log.checkSaveBTResultsLog().catch(traced('checkSaveBTResultsLog'))
  log.fillTIlogHistoryPageHTML()
  setPageLoaded()
}

/** Every page can send the log or empty the device, also those that know no testers. */
export function keepResultLog(): void {
  shellAsks.checkSaveBTResultsLog.answer(() =>
    loadLog()
      .then((log) => log.checkSaveBTResultsLog())
      .catch(traced('checkSaveBTResultsLog')),
  )
  shellAsks.settleWaitingReadings.answer(async (job) => (await loadLog()).settleWaitingReadings(job))
}

export function joinResultLog(): void {
  joinFeature('testers', { [blockID.iTestInstrumentLogHistory]: { fBlockFillFunction: fillPage } })
  on('click', '.goto-test-instrument-log-history', (event) => {
    event.preventDefault()
    void loadLog().then((log) => log.checkGoToLogHistoryPage())
  })
}
