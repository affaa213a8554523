/** How a received result comes onto a test. */
import { breathe, decodeHTML, html, type Markup, queue, stored } from '#base'
import { tableIdent } from '#config'
import { perform } from '#forms'
import type { Test } from '#records'
import { ask } from '#shell'
import { getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { syncAsks } from '#sync'
import { phrases } from '#texts'
import { expectNewResult } from '../page/draw.ts'
import { putResult } from '../page/keep.ts'
import { isOnPage, leaveTestScreen } from '../page/live.ts'
import { type InstrumentResult, readResult } from '../result/result.ts'
import { type Arrival, readReceived, receive, writeReceived } from './list.ts'

/** The test whose result the user has agreed to replace: once. */
let replaceable: string | null = null

export function agreeToReplace(testID: string | null): void {
  replaceable = testID
}

/** Nothing when it was none, or when another job is open by now. */
const readTest = async (testID: string): Promise<Test | undefined> =>
  testID ? getIDBStoreFromPrimaryKeyP('test', testID).catch(() => undefined) : undefined

/** The user may be on another page than that of the test. Those of several motors are often called alike. */
async function aboutTest({ assetID, testName }: Test, question: string): Promise<Markup> {
  const asset = assetID ? await getIDBStoreFromPrimaryKeyP('asset', assetID).catch(() => undefined) : undefined
  return html`<b>${asset?.assetName && html`${stored(asset.assetName)} – `}${stored(testName)}</b><br>${question}`
}

/**
 * An instrument that stays linked may be started again while a test with a result is open, and a transfer may end there
 * that was begun on another test.
 */
async function mayReplace(testID: string): Promise<boolean> {
  const test = await readTest(testID)
  if (!test || replaceable === testID) return test !== undefined
  const isEmpty = !readResult(decodeHTML(test.resultsJSON))
  return isEmpty || ask(phrases.HVInstrumentData, await aboutTest(test, phrases.HVOverwritedataQ))
}

/**
 * Notes in the list, too, which test has the result. False when the user keeps the former one, or when the device did not
 * keep the new one, which he was told.
 */
export async function giveToTest(testID: string, result: InstrumentResult): Promise<boolean> {
  if (!(await mayReplace(testID))) return false
  const used = { ...result, AssociatedTestID: testID }
  replaceable = null
  if (!(await perform('giveToTest', () => putResult(testID, used)))) return false
  void setStore('finalResult', 'Y')
  if (isOnPage(testID)) expectNewResult()
  // The list of tests shows the verdict, which goes with the former result.
  else if (syncAsks.tableChanged.answered) syncAsks.tableChanged(tableIdent.ciTestTable)
  // A long list takes a while to write.
  await breathe()
  const held = readReceived().map((one) => {
    if (one.Ref === used.Ref) return used
    return one.AssociatedTestID === testID ? { ...one, AssociatedTestID: null } : one
  })
  // The test has its result; of a full device the user has been told.
  await writeReceived(held).catch(() => {})
  return true
}

/** One question at a time: the next measurement may end before the user has answered. */
const inTurn = queue()

/** A repeated transfer has brought the rest of a result of which the test has only a part. */
export const offerToTest = (testID: string, result: InstrumentResult): Promise<void> =>
  inTurn(async () => {
    const question = html`<b>${String(result.Name)}</b><br>${phrases.TesterResultWhole}`
    if (!(await ask(phrases.HVInstrumentData, question, { isAlone: true }))) return
    agreeToReplace(testID)
    if (await giveToTest(testID, result)) leaveTestScreen(testID)
  })

async function takeBack({ Ref }: InstrumentResult): Promise<void> {
  const held = readReceived()
  const at = held.findIndex((one) => one.Ref === Ref)
  if (at >= 0) await writeReceived(held.toSpliced(at, 1)).catch(() => {})
}

/**
 * At the end of a running measurement the user decides whether its result stays in the list: a reload does not wait for
 * his answer. With a Yes it comes onto the test that it was begun on, wherever he is by then; some testers give a test
 * its result whatever the answer.
 */
export const offerStream = (
  testID: string,
  result: InstrumentResult,
  { isForTest = false, ...arrival }: Arrival & { isForTest?: boolean },
): Promise<void> =>
  inTurn(async () => {
    // On a full device the result can still be put on its test.
    await receive([result], arrival).catch(() => {})
    const test = await readTest(testID)
    const question = test
      ? await aboutTest(test, phrases.HVStreamComplete)
      : html`<b>${String(result.Name)}</b><br>${phrases.HVStreamComplete}`
    // A message of the link may close the question: only a No gives the result up.
    const isKept = await ask(phrases.HVInstrumentData, question, { isAlone: true, unanswered: null })
    if (isKept || isForTest) await giveToTest(testID, result)
    if (isKept === false) await takeBack(result)
    leaveTestScreen(testID)
  })
