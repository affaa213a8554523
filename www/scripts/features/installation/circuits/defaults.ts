/** One value for many circuits of the open board. */
import { circutDefaultType, modalIDs } from '#config'
import { perform, storedText } from '#forms'
import { type Circuit, changecircuit, type Values } from '#records'
import { ask, closeEmptyModal, openDialog, refreshBlock } from '#shell'
import { getLocalStore, mergeIDBStoreP } from '#store'
import { readAll } from '#tables'
import { csConfirmSetcircuitIR, csSettingConfirmTitle } from '#texts'
import { textOf } from '../controls.ts'
import { setInsulationResistance } from '../rules/insulation.ts'
import { getFirstcircuitLocal } from './find.ts'

/** Each circuit is changed as it is stored at that moment: a reading that comes in meanwhile stays. */
async function changeCircuits(
  boardID: string | null,
  changesOf: (circuit: Circuit) => Values<Circuit> | undefined,
): Promise<void> {
  const circuits = (await readAll('circuit')).filter((circuit) => circuit.boardID === boardID)
  const keys = circuits.map(({ circuitID }) => circuitID as string)
  await mergeIDBStoreP('circuit', keys, (circuit) => {
    const changes = circuit && changesOf(circuit)
    return changes && changecircuit(circuit, changes)
  })
}

const { iInsResTestVoltage, iInsResPP, iInsResPN, iInsResPE, iPolarity, iAFDD } = circutDefaultType

/** The inputs of the dialog by the number in their ids. */
const inputs = [
  [iInsResTestVoltage, 'circuitInsResTestVoltage'],
  [iInsResPP, 'circuitInsResPhasePhase'],
  [iInsResPN, 'circuitInsResPhaseNeutral'],
  [iInsResPE, 'circuitInsResPhaseEarth'],
  [iPolarity, 'circuitPolarity'],
  [iAFDD, 'circuitAFDD'],
] as const satisfies readonly (readonly [number, keyof Circuit])[]

/** Circuits of a board with one phase have no reading between phases. */
function showPhaseToPhase(): void {
  const single = Number(getLocalStore('boardNoPhases')) === 1
  for (const row of document.querySelectorAll('.set-phase-phase')) row.classList.toggle('hide', single)
}

export const setcircuitDefaultModalClick = (): Promise<void> =>
  openDialog(modalIDs.setCircuitDefault, { callback: showPhaseToPhase })

/** Fills what is still empty, in circuits that are more than a number. */
export async function setcircuitDefaultsClick(): Promise<void> {
  const values = inputs.flatMap(([input, field]) => {
    const value = textOf(`circuit-${input}-focus`)
    return value ? [[field, storedText(value)] as const] : []
  })
  const filled = await perform('setcircuitDefaultLocal', () =>
    changeCircuits(getLocalStore('boardID'), (circuit) => {
      const missing = circuit.circuitTypeOfWiring ? values.filter(([field]) => !circuit[field]) : []
      return missing.length > 0 ? Object.fromEntries(missing) : undefined
    }),
  )
  if (!filled) return
  await closeEmptyModal()
  refreshBlock()
}

/** Gives the value to the readings that are empty or still hold the board's former one: what was measured stays. */
export const setboardInsulationResistancesLocal = (
  boardID: string | null,
  value: string,
  former: string,
): Promise<void> =>
  changeCircuits(boardID, (circuit) => {
    const due = Object.entries(setInsulationResistance(circuit.circuitPhase, value, null)).filter(([field]) => {
      const reading = circuit[field as keyof Circuit]
      return !reading || reading === former
    })
    return due.length > 0 ? Object.fromEntries(due) : undefined
  })

/** What the board's field held before its user typed: the record has what he types as soon as he pauses. */
let formerInsulation = ''

export function keepDefaultInsulation({ value }: HTMLInputElement): void {
  formerInsulation = value.trim()
}

/** The board's usual insulation resistance was changed: the circuits that it has may take it, too. */
export async function setDefaultInsulationResistance(input: HTMLInputElement): Promise<void> {
  const value = input.value.trim()
  const former = formerInsulation
  keepDefaultInsulation(input)
  const boardID = getLocalStore('boardID')
  const [circuitID] = value ? await getFirstcircuitLocal(boardID) : []
  if (!circuitID || !(await ask(csSettingConfirmTitle, csConfirmSetcircuitIR))) return
  await perform('setboardInsulationResistancesLocal', () =>
    setboardInsulationResistancesLocal(boardID, storedText(value), storedText(former)),
  )
}
