/** The tests that a tester carries out by itself, one line for each step. */
import { html, type Markup } from '#base'
import { applianceClass } from '#content'
import type { MasterCompanyAtomicTest } from '#records'
import { phrases } from '#texts'
import { sectionHead } from '../page/controls.ts'
import { type AtomicKind, atomicTestSchemaList } from '../results/kinds.ts'
import { limitWords, nameOf, settingOf } from '../results/labels.ts'
import { hasLimit, isAt180 } from '../results/rows.ts'
import { isMeasured, mapRQM330Tests } from './codes.ts'

/**
 * After a step with 'L' the run sends `endOfRun` to the tester; a single step carries 'S' and not
 * 'L'.
 */
const rqm330TestSequenceOptions = { single: 'S', first: 'F', middle: 'M', last: 'L' } as const

/** Where a step stands in the run. Steps and repetitions count from 0. */
export function findRowTestSequence(NoOfRecords: number, record: number, repetitionValue: number, rep: number): string {
  // The order of the checks matters: a single step is also the one at 0 and would otherwise be
  // called first. The last letter needs both the last record and its last repetition: at record 3
  // of 4 with 2 repetitions, rep 1 gives 'L' and rep 0 gives 'M'.
  const { single, first, middle, last } = rqm330TestSequenceOptions
  if (NoOfRecords === 1) return single
  if (record === 0) return first
  return record === NoOfRecords - 1 && rep === repetitionValue - 1 ? last : middle
}

/**
 * One line of the view. `repetitions` is the total for the test and `rep` counts up to one below
 * it; both are kept because the letter of the step depends on them.
 */
interface Step {
  kind: AtomicKind
  test: MasterCompanyAtomicTest
  repetitions: number
  rep: number
}

/** In the order of testing; a lead with several sockets is tested once for each. */
function stepsOf(assetClass: string, tests: readonly MasterCompanyAtomicTest[]): Step[] {
  // The fixed 'en' keeps the order the same whatever the language of the device, and `String` lets
  // a missing setting be compared, as the text "null".
  const bySetting = (a: MasterCompanyAtomicTest, b: MasterCompanyAtomicTest) =>
    String(a.testSubtype).localeCompare(String(b.testSubtype), 'en')
  // The schema list sets the order, not the order in which the tests arrive. A test whose type is
  // not in that list, or whose codes are not measured, gets no step. Sorting works on the filtered
  // copy, so the caller's array keeps its order.
  return atomicTestSchemaList.flatMap((kind) =>
    tests
      .filter(({ testType }) => testType === kind.atomicTestType)
      .filter(({ testType, testSubtype }) => isMeasured(mapRQM330Tests(assetClass, testType, testSubtype)))
      .sort(bySetting)
      .flatMap((test) => {
        // Missing, 0 or unreadable counts as one repetition, and so does a negative number: every
        // measured test gets at least one step.
        const repetitions = Math.max(1, Number(test.repetition) || 1)
        return Array.from({ length: repetitions }, (_, rep) => ({ kind, test, repetitions, rep }))
      }),
  )
}

/**
 * Each name serves as the class of its button and as the beginning of its id.
 */
const states = [
  ['goButton', 'GO'],
  ['stopButton', 'STOP'],
  ['tickImg', '✓'],
  ['crossImg', 'X'],
] as const

/** Its class tells which of the four shows. */
function runControl(row: number): Markup {
  const id = `RUN_VIEW*PATTESTCONTROLS***${row}`
  return html`<div id="${id}" class="patcontrols jsPatButton">${states.map(
    ([name, text]) => html`<button type="button" id="${name}${id}" class="btn ${name}">${text}</button>`,
  )}</div>`
}

/** Takes the live atomic tests of the appliance's group. */
export function runView(assetClass: string, tests: readonly MasterCompanyAtomicTest[]): Markup {
  // Rows are numbered from 2, and the reading, the controls and the hidden values of a step share
  // that number. The values are joined by position, so an empty one still keeps its place: a
  // polarity test without setting, duration and limit gives "LEAD*POLARITY****L".
  const steps = stepsOf(assetClass, tests)
  const title = applianceClass(assetClass)?.title
  return html`${title && sectionHead(phrases[title])}${steps.map(({ kind, test, repetitions, rep }, i) => {
    const { testType, testSubtype, duration, testLimit } = test
    const letter = findRowTestSequence(steps.length, i, repetitions, rep)
    const values = [assetClass, testType, testSubtype, duration, testLimit, letter].map((value) => value ?? '')
    const limit = hasLimit(kind) && testLimit ? `${limitWords(kind)} ${testLimit} ${kind.unit}` : ''
    return html`<div class="check"><span>${nameOf(kind, isAt180(testSubtype))} <small>${settingOf(testSubtype)} ${limit}</small></span>
      <b id="patRunReading*${i + 2}"></b>${runControl(i + 2)}<input type="hidden" id="patRunRowValues*${i + 2}" value="${values.join('*')}"></div>`
  })}`
}
