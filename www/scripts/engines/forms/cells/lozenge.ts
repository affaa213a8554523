import { outcomeOrder, outcomeTypeID } from '#config'
import { outcomeShort } from '#texts'

type Outcome = keyof typeof outcomeTypeID

const looks: Partial<Record<Outcome, string>> = {
  ciOutcomeC1: 'danger',
  ciOutcomeC2: 'potential',
  ciOutcomeC3: 'improvement',
  ciOutcomeFI: 'fi',
  ciOutcomeNV: 'nv',
  ciOutcomeLIM: 'lim',
  ciOutcomeNA: 'na',
  ciOutcomePass: 'ok',
  ciOutcomeNote: 'ok',
  ciOutcomeX: 'esqcrx',
}

interface Lozenge {
  /** Class of its colour. */
  look: string
  text: string
  /** By which the table sorts: the most dangerous outcome first. */
  order: number
}

/** How a table shows an outcome. Yes, No and an outcome that is not set have no colour. */
export function lozengeOf(outcome: unknown): Lozenge {
  const code = Number.parseInt(String(outcome), 10)
  const name = (Object.keys(looks) as Outcome[]).find((each) => outcomeTypeID[each] === code)
  if (!name) return { look: '', text: outcomeShort.csOutcomeNotSet, order: outcomeOrder.ciOutcomeNotSet }
  const text = outcomeShort[name.replace('ci', 'cs') as keyof typeof outcomeShort]
  return { look: looks[name] ?? '', text, order: outcomeOrder[name] }
}
