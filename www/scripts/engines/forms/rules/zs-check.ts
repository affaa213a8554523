import { decodeHTML, isAbove } from '#base'
import { htmlPage, iObservationZs, outcomeTypeID } from '#config'
import { automaticItem, zsFails } from '#content'
import type { Board, Circuit, Observation } from '#records'
import { isLive } from '#records'
import { jobTypeHas } from '#screens'
import { ask, displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { csOKButton, csWRZs, errAlert, fillNames, phrases } from '#texts'
import { asks } from '../asks.ts'
import { focusCell } from '../cells/focus.ts'
import { byNumber, getcircuitName } from '../lists/circuit-name.ts'
import { recordOr } from '../target.ts'

type ZsType = 'jsZsMax' | 'jsZsMeas'
type Result = 'OK' | 'Fail' | 'Added' | 'Removed'

const isPresent = (circuitID: string) => (observation: Observation) =>
  observation.obsCircuitID === circuitID && observation.observationMarkID === iObservationZs && isLive(observation)

/** Tells what became of the observation, where the job type wants it told. */
export function onCheckZs(result: Result): void {
  const sMessage = { Fail: errAlert.csAlertZsError, Removed: errAlert.csAlertZsObsRem, Added: '', OK: '' }[result]
  if (!jobTypeHas('bShowZsFailMessage')) focusCell()
  else if (sMessage)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleWarning,
      sMessage,
      sButton: csOKButton,
      sOKAlertFunction: focusCell,
    })
}

/** One question, however many circuits were filled with the value. */
async function offerObservations(board: Board | undefined, circuits: readonly Circuit[]): Promise<void> {
  const boardID = getLocalStore('boardID')
  const findings = circuits.map(({ circuitID, circuitNo, circuitPhase }) => {
    const name = decodeHTML(getcircuitName(circuitNo, circuitPhase))
    return { circuitID, text: fillNames(csWRZs, decodeHTML(String(board?.boardName ?? '')), name) }
  })
  const texts = findings.map(({ text }) => text).join('<br />')
  const question = `${phrases.WouldYouLikeToAddThe}<br /><br /><b>${texts}</b>`
  if (!(await ask(errAlert.csAlertTitleWarning, question))) return
  for (const { circuitID, text } of findings)
    asks.addNewObservationLocal({
      iInspection: getLocalStore('inspectionID'),
      boardID,
      circuitID: circuitID as string,
      ischeduleItem: automaticItem('iSIIDForZsFail'),
      iObservationMark: iObservationZs,
      iOutcome: outcomeTypeID.ciOutcomeC2,
      sobservationText: text,
    })
}

/** A fail offers an observation unless the circuit has one; a pass takes it away. */
function compare(circuit: Circuit, fails: boolean | undefined, filled: readonly Circuit[], board?: Board): Result {
  const isRemoved =
    fails === false && asks.deletecircuitObservationLocal(circuit.circuitID as string, iObservationZs).keyValue
  const observations = getLocalStore('observation')
  const failing = [...(fails ? [circuit] : []), ...filled.filter((one) => isLive(one) && zsFails(one))]
  const found = failing.filter(({ circuitID }) => observations?.some(isPresent(circuitID as string)) === false)
  if (found.length > 0) {
    void offerObservations(board, found.sort(byNumber))
    return 'Added'
  }
  return fails ? 'Fail' : isRemoved ? 'Removed' : 'OK'
}

/**
 * Compares an edited Zs with the circuit's other one, also in the circuits that were filled with it. Settles before the
 * user has answered.
 */
export async function cctCheckZs(
  sID: string,
  sType: ZsType,
  sValue: string,
  filled: readonly string[] = [],
): Promise<void> {
  if (getLocalStore('sPage') === htmlPage.csCircuitDefaults) return
  try {
    const [board, circuit] = await Promise.all([
      getIDBStoreFromPrimaryKeyP('board', getLocalStore('boardID')),
      getIDBStoreFromPrimaryKeyP('circuit', recordOr(sID, 'circuitID')),
    ])
    if (!circuit) return
    const fails =
      sType === 'jsZsMax'
        ? isAbove(circuit.circuitMaxMeasEarthFaultLoopImp, sValue)
        : isAbove(sValue, circuit.circuitMaxZsPerm)
    const others = filled.filter((id) => id !== circuit.circuitID)
    if (fails === undefined && others.length === 0) return
    const circuits = await Promise.all(others.map((id) => getIDBStoreFromPrimaryKeyP('circuit', id)))
    const found = circuits.filter((one): one is Circuit => Boolean(one))
    onCheckZs(compare(circuit, fails, found, board))
  } catch (error) {
    trace('cctCheckZs', `Error: ${error}`)
  }
}
