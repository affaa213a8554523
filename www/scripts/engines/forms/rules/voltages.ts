import { partOf } from '#base'
import { doSave } from '../save/plain.ts'

const multiPhase: readonly string[] = ['2-Phase (3-wire)', '3-Phase (3-wire)', '3-Phase (4-wire)', '2', '3']

/** Line voltage, line to earth, frequency and the voltage of a board, by the number of phases. */
export function voltages(phases: string): {
  NomVoltU1: string
  NomVoltU0: string
  NomFreq: string
  boardNominalVolt: string
} {
  const isMulti = multiPhase.includes(phases)
  return { NomVoltU1: isMulti ? '400' : '', NomVoltU0: '230', NomFreq: '50', boardNominalVolt: isMulti ? '400' : '230' }
}

/** Fills in the nominal values that follow from the chosen phases and stores them. */
export async function setVoltageFrequency(sValue: string, jsIdent: string): Promise<void> {
  const values = Object.entries(voltages(sValue))
  const saves = [...document.querySelectorAll<HTMLInputElement>(jsIdent)].map((control) => {
    const value = values.find(([name]) => partOf(control.id, 'field')?.includes(name))?.[1]
    if (value === undefined) return undefined
    control.value = value
    return doSave(control)
  })
  await Promise.all(saves)
}
