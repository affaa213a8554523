/** Asks for what the user did not choose on the tester. The answer goes into the frame, which is then read again. */
import { byId, html, type Markup } from '#base'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { bluetoothConstants, KZRBLEconstants as texts } from '#texts'
import { bluetoothLowEnergy } from '../link/index.ts'
import { circuitByte, phaseByte, testByte } from './frame.ts'
import type { TestMode } from './frames/types.ts'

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

/** Whether the user has answered; `select` then reads his choice. */
function ask(confirmHTML: Markup, select: () => boolean): Promise<boolean> {
  return new Promise((resolve) => {
    void bluetoothLowEnergy
      .confirmAction({
        confirmTitle: texts.confirm,
        confirmHTML,
        sButtonOK: bluetoothConstants.csSelect,
        sButtonFail: bluetoothConstants.csCancel,
        sOKConfirmFunction: () => resolve(select()),
        sFailFunction: null,
      })
      .then(() =>
        // Select runs when the dialog has gone; what comes after it is a close without an answer.
        byId('empty-modal')?.addEventListener('dialoghidden', () => setTimeout(() => resolve(false)), { once: true }),
      )
  })
}

const phases = ['L1', 'L2', 'L3', 'L.1.2.3', 'TP'].map((name, i) => ({ value: i + 1, name }))

/** A phase list that is left alone stands for no phase. `phase` is the one that was chosen on the tester. */
export function confirmActionChooseCircuit(frame: Uint8Array, phase: string | null): Promise<boolean> {
  void setStore(circuitKey, '1')
  removeLocalStore(phaseKey)
  const circuits = Array.from({ length: highestCircuit }, (_, i) => ({ value: i + 1, name: `${i + 1}${phase ?? ''}` }))
  const body = html`<p>${texts.noCctSelected}</p>${list(circuitKey, texts.resultsCctPhase, circuits)}${
    !phase && html`<p>${texts.noPhaseSelected}</p>${list(phaseKey, texts.couldNotFindCircuit3, phases)}`
  }`
  return ask(body, () => {
    const [chosenPhase, circuit] = [take(phaseKey), take(circuitKey)]
    if (chosenPhase) frame[phaseByte] = chosenPhase
    if (circuit) frame[circuitByte] = circuit
    return circuit !== undefined
  })
}

export function confirmActionChooseTest({ tagLookup }: TestMode, frame: Uint8Array): Promise<boolean> {
  const tags = (tagLookup ?? []).filter(({ tagNo }) => tagNo !== -1)
  const choices = tags.map(({ tagNo, tagName }) => ({ value: tagNo, name: tagName }))
  removeLocalStore(testKey)
  if (choices[0]) void setStore(testKey, String(choices[0].value))
  return ask(html`<p>${texts.nothingSelectedMeas}</p>${list(testKey, texts.testType, choices)}`, () => {
    const tag = take(testKey)
    if (tag) frame[testByte] = tag
    return tag !== undefined
  })
}
