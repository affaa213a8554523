/** Asks for what the user did not choose on the tester. The answer goes into the frame, which is then read again. */
import { html, type Markup } from '#base'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { bluetoothConstants, KZRBLEconstants as texts } from '#texts'
import { bluetoothLowEnergy } from '../link/index.ts'
import { circuitByte, connectionByte, phaseByte, phaseLabel, testByte } from './frame.ts'
import { resultsOf, selectResults } from './frames/decode.ts'
import type { TestMode } from './frames/types.ts'
import type { Reading } from './translated-frame.ts'

const circuitKey = 'KZR5300selectedItemCCT'
const phaseKey = 'KZR5300selectedItemPHASE'
const testKey = 'KZR5300selectedItemTest'

const highestCircuit = 149

interface Choice {
  value: number
  name: string
}

type ChoiceKey = typeof circuitKey | typeof phaseKey | typeof testKey

const list = (key: ChoiceKey, label: string, choices: readonly Choice[]): Markup =>
  html`<p><select id="${key}" class="KZR5300-select-item-list" aria-label="${label}">${choices.map(
    ({ value, name }) => html`<option class="KZR5300-select-item" value="${value}">${name}</option>`,
  )}</select></p>`

/** The lists are gone when the answer is read. */
export const keepChoice = (list: HTMLSelectElement): void => void setStore(list.id as ChoiceKey, list.value)

/** The chosen number, once. */
function take(key: ChoiceKey): number | undefined {
  const value = getLocalStore(key)
  removeLocalStore(key)
  return value ? Number.parseInt(value, 10) : undefined
}

/** True when the user has chosen, false when he has cancelled, nothing when the question was closed unanswered. */
type Answer = boolean | undefined

/** `begin` sets what the lists show when the dialog opens; `select` reads the choice when it has gone. */
function ask(confirmHTML: Markup, begin: () => void, select: () => boolean): Promise<Answer> {
  return new Promise((resolve) => {
    void bluetoothLowEnergy
      .confirmAction({
        confirmTitle: texts.confirm,
        confirmHTML,
        sButtonOK: bluetoothConstants.csSelect,
        sButtonFail: bluetoothConstants.csCancel,
        sOpenFunction: begin,
        sOKConfirmFunction: () => resolve(select()),
        sFailFunction: () => resolve(false),
      })
      // The answers' functions run just after it has gone.
      .then(() => setTimeout(() => resolve(undefined)))
  })
}

/** Several questions may follow one another: each tells which reading it is about. */
function whose({ bufferArray: frame, at }: Reading, mode: TestMode): Markup {
  const { testObjects } = selectResults(mode, 0, frame[connectionByte] ?? 0, false)
  const results = resultsOf(frame, mode, testObjects).filter(({ isSetting }) => !isSetting)
  const circuit = frame[circuitByte]
  const place = [
    at.boardName && `${texts.resultsBoard}: ${at.boardName}`,
    circuit && `${texts.resultsCctPhase}: ${circuit}${phaseLabel(frame[phaseByte]) ?? ''}`,
  ]
  const values = results.map(({ type, resultStringWithPrePostFix: value }) => `${type}: ${value}`)
  return html`<p><strong>${place.filter(Boolean).join(', ')}</strong></p><p>${[mode.modeName, ...values].join(', ')}</p>`
}

/** A list that is left alone shows and means no phase. */
const phases = ['', 'L1', 'L2', 'L3', 'L.1.2.3', 'TP'].map((name, value) => ({ value, name }))

export function confirmActionChooseCircuit(mode: TestMode, reading: Reading): Promise<Answer> {
  const frame = reading.bufferArray
  const phase = phaseLabel(frame[phaseByte])
  const circuits = Array.from({ length: highestCircuit }, (_, i) => ({ value: i + 1, name: `${i + 1}${phase ?? ''}` }))
  const body = html`${whose(reading, mode)}<p>${texts.noCctSelected}</p>${list(circuitKey, texts.resultsCctPhase, circuits)}${
    !phase && html`<p>${texts.noPhaseSelected}</p>${list(phaseKey, texts.couldNotFindCircuit3, phases)}`
  }`
  const begin = () => {
    void setStore(circuitKey, '1')
    removeLocalStore(phaseKey)
  }
  return ask(body, begin, () => {
    const [chosenPhase, circuit] = [take(phaseKey), take(circuitKey)]
    if (chosenPhase) frame[phaseByte] = chosenPhase
    if (circuit) frame[circuitByte] = circuit
    return circuit !== undefined
  })
}

export function confirmActionChooseTest(mode: TestMode, reading: Reading): Promise<Answer> {
  const tags = (mode.tagLookup ?? []).filter(({ tagNo }) => tagNo !== -1)
  const choices = tags.map(({ tagNo, tagName }) => ({ value: tagNo, name: tagName }))
  const begin = () => {
    removeLocalStore(testKey)
    if (choices[0]) void setStore(testKey, String(choices[0].value))
  }
  const body = html`${whose(reading, mode)}<p>${texts.nothingSelectedMeas}</p>${list(testKey, texts.testType, choices)}`
  return ask(body, begin, () => {
    const tag = take(testKey)
    if (tag) reading.bufferArray[testByte] = tag
    return tag !== undefined
  })
}
