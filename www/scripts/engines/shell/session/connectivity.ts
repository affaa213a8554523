import { cloudAsks } from '#cloud'
import { htmlPage, synchTypeName } from '#config'
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'
import { refreshBlock } from '../frame/redraws.ts'
import { offerArticles } from '../help/articles.ts'
import { destroyHelpBeacon, initHelpBeacon } from '../help/help-desk.ts'
import { offerVideos } from '../help/videos.ts'
import { checkSession } from './check-session.ts'
import { ifJoined } from './if-joined.ts'

/** Videos and articles come from other services. */
function offerOutsideContent(online: boolean): void {
  offerVideos(online)
  offerArticles(online)
}

/** The list alone: whoever types a search beside it goes on. */
const redrawJobs = (): unknown => getLocalStore('sPage') === htmlPage.csJobs && refreshBlock()

export function offlineConnectionFunction(): void {
  destroyHelpBeacon()
  redrawJobs()
  offerOutsideContent(false)
}

export async function onlineConnectionFunction(): Promise<void> {
  initHelpBeacon()
  offerOutsideContent(true)
  if ((await checkSession('onlineConnectionFunction', 'addChecksForOnlineOfflineEventListener')) === 'offline') return
  if (getLocalStore('bLogin')) return void (await cloudAsks.PageLoad())
  redrawJobs()
  // A signal may be short: nothing waits for the next minute.
  await ifJoined(asks.synchinspection, synchTypeName.csMinuteSynchCall, 'Back online')
}

export function addChecksForOnlineOfflineEventListener(): void {
  window.addEventListener('offline', offlineConnectionFunction)
  window.addEventListener('online', onlineConnectionFunction)
}

export function removeChecksForOnlineOfflineEventListener(): void {
  window.removeEventListener('offline', offlineConnectionFunction)
  window.removeEventListener('online', onlineConnectionFunction)
}
