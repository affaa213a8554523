/** Small commands of a job's pages. */
import { checkMapScheduleItems } from '#observations'
import { isApp } from '#platform'
import {
  ask,
  clearDataAndLogout,
  filesAreSettled,
  openAnnounced,
  readingsAreSettled,
  restIsSent,
  setPageLoaded,
  setPageLoading,
  told,
} from '#shell'
import { getLocalStore, setStore } from '#store'
import { toggleShowHideSI } from '#tables'
import { alertTitleCloseJobOfflineLogout, fill, phrases } from '#texts'
import { sendOpenJob } from './open/send-open-job.ts'
import { saveOpenJob } from './save/confirm-save-text-file-web.ts'

/** Schedule and observations follow the edition that the job complies with. */
export async function onChangeRegCompliedWith(identifier: string): Promise<void> {
  const edition = document.querySelector<HTMLSelectElement>(`select.${identifier}, .${identifier}:checked`)?.value
  if (edition === undefined) return
  await checkMapScheduleItems(getLocalStore('regCompliedWith'), edition)
  await setStore('regCompliedWith', edition)
}

/**
 * For a device that does not work as it should. Readings lie there that nobody else has: without a way to the service
 * all of them stay.
 */
export async function clearLocalData(): Promise<void> {
  if (!(await ask(phrases.ClearLocalData, phrases.ClearLocalDataQuestion))) return
  await openAnnounced()
  if (!(await filesAreSettled()) || !(await readingsAreSettled())) return setPageLoaded()
  setPageLoading()
  if ((await sendOpenJob('Clear local data')) && (await restIsSent())) return clearDataAndLogout()
  const { ClearLocalDataNotSent: text, ClearLocalDataOfferFile: offer } = phrases
  // The app keeps the open job as a file anyway.
  if (isApp() || !getLocalStore('inspectionID')) await told(alertTitleCloseJobOfflineLogout, text)
  else if (await ask(alertTitleCloseJobOfflineLogout, text + offer)) await saveOpenJob()
}

/** Folds or unfolds every long text of the schedule. */
export function foldItems(button: HTMLElement): void {
  const fold = button.dataset.switch === 'on'
  for (const { id, style } of document.querySelectorAll<HTMLElement>('p[id^="showHide"]'))
    if ((style.display === 'none') !== fold) toggleShowHideSI(id.replace('showHide', 'showMore'))
  button.dataset.switch = fold ? 'off' : 'on'
  button.textContent = fold ? phrases.ShowAll : phrases.CollapseAll
}

/**
 * Gives every item without an outcome the first one of its list, as if the user had chosen it. He is asked before: a
 * slip of the thumb must not pass what nobody has looked at.
 */
export async function fillOutcomes(): Promise<void> {
  // An observation without a code is no item without an outcome: its text would go.
  const lists = [...document.querySelectorAll<HTMLSelectElement>('select.si-outcome-select[id$="*SI"]')].filter(
    ({ value, options }) => value === '0' && options[1],
  )
  const [first] = lists
  const question = fill(phrases.FillAllQuestion, lists.length, first?.options[1]?.text ?? '')
  if (!first || !(await ask(phrases.FillAll, question))) return
  for (const list of lists) {
    list.selectedIndex = 1
    list.dispatchEvent(new Event('change', { bubbles: true }))
  }
}
