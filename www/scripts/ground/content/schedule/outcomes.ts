import { phrases } from '#texts'
import { onFirstUse } from '../table-text.ts'

interface OutcomeRow {
  outcomeID: number
  outcomeText: string
  outcomeDescription: string
  /** What a table cell shows and is looked up by, the same in every language. */
  outcomeShort: string | null
}

/** Every outcome by its number. 11 means nothing and only keeps the place. */
export const outcomes = onFirstUse((): readonly OutcomeRow[] =>
  (
    [
      ['', phrases.NotSet, null],
      [phrases.Pass, phrases.AcceptableCondition, 'Pass'],
      [phrases.CDangerPresent1, phrases.UnacceptableConditio, 'C1'],
      [phrases.CPotentiallyDangerou2, phrases.UnacceptableConditio, 'C2'],
      [phrases.CImprovementRecommen3, phrases.ImprovementRecommend, 'C3'],
      [phrases.NVNotVerified, phrases.NotVerified, 'N/V'],
      [phrases.LIMLimitation, phrases.Limitation, 'LIM'],
      [phrases.NA, phrases.NotApplicable, 'N/A'],
      [phrases.YYes, phrases.Yes, 'Y'],
      [phrases.NNo, phrases.No, 'N'],
      [phrases.FIFurtherInvestigati, phrases.FurtherInvestigation, 'FI'],
      ['', phrases.NotSet, null],
      [phrases.Note, phrases.AdditionalNote, 'Note'],
      [phrases.XReferToESQCR, phrases.ReferToESQCR, 'X'],
    ] as const
  ).map(([outcomeText, outcomeDescription, outcomeShort], outcomeID) => ({
    outcomeID,
    outcomeText,
    outcomeDescription,
    outcomeShort,
  })),
)
