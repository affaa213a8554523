/** The list of received results, from which the user takes one for the open test. */
import { html, type Markup } from '#base'
import { modalIDs } from '#config'
import { ask, button, closeEmptyModal, openDialog, radios, refreshBlock } from '#shell'
import { getLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import { testOnPage } from '../page/live.ts'
import type { InstrumentResult } from '../result/result.ts'
import { readReceived, writeReceived } from './list.ts'
import { agreeToReplace, giveToTest } from './use.ts'

/**
 * Always text, because the value of a radio button is text and is compared with this.
 */
const refOf = ({ Ref }: InstrumentResult): string => String(Ref)

/**
 * Ignores case. Results with equal refs keep their order in the list, as the sort is stable.
 */
function byRef(one: InstrumentResult, other: InstrumentResult): number {
  const [a, b] = [refOf(one).toLowerCase(), refOf(other).toLowerCase()]
  return a < b ? -1 : a > b ? 1 : 0
}

/**
 * The selected result is checked and highlighted; the other newly marked ones are only
 * highlighted. A tick shows that a result has already been given to a test.
 */
function choices(results: readonly InstrumentResult[]): Markup {
  const selected = getLocalStore('NEW_TEST_INSTRUMENT_JOB')
  const fresh = getLocalStore('NEW_TEST_INSTRUMENT_JOBS') ?? []
  return radios(
    'radSTL',
    '',
    results.toSorted(byRef).map((result) => ({
      value: refOf(result),
      label: html`${Boolean(result.AssociatedTestID) && html`<b>✓</b> `}${String(result.Name)}`,
      input: 'radioSavedTestList',
      checked: refOf(result) === selected,
      class: refOf(result) === selected || fresh.includes(refOf(result)) ? 'testListNewJob' : '',
    })),
  )
}

export async function StoredDataModal(): Promise<void> {
  const results = readReceived()
  const legend = html`<p>${phrases.HVTestAvailable} : <b>${results.length}</b>,\u00a0\u00a0 (<b>✓</b> = ${phrases.TIDeviceTestAlreadyAdded})</p>`
  const buttons = html`${
    // A transfer may end when another page is open.
    testOnPage() !== '' && button(phrases.HVImportTestResults, { class: 'importTestResults', main: true })
  }${button(phrases.HVDeleteTestResults, { class: 'deleteTestResults' })}${button(phrases.deleteall, { class: 'deleteALLTestResults' })}`
  // The order matters: the dialog takes the first item as its content and the second as its
  // buttons. An empty list offers neither import nor deletion.
  await openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [html`${legend}${choices(results)}`, results.length > 0 && buttons],
  })
  // Whoever closes the list has not agreed that a later result replaces that of the test.
  document.addEventListener('dialoghidden', () => agreeToReplace(null), { once: true })
}

/**
 * Looks in the list as it is now, not as it was drawn. With nothing checked `ref` is undefined,
 * which matches no result.
 */
const chosen = (): InstrumentResult | undefined => {
  const ref = document.querySelector<HTMLInputElement>('[name=radSTL]:checked')?.value
  return readReceived().find((result) => refOf(result) === ref)
}

/** Puts the chosen result on the open test. */
export async function importTestResults(): Promise<void> {
  // Both are read before the first wait, so the result goes to the test that was open at the
  // click.
  const [result, testID] = [chosen(), testOnPage()]
  if (!result || !testID || !(await giveToTest(testID, result))) return
  await closeEmptyModal()
  refreshBlock()
}

/**
 * Clears the marks, writes, then draws the list again. A refused write may be swallowed here:
 * `writeReceived` has told the user, and `readReceived` already answers with the shortened list.
 */
async function keepOnly(results: InstrumentResult[]): Promise<void> {
  void setStore('NEW_TEST_INSTRUMENT_JOBS', [])
  await writeReceived(results).catch(() => {})
  await StoredDataModal()
}

export async function deleteTestResults(): Promise<void> {
  const result = chosen()
  if (!result || !(await ask(phrases.HVInstrumentData, phrases.HVDeleteTestfromDeviceQ))) return
  // Read after the question, so that results which arrived meanwhile are kept. Just one entry
  // goes, even if others share its ref: of A, B, B with B chosen, A and B remain.
  const held = readReceived()
  const at = held.findIndex((one) => refOf(one) === refOf(result))
  await keepOnly(held.toSpliced(at, 1))
}

/** All that the user has seen: a tester may send more while he is asked. */
export async function deleteALLTestResults(): Promise<void> {
  const seen = new Set(readReceived().map(refOf))
  if (!(await ask(phrases.HVInstrumentData, phrases.HVDeleteAllTestsQ))) return
  // If A and B were there before the question and C came during it, only C stays.
  await keepOnly(readReceived().filter((result) => !seen.has(refOf(result))))
}
