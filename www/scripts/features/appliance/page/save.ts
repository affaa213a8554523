/** Every change on the test page is stored at once; the page then shows what the stores hold. */
import { performQuietly } from '#forms'
import { newTIModalClick } from '#instruments'
import { editMasterTestInstrumentLocal } from '#records'
import { displayAlertMessage } from '#shell'
import { logError, NotSaved, setStore, traced } from '#store'
import { phrases } from '#texts'
import { changeResults, readTest, resultsOf } from '../results/document.ts'
import { choose, enter, enterCutOff, passAll } from '../results/entries.ts'
import type { Outcome } from '../results/judge.ts'
import type { Results } from '../results/rows.ts'
import { hasFindings, type Plan } from '../results/status.ts'
import { keptInsteadOf, makeOpen } from './appliances.ts'
import { boundControls, type Control, fieldOf } from './controls.ts'
import { detailRules } from './details.ts'
import { createPATTestSectionsPage } from './draw.ts'
import { markSharedNumber, outdateFill, refill } from './fill.ts'
import { numberEntered } from './number.ts'
import { isTestPage, openNow } from './open.ts'
import { allTyped, endTyping, forgetTyped, isTyping, isUnsaved, markSaved, type Typed, typedIn } from './typed.ts'

let last: Promise<unknown> = Promise.resolve()

/** One after the other, and without the busy state: the user's thumb is on its way to the next field. */
function save(work: () => Promise<unknown>): Promise<unknown> {
  outdateFill()
  const done: Promise<unknown> = last
    .then(() => performQuietly('savePATDataField', work))
    .then(() => (last === done ? refill().catch(traced('refill')) : undefined))
  last = done
  return done
}

/** The open test has given way to a colleague's. Whoever has begun to type goes on with his own. */
async function showKept(): Promise<void> {
  const { testID, assetID } = openNow()
  const kept = await keptInsteadOf(testID)
  if (!kept || !isTestPage() || openNow().testID !== testID || boundControls().some(isUnsaved)) return
  leaveField()
  await makeOpen({ assetID, assetNo: null }, kept)
  await createPATTestSectionsPage()
}

/** A colleague's change has arrived. What the user has just entered is stored before the page shows it. */
export const refillTestPage = (): Promise<void> => last.then(showKept).then(refill).then(markSharedNumber)

async function changeOrFail(...change: Parameters<typeof changeResults>): Promise<void> {
  if (!(await changeResults(...change))) throw new Error(`The device has no test ${change[0]}`)
}

async function store(typed: Typed): Promise<void> {
  const { field, text, testID } = typed
  await (detailRules[field]?.(typed) ?? changeOrFail(testID, (results, plan) => enter(results, plan, field, text)))
  forgetTyped(typed)
}

/** For a choice that the user has made outside its list. */
export function saveChoice(field: string, text: string): Promise<unknown> {
  const open = openNow()
  return save(() => store({ ...open, field, text }))
}

let connectedTester = ''

/** The open test was measured with the connected tester. */
export const nameConnectedTester = async (): Promise<unknown> =>
  connectedTester && saveChoice('testerInstrument', connectedTester)

/** The connected tester measures the open appliance, unless another one has done so, and those that follow. */
export async function selectConnectedPATTester(testInstrumentID: string): Promise<void> {
  connectedTester = testInstrumentID
  void setStore('PAT_local_testInstrument', testInstrumentID)
  const test = await readTest(openNow().testID)
  const isMeasured = test?.instrumentID && hasFindings(resultsOf(test) ?? {})
  if (test && !isMeasured) await nameConnectedTester()
}

async function addTester(): Promise<unknown> {
  const testInstrumentID = await newTIModalClick()
  if (!testInstrumentID) return refill()
  await save(() => editMasterTestInstrumentLocal(testInstrumentID, { tipat: true }))
  await saveChoice('testerInstrument', testInstrumentID)
}

/** A text that ends as it began raises no change, but its letters were kept. */
export const onLeft = (control: Control): unknown => isTyping(control) && savePATDataField(control)

export function savePATDataField(control: Control): Promise<unknown> {
  endTyping(control)
  const typed = typedIn(control)
  if (control.querySelector('.jsAddTI:checked')) return addTester()
  return save(async () => {
    await store(typed)
    if (control.value === typed.text) markSaved(control)
  })
}

function Alert_CantUpdateStatusLimitDoesNotAllow(): void {
  displayAlertMessage({ sTitleSpn: phrases.CannotUpdStatus, sMessage: phrases.CannotUpdStatusAdjLimitResult })
}

function decide(change: (results: Results, plan: Plan) => boolean): Promise<unknown> {
  const { testID } = openNow()
  return save(async () => {
    let isAllowed = true
    await changeOrFail(testID, (results, plan) => {
      isAllowed = change(results, plan)
    })
    if (!isAllowed) Alert_CantUpdateStatusLimitDoesNotAllow()
  })
}

/** A phone leaves the cursor in a field when a button is tapped: what was typed there comes first. */
function leaveField(): void {
  const field = document.activeElement
  if (field instanceof HTMLElement && field.matches('input[type=text], textarea')) field.blur()
}

export function clickPATinspectionRadio({ name, value }: HTMLInputElement): Promise<unknown> {
  leaveField()
  return decide((results, plan) => choose(results, plan, name, value as Outcome))
}

export function PATpassAllInspectionSection(button: Element): Promise<unknown> {
  leaveField()
  const radios = button.closest('section')?.querySelectorAll<HTMLInputElement>('.yes_radio') ?? []
  const keys = [...radios].map(({ name }) => name)
  return decide((results, plan) => passAll(results, plan, keys))
}

/** Settles when all that the user has entered is stored. False while the page shows what the device did not keep. */
export async function allSaved(): Promise<boolean> {
  leaveField()
  await numberEntered()
  await last
  return !boundControls().some((control) => isUnsaved(control) && fieldOf(control) !== 'assetNo')
}

async function recover(typed: Typed): Promise<void> {
  const { field, text, testID } = typed
  if (detailRules[field]) return store(typed)
  let isStored = true
  await changeOrFail(testID, (results, plan) => {
    isStored = enterCutOff(results, plan, field, text)
  })
  if (isStored) forgetTyped(typed)
}

/** What was being typed when the last page went. It is tried once: its test may be gone with its job. */
export function recoverTyped(): void {
  for (const typed of allTyped())
    last = last
      .then(() => recover(typed))
      .catch((error) => {
        logError('recoverTyped', `${typed.field} | Error: ${error}`)
        if (!(error instanceof NotSaved)) forgetTyped(typed)
      })
}
