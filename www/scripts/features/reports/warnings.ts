import { outcomeTypeID, reportType } from '#config'
import type { Observation } from '#records'

/** They declare new work safe. */
export const certifiesNewWork = (type: number): boolean =>
  type === reportType.iEICReport || type === reportType.iEICCert

const dangerous: readonly number[] = [outcomeTypeID.ciOutcomeC1, outcomeTypeID.ciOutcomeC2, outcomeTypeID.ciOutcomeFI]

/** Whether a finding within the scope of the work speaks against its certificate. */
export const hasOpenDanger = (observations: readonly Observation[]): boolean =>
  observations.some(
    ({ statusCode, outcomeID, obsOutOfScope }) =>
      statusCode !== 'D' && !obsOutOfScope && dangerous.includes(Number(outcomeID)),
  )
