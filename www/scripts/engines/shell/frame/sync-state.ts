import { twoDigits } from '#base'
import { fill, phrases } from '#texts'

/** What the device holds that the service has not confirmed. */
export interface UnsentWork {
  /** Records that are to be sent, of the open job and of the company, and files that are under way. */
  changes: number
  /** Of these, what a file of the open job does not hold. */
  besideJob: number
  /** Jobs of which the service lacks something, the open one included. */
  jobs: number[]
  /** Of these, jobs whose work lies in their files alone: they are sent when they are opened again. */
  jobsLeft: number[]
}

/** Whether the service has the device's changes. */
export interface SyncNews {
  /** "failed": the service answered, yet not everything was sent. */
  phase: 'idle' | 'sending' | 'offline' | 'failed'
  /** Records that are still to be sent. */
  changes: number
  /** Other jobs than the open one whose work the service lacks. */
  jobsLeft: number
  /** When everything was last sent, in ms; nothing before the first time. */
  sentAt: number | null
}

/** As the dates, it has no words of a language that the browser may have beside the app's. */
const time = (at: number): string => {
  const sent = new Date(at)
  return `${twoDigits(sent.getHours())}:${twoDigits(sent.getMinutes())}`
}
const pending = (changes: number): string =>
  changes === 1 ? phrases.SyncPendingOne : fill(phrases.SyncPending, changes)

/** Text and class of the line; the signs belong to the classes of the style sheet. */
function lineOf({ phase, changes, jobsLeft, sentAt }: SyncNews): [text: string, style: string] {
  if (phase === 'offline')
    return [[phrases.SyncOffline, changes > 0 && pending(changes)].filter(Boolean).join(', '), 'offline']
  if (changes > 0 && phase === 'failed') return [phrases.SyncFailed, 'failed']
  if (changes > 0) return [phase === 'sending' ? phrases.SyncSending : pending(changes), 'pending']
  if (jobsLeft > 0) return [jobsLeft === 1 ? phrases.SyncJobLeft : fill(phrases.SyncJobsLeft, jobsLeft), 'failed']
  return sentAt === null ? ['', 'hide'] : [fill(phrases.SyncSent, time(sentAt)), '']
}

let told = 'hide'

/** Shows in the status line, and under the job's name on small screens, where the device stands with the service. */
export function showSyncState(news: SyncNews): void {
  const [text, style] = lineOf(news)
  for (const line of document.querySelectorAll('.sync-state')) {
    // Spoken are saved, sent, offline and failed, not every further change and every minute.
    line.ariaLive = style === told ? 'off' : 'polite'
    line.className = `sync-state ${style}`
    line.textContent = text
  }
  told = style
}
