/** What a chosen outcome does to an item of the schedule. Job types differ by their flags alone. */
import { type FilterFlag, type OutcomeTypeID, outcomeTypeID } from '#config'

/**
 * - record: the item keeps the outcome itself
 * - observation: an observation with the outcome is added
 * - ask: the user may replace the observation by the outcome
 * - update: the observation takes the outcome
 */
type Effect = 'record' | 'observation' | 'ask' | 'update'
/** The list that was changed: that of an item without observations, or that of one observation. */
export type Changed = 'item' | 'observation'
type Answer = 'good' | 'fault' | 'X' | 'N'

const answers: Partial<Record<OutcomeTypeID, Answer>> = {
  [outcomeTypeID.ciOutcomePass]: 'good',
  [outcomeTypeID.ciOutcomeNA]: 'good',
  [outcomeTypeID.ciOutcomeNV]: 'good',
  [outcomeTypeID.ciOutcomeY]: 'good',
  [outcomeTypeID.ciOutcomeLIM]: 'good',
  [outcomeTypeID.ciOutcomeC1]: 'fault',
  [outcomeTypeID.ciOutcomeC2]: 'fault',
  [outcomeTypeID.ciOutcomeC3]: 'fault',
  [outcomeTypeID.ciOutcomeFI]: 'fault',
  [outcomeTypeID.ciOutcomeX]: 'X',
  [outcomeTypeID.ciOutcomeN]: 'N',
}

export const isGood = (outcome: unknown): boolean => answers[Number(outcome) as OutcomeTypeID] === 'good'

type Rule = readonly [effect: Effect, ...anyOf: FilterFlag[]]

/** A job type whose observations take an N, or an X, adds them for it too, and the other way round. */
const onN: FilterFlag[] = ['bAddObsOnN', 'bUpdateObsOnN']
const onX: FilterFlag[] = ['bAddObsOnX', 'bUpdateObsOnX']

const rules: Record<Changed, Record<Answer, readonly Rule[]>> = {
  item: {
    good: [
      ['record', 'bAddUpdateScheduleInspOnNANVYLIM'],
      ['observation', 'bAddObsOnPassNANVYLIM'],
    ],
    fault: [['observation', 'bAddObsOnC123FI']],
    X: [['observation', ...onX]],
    N: [
      ['record', 'bAddUpdateScheduleInspOnN'],
      ['observation', ...onN],
    ],
  },
  observation: {
    good: [
      ['ask', 'bConfirmDeleteObsOnPassNANVYLIM'],
      ['update', 'bUpdateObsOnPassNANVYLIM'],
    ],
    fault: [['update', 'bUpdateObsOnC123FI']],
    X: [['update', ...onX]],
    N: [
      ['ask', 'bConfirmDeleteObsOnN'],
      ['update', ...onN],
    ],
  },
}

/** In the order in which they happen; none for an outcome that the job type does not know. */
export function effectsOf(flags: readonly FilterFlag[], changed: Changed, outcome: number): Effect[] {
  const answer = answers[outcome as OutcomeTypeID]
  const found = answer ? rules[changed][answer] : []
  return found.filter(([, ...anyOf]) => anyOf.some((flag) => flags.includes(flag))).map(([effect]) => effect)
}

/** Whether an item with this outcome has a fault, which must stand among the observations. */
export const isFinding = (flags: readonly FilterFlag[], outcome: number): boolean =>
  answers[outcome as OutcomeTypeID] !== 'good' && effectsOf(flags, 'item', outcome).includes('observation')
