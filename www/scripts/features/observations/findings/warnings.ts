import { raw, setMarkup } from '#base'
import { outcomeTypeID } from '#config'
import type { Observation } from '#records'
import { jobTypeHas } from '#screens'
import { helpText } from '#texts'
import { liveObservations } from '../records/observations.ts'

const { ciOutcomeC1, ciOutcomeC2, ciOutcomeFI, ciOutcomeLIM } = outcomeTypeID
const faults: readonly number[] = [ciOutcomeC1, ciOutcomeC2, ciOutcomeFI, ciOutcomeLIM]

function warn(id: string, text: string, isShown: boolean): void {
  const place = document.getElementById(id)
  if (place) setMarkup(place, raw(isShown ? text : ''))
  document.getElementById(`${id}-well`)?.classList.toggle('hide', !isShown)
}

/**
 * An installation certificate is not valid while the new work has a fault. Faults that were found in the rest of the
 * installation do not touch it, and the client should still know.
 */
export function checkObservationWarning(): void {
  if (!jobTypeHas('bJobTypeInstallation')) return
  const found = liveObservations().filter(({ outcomeID }) => faults.includes(Number(outcomeID)))
  const isOutside = ({ obsOutOfScope }: Observation): boolean => obsOutOfScope === true
  warn('observation-existing', helpText.csObsExistingHelp, found.some(isOutside))
  warn('observation-installation', helpText.csObsInstallationHelp, !found.every(isOutside))
}
