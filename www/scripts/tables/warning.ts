/*
 * Shows or clears the warning above the observations of an installation job, judged afresh from
 * the stored observations at each call.
 */
import { raw, setMarkup } from '../base/index.ts'
import { outcomeTypeID } from '../config/index.ts'
import type { Observation } from '../records/index.ts'
import { jobTypeHas } from '../screens/index.ts'
import { helpText } from '../texts/index.ts'
import { isLive } from './kind.ts'
import { readList } from './rows/stores.ts'

/**
 * These are compared as numbers, hence the Number() around outcomeID below: includes would not
 * match "3" with 3.
 */
const faults: readonly number[] = [outcomeTypeID.ciOutcomeC1, outcomeTypeID.ciOutcomeC2, outcomeTypeID.ciOutcomeFI]

/** An installation certificate is not valid while a fault is recorded: the page says so above the observations. */
export function checkForObservationWarningMessage(): void {
  if (!jobTypeHas('bJobTypeInstallation')) return
  const faulty = readList<Observation>('observation').some(
    (one) => isLive(one) && faults.includes(Number(one.outcomeID)),
  )
  const text = document.getElementById('observation-installation')
  // Written without a fault too, so that an earlier warning goes once its observation no longer
  // counts.
  if (text) setMarkup(text, raw(faulty ? helpText.csObsInstallationHelp : ''))
  document.getElementById('observation-installation-well')?.classList.toggle('hide', !faulty)
}
