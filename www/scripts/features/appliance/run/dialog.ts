/** The dialog in which a user has a tester carry out the tests of the open appliance. */
import { byId, html, isVisible, type Markup, setMarkup, showById, writeById } from '#base'
import { modalIDs } from '#config'
import type { MasterCompanyAtomicTest } from '#records'
import { announce, button, cleanMarkup, closeEmptyModal, displayAlertMessage, openDialog, told } from '#shell'
import { traced } from '#store'
import { errAlert, phrases } from '#texts'
import { asks } from '../asks.ts'
import type { EventRow } from '../events.ts'
import { openNow, readShown, type Shown } from '../page/open.ts'
import { allSaved, nameConnectedTester, refillTestPage } from '../page/save.ts'
import { rowsOf, sectionStates } from '../results/status.ts'
import { mapRQM330Tests } from './codes.ts'
import { endOfRun } from './command.ts'
import { outcomeOf, PATErrorMessage } from './faults.ts'
import { messagesOf } from './messages.ts'
import { type Found, joined, keepOutcome } from './outcome.ts'
import { powerOnSlider } from './power.ts'
import { type Ending, newRun, type Reply, type Run, type Stage, type Step, type StepState } from './run.ts'
import { runView } from './run-view.ts'

/** The first line of the run view has this number. */
const firstRow = 2
const controlOf = (step: number) => byId(`RUN_VIEW*PATTESTCONTROLS***${step + firstRow}`)
const stepOf = (control: Element): number => Number(control.closest('.patcontrols')?.id.split('*')[4]) - firstRow

/** One that was stopped outlives its dialog until the tester has confirmed it. */
let run: Run | undefined
let isOpen = false
let steps: readonly Step[] = []

const tester = {
  /** Never while something covers the button that stops it. */
  async send(text: string): Promise<void> {
    if (!isVisible(byId('patTestModal'))) throw new Error('The run is out of sight')
    await asks.sendDataRQM330(text)
  },
  abort: () => asks.sendRQM330ABORT(),
}

/** In ms: the tester takes longer than the seconds it was given. */
const second = 1550
let countdown: ReturnType<typeof setInterval> | undefined

const looks = { info: '', warning: 'warn', error: 'bad' }

export function showPATMessage(message: Markup, kind: keyof typeof looks = 'info'): void {
  clearInterval(countdown)
  const place = byId('PATMessage')
  if (!place) return
  place.className = `well wide-dialog atomicTest-type-${kind} ${looks[kind]}`
  setMarkup(place, message)
}

function countDown(): void {
  const place = byId('patCountdown')
  const left = Number(place?.textContent) - 1
  if (left >= 0) place?.replaceChildren(String(left))
  else clearInterval(countdown)
}

function patTestSetState(step: number, state: StepState): void {
  const control = controlOf(step)
  control?.classList.remove('show-go', 'show-stop', 'show-tick', 'show-cross')
  control?.classList.add(`show-${state}`)
  control?.scrollIntoView({ block: 'nearest' })
  showById('btnPATTestAbort', state === 'stop')
  if (state !== 'stop') showById('PATPowerWarning', false)
}

const showReady = (step: number): void => showPATMessage(cleanMarkup(phrases[messagesOf(steps[step]?.codes[0]).ready]))

/** Texts for a step that ended without a result. */
const endings: Readonly<Record<Ending, () => string>> = {
  stopped: () => phrases.PATTestAborted,
  hidden: () => phrases.PATTestAborted,
  aborted: () => phrases.PATTestAbortedbyInstrument,
  lost: () => phrases.PATLostWhileTesting,
  silent: () => phrases.PATTesterSilent,
  unsent: () => phrases.PATTesterNotReady,
  unsaved: () => phrases.PATResultNotKept,
}

/** Keeps what each step has found, under the line of the results that it belongs to. */
function stageFor({ test, plan, results = {} }: Shown): Stage {
  const found: (Found | undefined)[] = []
  let isNamed = false
  const isOneTest = (a: Step | undefined, b: Step | undefined): boolean =>
    a?.testType === b?.testType && a?.testSubtype === b?.testSubtype

  async function keep(at: number, own: Found): Promise<unknown> {
    const step = steps[at]
    found[at] = own
    const row = rowsOf(plan, results).find(
      ({ asked }) => asked?.testType === step?.testType && (asked?.testSubtype ?? '') === step?.testSubtype,
    )
    if (!row || !test) throw new Error('The results have no line for this test')
    const shown = own.reading && `${own.reading} ${row.kind.unit}`
    writeById(`patRunReading*${at + firstRow}`, shown)
    const together = joined(
      steps.flatMap((each, i) => (isOneTest(each, step) ? [found[i]] : [])),
      row.kind,
    )
    if (!together) return 'P'
    const outcome = await keepOutcome(test.testID, row, together)
    // The record names the instrument that has measured.
    if (!isNamed) await nameConnectedTester()
    isNamed = true
    if (outcome === 'S') writeById(`patRunReading*${at + firstRow}`, `${shown} (${phrases.PATNotDecided})`)
    refillTestPage().catch(traced('refillTestPage'))
    return outcome
  }

  return {
    show: patTestSetState,
    testing(at, code) {
      const { running, isOpenEnded } = messagesOf(code, steps[at]?.assetClass)
      writeById(`patRunReading*${at + firstRow}`, '')
      showPATMessage(
        html`${cleanMarkup(phrases[running])} ${!isOpenEnded && html`<b id="patCountdown">${steps[at]?.duration}</b>`}`,
      )
      if (!isOpenEnded) countdown = setInterval(countDown, second)
    },
    powerAgreed(stop) {
      showById('PATPowerWarning', true)
      showPATMessage(html`${phrases.PATMoveSlider}`, 'warning')
      return powerOnSlider(stop)
    },
    async passed(at, reading) {
      const outcome = await keep(at, { outcome: 'P', reading })
      if (outcome === 'F') showPATMessage(html`${phrases.PATTestFailed}`, 'error')
      else showPATMessage(html`${outcome === 'P' ? phrases.PATTestPassed : phrases.PATNoLimitToJudge}`)
      return outcome !== 'F'
    },
    async failed(at, code, value) {
      const { failed, shorted } = messagesOf(code)
      const [explained, outcome] = [PATErrorMessage(value), outcomeOf(value)]
      const isExplained = explained !== phrases.PATTestFailed
      const hasNoLoad = code === 'Ya' && outcome !== undefined && !(isExplained && outcome === 'F')
      const known = explained === phrases.PATShortCircuit ? phrases[shorted] : explained
      const reason = cleanMarkup(isExplained ? known : phrases[failed])
      showPATMessage(
        html`${reason} ${phrases.PATTapToRepeat}${
          hasNoLoad &&
          html`<p>${phrases.PATHasNoLoad} ${button(phrases.PATGoOnWithoutLoad, { class: 'go-without-load' })}</p>`
        }`,
        'error',
      )
      if (outcome) await keep(at, { outcome: hasNoLoad ? 'S' : outcome, reading: '' })
    },
    ended(at, why) {
      showPATMessage(
        html`${endings[why]()} ${controlOf(at)?.matches('.show-cross') && phrases.PATTapToRepeat}`,
        'error',
      )
      const title = errAlert.csAlertTitleSorry
      if (!isOpen && why === 'silent')
        announce({ title, about: endings.silent(), open: () => told(title, endings.silent()) })
    },
    nextSocket(at) {
      showPATMessage(html`${phrases.PATPlugIntoNextSocket}`)
      showById('btnPATTestAbort', true)
      controlOf(at)?.scrollIntoView({ block: 'nearest' })
    },
  }
}

/** The six values of each line, with the codes that they stand for. */
const findRQM330Tests = (): Step[] =>
  [...document.querySelectorAll<HTMLInputElement>('[id^="patRunRowValues*"]')].map(({ value }) => {
    const [assetClass = '', testType = '', testSubtype = '', duration = '', limit = '', letter = ''] = value.split('*')
    const codes = mapRQM330Tests(assetClass, testType, testSubtype)
    return { assetClass, testType, testSubtype, duration, limit, letter, codes }
  })

/** With the limits of the test page, by which the results will be judged. */
function view({ plan, results = {} }: Shown): Markup {
  const tests = rowsOf(plan, results).flatMap(({ asked, limit }) =>
    asked ? [{ ...asked, testLimit: results[limit] || asked.testLimit } as MasterCompanyAtomicTest] : [],
  )
  return runView(plan.assetType ?? '', tests)
}

function whyNot({ asset, test, results, plan }: Shown): string | undefined {
  if (!asset) return phrases.PATReminderCreateAsset
  if (!test) return 'There is no test'
  if (!plan.assetType || !test.companyTestGroupID) return phrases.PATNeedTypeAndTestGroup
  if (!results) return phrases.PATResultsUnreadable
  return sectionStates(results, plan).visual === 'P' ? undefined : phrases.PATPassVisualFirst
}

export async function openPATTestModal(): Promise<void> {
  if (isTesting()) return
  await allSaved()
  const shown = await readShown(openNow())
  const group = shown.groups.find(({ companyTestGroupID }) => companyTestGroupID === shown.test?.companyTestGroupID)
  const lines = view(shown)
  const reason = whyNot(shown) ?? (`${lines}`.includes('patRunRowValues') ? undefined : phrases.PATNothingToRun)
  if (reason) return void displayAlertMessage({ sMessage: reason })
  await openDialog(modalIDs.PATBluetoothModal, {
    callback() {
      writeById('patTestTitle', html`${phrases.TestGroup}\u00a0${group?.testGroupShortname}`)
      writeById('patTestModal', lines)
      isOpen = true
      steps = findRQM330Tests()
      run = newRun(steps, tester, stageFor(shown))
      patTestSetState(0, 'go')
      showReady(0)
    },
  })
}

/** The tester of the open run has answered. */
export const testerReplied = (reply: Reply): void => run?.received(reply)

/** The link has gone or the page is out of sight: whatever runs is over. */
export const patTestFinished = (why: Ending): void => run?.end(why)

let running: Promise<unknown> | undefined

/** Settles when nothing runs and all that was measured is stored. */
export const testsEnded = async (): Promise<void> => void (await running)

export const isTesting = (): boolean => run?.isRunning() ?? false

function patBTsend(button: Element): void {
  const wasRunning = isTesting()
  const turn = run?.go(stepOf(button))
  if (!wasRunning) running = turn
}

const patBTsendABORT = (): void => patTestFinished('stopped')

/** However the dialog was closed. */
function closed(): void {
  if (!isOpen) return
  isOpen = false
  // A test that is stopped ends the tester's sequence itself; without a link there is nothing to end.
  if (!run?.isMeasuring()) asks.sendDataRQM330(endOfRun).catch(() => {})
  patBTsendABORT()
  clearInterval(countdown)
  void refillTestPage()
}

/**
 * Any key stops what runs, but not one that is held down since GO. Enter closes the idle dialog, unless the focus is on
 * a button.
 */
function PATModalhandleKeydown({ repeat, key, target }: KeyboardEvent): boolean {
  if (!isOpen || repeat || (target as Element).id === 'powerOn') return false
  if (isTesting()) patBTsendABORT()
  else if (key !== 'Enter' || (target as Element).closest('button')) return false
  else void closeEmptyModal()
  return true
}

/** Only the user knows that an appliance draws nothing, such as a charger: else a switched-off one would pass. */
function goWithoutLoad(): void {
  if (isTesting()) return
  const step = steps.findIndex((_step, i) => controlOf(i)?.matches('.show-cross'))
  for (const each of steps) each.codes = each.codes.filter((code) => code !== 'Ya')
  patTestSetState(step, 'go')
  showReady(step)
}

const onceMore = (control: Element): void => {
  if (isTesting() || !control.closest('.show-cross')) return
  patTestSetState(stepOf(control), 'go')
  showReady(stepOf(control))
}

export const runEvents: readonly EventRow[] = [
  ['click', '#connectPATbt2', () => asks.ConnectToRQM330()],
  ['click', '#btnPATTestModal', openPATTestModal],
  ['click', '.goButton', patBTsend],
  ['click', '.stopButton, #btnPATTestAbort', patBTsendABORT],
  ['click', '.crossImg', onceMore],
  ['click', '.go-without-load', goWithoutLoad],
  ['keydown', 'body', (_body, event) => PATModalhandleKeydown(event as KeyboardEvent) && event.preventDefault()],
  ['dialoghidden', '#empty-modal', closed],
]

export function joinRun(): void {
  const hidden = () => patTestFinished('hidden')
  document.addEventListener('visibilitychange', () => document.hidden && hidden())
  document.addEventListener('pause', hidden)
  window.addEventListener('pagehide', hidden)
}
