import { page } from '#config'
import { hasLostJob, leaveDatabase } from '#store'
import { errAlert, fill, phrases } from '#texts'
import { filesUnderWay } from './files-under-way.ts'
import { told } from './told.ts'

/** The text that the user was typing when he left the page. */
function typedLast(): string {
  const control = page.saveCntFocus
  return control?.matches('textarea, input:not([type=checkbox], [type=radio], [type=file])')
    ? (control as HTMLInputElement).value
    : ''
}

let isLeaving = false

export async function leaveJob(): Promise<void> {
  if (isLeaving) return
  isLeaving = true
  const typed = typedLast()
  const more = typed && ` ${fill(phrases.CheckTypedLast, typed)}`
  await told(errAlert.csAlertTitleWarning, phrases.JobNoLongerOpen + more)
  filesUnderWay.clear()
  location.reload()
}

function look(event: Event): void {
  if (hasLostJob()) void leaveJob()
  // The browser shows the page as it was left: between two documents, under the busy mask, with the tables of that time.
  else if (event instanceof PageTransitionEvent && event.persisted) location.reload()
}

/** Other pages of the browser work on the same device, newer ones of this tab too: the browser keeps a page that was left. */
export function followOtherPages(): void {
  for (const type of ['storage', 'focus', 'pageshow', 'visibilitychange']) addEventListener(type, look)
  addEventListener('pagehide', ({ persisted }) => {
    if (persisted) leaveDatabase()
  })
}
