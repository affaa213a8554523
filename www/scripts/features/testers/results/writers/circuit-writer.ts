import { getNextGuid } from '#base'
import type { Circuit } from '#records'
import { getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import type { translatedBTFrame } from '../translated-frame.ts'
import { isStillThere } from '../whereabouts.ts'
import { type Afterwards, deliver } from './deliver.ts'
import { findCircuit, isDeleted, type Place } from './find-record.ts'
import { processTranslatedBTResults } from './match.ts'
import { cellOf, keepRow, showRow, tablesOfJob } from './table-row.ts'
import { processTranslatedBTResultsAddToOrvanta } from './write.ts'

interface CircuitResults extends Place {
  frame: translatedBTFrame
  /** Nothing: the results make a new one. */
  circuit: Circuit | undefined
}

/** Results for a circuit, which is made when the board does not have it yet. */
export function setTranslatedBTCircuitBlobbingDataToStore(params: CircuitResults): Promise<Afterwards> {
  const { frame, boardID, circuitNo, phase } = params
  const { testResultUItarget, testResultProcessType, at } = frame
  const place = { boardID, circuitNo, phase }
  const target = params.circuit ?? {}
  const matched = processTranslatedBTResults({
    resultsArray: frame.paramsArray,
    table: 'circuit',
    target,
    targetID: params.circuit?.circuitID ?? null,
    testResultUItarget,
  })
  const bCircuitWasDeleted = isDeleted(params.circuit)

  const write = async () => {
    // While this frame waited for an answer, somebody may have deleted the circuit, or another frame made it.
    const known = params.circuit && (await getIDBStoreFromPrimaryKeyP('circuit', params.circuit.circuitID))
    const circuit = known ?? params.circuit ?? (await findCircuit(place))
    const circuitID = circuit?.circuitID ?? getNextGuid()
    const { processedResults } = matched
    const cell = await processTranslatedBTResultsAddToOrvanta({
      table: 'circuit',
      edtItemID: circuitID,
      edtItemDeleted: isDeleted(circuit),
      newCircuit: circuit ? undefined : { boardID, circuitNo: String(circuitNo), circuitPhase: phase },
      processedResults,
    })
    const isNew = !circuit || isDeleted(circuit)
    // Elsewhere a form may be open that writes into the circuit of this key.
    if (isNew && isStillThere(at)) void setStore('circuitID', circuitID)
    const { circuits } = tablesOfJob(at.currentBlock)
    keepRow(circuits, circuitID, cell ?? cellOf(processedResults, circuitID))
    void showRow(circuits, circuitID, at, isNew)
    return { circuitID, newCircuitAdded: !circuit }
  }

  return deliver({
    frame,
    matched,
    about: {
      testResultProcessType: testResultProcessType || 'CIRCUIT',
      currentBlock: at.currentBlock,
      boardID,
      boardName: at.boardName,
      circuitID: params.circuit?.circuitID ?? null,
      circuitNumber: circuitNo,
      circuitPhase: phase,
      bCircuitWasDeleted,
      newCircuitAdded: !params.circuit,
    },
    write,
  })
}
