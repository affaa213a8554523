import { isFormId, partOf } from '#base'
import { csOutcomeSaveCall } from '#config'
import { standardPhrases } from '#content'
import { getLocalStore } from '#store'
import { valueIn } from '../entry-types.ts'
import { saveControlByClass } from '../save/save.ts'
import { setDDLValue } from './select.ts'

/** Shows an outcome for an observation and saves it. One that the user has chosen is only ever emptied. */
export async function setOutcome(outcome: unknown, observation: string | number): Promise<void> {
  const isEmpty = !outcome || outcome === '0'
  const controls = [...document.querySelectorAll<HTMLElement>('.jsOutcome')].filter(
    ({ id }) => isFormId(id) || partOf(id, 'record') === String(observation),
  )
  await Promise.all(
    controls.map((control) => {
      if (!isEmpty && valueIn(control) !== '') return undefined
      if (!isEmpty && control instanceof HTMLSelectElement) setDDLValue(String(outcome), control)
      else (control as HTMLInputElement).value = isEmpty ? '' : String(outcome)
      return saveControlByClass(control, undefined, csOutcomeSaveCall)
    }),
  )
}

export const fillOutcome = (outcome: unknown): Promise<void> => setOutcome(outcome, 0)

/** The outcome that belongs to a phrase. One without an outcome, as users write them, leaves the chosen one alone. */
export async function findOutcome(phraseID: string): Promise<void> {
  const isChosen = (phrase: { phraseID: string | null }): boolean => phrase.phraseID === phraseID
  // The company's table may hold older copies of the app's own.
  const phrase = standardPhrases().find(isChosen) ?? getLocalStore('phrase')?.find(isChosen)
  if (phrase?.outcomeID) await fillOutcome(phrase.outcomeID)
}
