/*
 * Reacts when the browser loses or regains its connection: the help beacon, the content from other
 * services and the jobs page follow. Going offline takes effect at once, while the jobs page is
 * redrawn online only after the session has been checked.
 */
import { htmlPage } from '../../config/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { articlesNotAvailable, videoNotAvailable } from '../../texts/index.ts'
import { asks } from '../asks.ts'
import { destroyHelpBeacon, initHelpBeacon } from '../help/helpDesk.ts'
import { checkSession } from './check-session.ts'
import { ifJoined } from './if-joined.ts'
import { renewOrLeave } from './log-in-again.ts'

/** Pages whose content comes from other services: what hides without a connection, and what the page says then. */
const outside: Record<string, { content: string; message: string; text: () => string }> = {
  help: { content: '.howto-video-section', message: '.howto-msg-section', text: () => videoNotAvailable },
  faqs: {
    content: '#topicsAndArticlesSection',
    message: '#topicsAndArticlesMsgSection',
    text: () => articlesNotAvailable,
  },
}

function showOutsideContent(online: boolean): void {
  const row = outside[getLocalStore('sPage') ?? '']
  // Other pages have no row and stay as they are.
  if (!row) return
  for (const part of document.querySelectorAll(row.content)) part.classList.toggle('hide', !online)
  for (const line of document.querySelectorAll(row.message)) line.textContent = online ? '' : row.text()
}

const redrawJobs = (): unknown => getLocalStore('sPage') === htmlPage.csJobs && ifJoined(asks.RefreshPage)

export function offlineConnectionFunction(): void {
  destroyHelpBeacon()
  redrawJobs()
  showOutsideContent(false)
}

export async function onlineConnectionFunction(): Promise<void> {
  initHelpBeacon()
  showOutsideContent(true)
  const session = await checkSession('onlineConnectionFunction', 'addChecksForOnlineOfflineEventListener')
  // Only a refused session is renewed; if that does not succeed, or the service is still out of
  // reach, the jobs page is not redrawn.
  if (session === 'offline' || (session === 'refused' && !(await renewOrLeave('401')))) return
  redrawJobs()
}

/**
 * Calling this twice does no harm, since the browser keeps the same listener once.
 */
export function addChecksForOnlineOfflineEventListener(): void {
  window.addEventListener('offline', offlineConnectionFunction)
  window.addEventListener('online', onlineConnectionFunction)
}

/**
 * Removal works only with the very functions that were added, so neither may be wrapped in a new
 * one.
 */
export function removeChecksForOnlineOfflineEventListener(): void {
  window.removeEventListener('offline', offlineConnectionFunction)
  window.removeEventListener('online', onlineConnectionFunction)
}
