/** Numbers of every `outcomeID`, shared with the service. There is no 11. */
export const outcomeTypeID = {
  ciOutcomeNotSet: 0,
  ciOutcomePass: 1,
  ciOutcomeC1: 2,
  ciOutcomeC2: 3,
  ciOutcomeC3: 4,
  ciOutcomeNV: 5,
  ciOutcomeLIM: 6,
  ciOutcomeNA: 7,
  ciOutcomeY: 8,
  ciOutcomeN: 9,
  ciOutcomeFI: 10,
  ciOutcomeNote: 12,
  ciOutcomeX: 13,
} as const
export type OutcomeTypeID = (typeof outcomeTypeID)[keyof typeof outcomeTypeID]

/** Sort rank: the most dangerous outcome first. */
export const outcomeOrder = {
  ciOutcomeNotSet: 12,
  ciOutcomePass: 8,
  ciOutcomeC1: 1,
  ciOutcomeC2: 2,
  ciOutcomeC3: 3,
  ciOutcomeNV: 5,
  ciOutcomeLIM: 6,
  ciOutcomeNA: 7,
  ciOutcomeY: 9,
  ciOutcomeN: 10,
  ciOutcomeFI: 4,
  ciOutcomeNote: 8,
  ciOutcomeX: 11,
} as const satisfies Record<keyof typeof outcomeTypeID, number>
