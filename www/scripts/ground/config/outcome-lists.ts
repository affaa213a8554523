import { phrases } from '#texts'
import { type OutcomeTypeID, outcomeTypeID } from './outcomes.ts'

interface OutcomeOption {
  outcomeTypeID: OutcomeTypeID
  outcomeText: string
}

const option = (outcome: keyof typeof outcomeTypeID, outcomeText: string): OutcomeOption => ({
  outcomeTypeID: outcomeTypeID[outcome],
  outcomeText,
})

const pass = option('ciOutcomePass', phrases.Pass)
const yes = option('ciOutcomeY', phrases.Yes)
const no = option('ciOutcomeN', phrases.No)
const notApplicable = option('ciOutcomeNA', phrases.NANotApplicable)
const limitation = option('ciOutcomeLIM', phrases.LIMLimitation)
const condition = [
  pass,
  option('ciOutcomeC1', phrases.CDangerPresent1),
  option('ciOutcomeC2', phrases.CPotentiallyDangerou2),
  option('ciOutcomeC3', phrases.CImprovementRecommen3),
  option('ciOutcomeFI', phrases.FIFurtherInvestigati),
  option('ciOutcomeNV', phrases.NVNotVerified),
  option('ciOutcomeNA', phrases.NA),
  limitation,
]

/** Outcomes that a schedule item offers, by the number in the item's `outcome`. The first one is always the good one. */
export const customOutcomeDDLs: readonly (readonly OutcomeOption[])[] = [
  [pass, notApplicable],
  [pass, notApplicable, limitation],
  condition,
  [yes, no, notApplicable, limitation],
  [yes, no, notApplicable],
  // A failure of the German reports is stored as C1.
  [pass, option('ciOutcomeC1', phrases.Ausfall), notApplicable],
  [...condition, option('ciOutcomeX', phrases.XReferToESQCR)],
]
