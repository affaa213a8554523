import { phrases } from '../dictionary.ts'

/** Long outcome texts, as the outcome lists show them */
export const outcomeLong = {
  csOutcomeNotSet: '',
  csOutcomePass: phrases.Pass,
  csOutcomeC1: phrases.CNbspNbspDangerPrese1,
  csOutcomeC2: phrases.CNbspNbspPotentially2,
  csOutcomeC3: phrases.CNbspNbspImprovement3,
  csOutcomeNV: phrases.NVNbspNbspNotVerifie,
  csOutcomeLIM: phrases.LIMLimitation,
  csOutcomeNA: phrases.NANotApplicable,
  csOutcomeY: phrases.Yes,
  csOutcomeN: phrases.No,
  csOutcomeFI: phrases.FINbspNbspFurtherInv,
}

/** Short outcome texts, as table cells show them */
export const outcomeShort = {
  csOutcomeNotSet: '',
  csOutcomePass: phrases.Pass,
  csOutcomeC1: phrases.C1,
  csOutcomeC2: phrases.C2,
  csOutcomeC3: phrases.C3,
  csOutcomeNV: phrases.N2,
  csOutcomeLIM: phrases.LIM,
  csOutcomeNA: phrases.NA,
  csOutcomeY: phrases.Yes,
  csOutcomeN: phrases.No,
  csOutcomeFI: phrases.FI,
  csOutcomeNote: phrases.Note,
  csOutcomeX: 'X',
}

/** The short text of an outcome that a list shows in full. What is none counts as not set. */
export function LookUpOutcome(text: string): string {
  const keys = Object.keys(outcomeLong) as (keyof typeof outcomeLong)[]
  return outcomeShort[keys.find((key) => outcomeLong[key] === text) ?? 'csOutcomeNotSet']
}
