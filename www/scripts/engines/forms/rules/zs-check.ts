import { decodeHTML, isAbove } from '#base'
import { htmlPage, iObservationZs, outcomeTypeID } from '#config'
import { automaticItem } from '#content'
import type { Board, Circuit, Observation } from '#records'
import { isLive } from '#records'
import { jobTypeHas } from '#screens'
import { ask, displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'
import { csOKButton, csWRZs, errAlert, fillNames, phrases } from '#texts'
import { asks } from '../asks.ts'
import { focusCell } from '../cells/focus.ts'
import { getcircuitName } from '../lists/circuit-name.ts'
import { recordOr } from '../target.ts'

export type ZsType = 'jsZsMax' | 'jsZsMeas'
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

async function offerObservation(board: Board | undefined, circuit: Circuit, boardID: string | null): Promise<void> {
  const { circuitID, circuitNo, circuitPhase } = circuit
  const name = decodeHTML(getcircuitName(circuitNo, circuitPhase))
  const text = fillNames(csWRZs, decodeHTML(String(board?.boardName ?? '')), name)
  const question = `${phrases.WouldYouLikeToAddThe}<br /><br /><b>${text}</b>`
  if (!(await ask(errAlert.csAlertTitleWarning, question))) return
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
async function compare(circuit: Circuit, board: Board | undefined, fails: boolean): Promise<Result> {
  const circuitID = circuit.circuitID as string
  if (!fails) {
    return asks.deletecircuitObservationLocal(circuitID, iObservationZs).keyValue ? 'Removed' : 'OK'
  }
  const observations = getLocalStore('observation')
  if (!observations || observations.some(isPresent(circuitID))) return 'Fail'
  void offerObservation(board, circuit, getLocalStore('boardID'))
  return 'Added'
}

/** Compares an edited Zs with the circuit's other one. Settles before the user has answered. */
export async function cctCheckZs(sID: string, sType: ZsType, sValue: string): Promise<void> {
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
    if (fails !== undefined) onCheckZs(await compare(circuit, board, fails))
  } catch (error) {
    trace('cctCheckZs', `Error: ${error}`)
  }
}
