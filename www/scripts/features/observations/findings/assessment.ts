import { html, setMarkup } from '#base'
import { outcomeTypeID } from '#config'
import { phrases } from '#texts'
import { liveObservations } from '../records/observations.ts'

const { ciOutcomeC1, ciOutcomeC2, ciOutcomeFI } = outcomeTypeID
const unsafe: readonly number[] = [ciOutcomeC1, ciOutcomeC2, ciOutcomeFI]

/** BS 7671: a report with a C1, C2 or FI finding has the assessment "Unsatisfactory". */
export function checkAssessment(): void {
  const chosen = document.querySelector<HTMLSelectElement>('.jsAssessment')?.value
  const isWrong =
    chosen === 'Satisfactory' && liveObservations().some(({ outcomeID }) => unsafe.includes(Number(outcomeID)))
  const place = document.getElementById('assessment')
  if (place) setMarkup(place, html`${isWrong && phrases.AssessmentContradictsFindings}`)
  document.getElementById('assessment-well')?.classList.toggle('hide', !isWrong)
}
