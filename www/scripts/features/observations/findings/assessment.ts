import { html, setMarkup } from '#base'
import { outcomeTypeID } from '#config'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, traced } from '#store'
import { phrases } from '#texts'
import { liveObservations } from '../records/observations.ts'

const { ciOutcomeC1, ciOutcomeC2, ciOutcomeFI } = outcomeTypeID
const unsafe: readonly number[] = [ciOutcomeC1, ciOutcomeC2, ciOutcomeFI]

/** BS 7671: a report with a C1, C2 or FI finding has the assessment "Unsatisfactory". */
const contradicts = (assessment: string): boolean =>
  assessment === 'Satisfactory' && liveObservations().some(({ outcomeID }) => unsafe.includes(Number(outcomeID)))

function warn(text: string | false): void {
  const place = document.getElementById('assessment')
  if (place) setMarkup(place, html`${text}`)
  document.getElementById('assessment-well')?.classList.toggle('hide', !text)
}

/** Where it is chosen. Most inspectors do that before they have found anything. */
export function checkAssessment(): void {
  const chosen = document.querySelector<HTMLSelectElement>('.jsAssessment')?.value ?? ''
  warn(contradicts(chosen) && phrases.AssessmentContradictsFindings)
}

/** Before the report is made: one without an assessment gives no verdict. */
export async function checkReportedAssessment(): Promise<void> {
  const inspectionID = getLocalStore('inspectionID')
  if (!inspectionID || !document.getElementById('assessment')) return
  const job = await getIDBStoreFromPrimaryKeyP('inspection', inspectionID).catch(traced('checkReportedAssessment'))
  if (!job) return
  const { overallAssessment } = job
  warn(
    overallAssessment
      ? contradicts(overallAssessment) && phrases.AssessmentContradictsFindings
      : phrases.AssessmentMissing,
  )
}
