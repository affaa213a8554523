import { decodeHTML, getNextGuid } from '#base'
import { addNewRCDLocalForCircuit } from '#installation'
import { type Circuit, editcircuitLocal, circuit as newCircuit, type Rcd } from '#records'
import { getLocalStore, setStore } from '#store'
import { testModeNames, testResultTypes } from '#texts'
import type { translatedBTResult } from '../frames/decode.ts'
import type { translatedBTFrame } from '../translated-frame.ts'
import { isStillThere } from '../whereabouts.ts'
import { type Afterwards, deliver } from './deliver.ts'
import { findCircuit, findRcd, isDeleted, type Place } from './find-record.ts'
import { processTranslatedBTResults } from './match.ts'
import { cellOf, keepRow, showRow, tablesOfJob } from './table-row.ts'
import { processTranslatedBTResultsAddToOrvanta } from './write.ts'

interface RcdResults extends Place {
  frame: translatedBTFrame
  /** Nothing on the form of an RCD, and for a circuit that the board does not have yet. */
  circuit: Circuit | undefined
  currentRcd: Rcd | undefined
}

/** The log names these modes alike in every language. */
const modeNames: Readonly<Record<string, string>> = {
  [testModeNames.touchVoltage]: 'Touch Voltage',
  [testModeNames.nonTrippingHalfITest]: 'Non-tripping half I test',
  [testModeNames.trippingITest]: 'Tripping I test',
  [testModeNames.tripping2ITest]: 'Tripping 2 I test',
  [testModeNames.tripping5ITest]: 'Tripping 5 I test',
  [testModeNames.rampTest]: 'Ramp Test',
}

/**
 * Tested at another residual current than its own a device has proved nothing: that current then stands among the
 * results, so that the user is asked.
 */
function withOtherRating(results: readonly translatedBTResult[], rcd: Rcd | undefined): readonly translatedBTResult[] {
  const fillsRcd = results.some(({ storageDataTypes }) =>
    storageDataTypes?.some(({ tableName }) => tableName === 'rcd'),
  )
  const own = Number.parseInt(String(rcd?.rcdopCurrent), 10)
  return results.map((result) => {
    const chosen = result.type === testResultTypes.RCDrating ? Number.parseInt(result.result, 10) : 0
    if (!fillsRcd || !(own > 0 && chosen > 0) || own === chosen) return result
    const { isSetting: _isSetting, ...reading } = result
    const value = String(chosen)
    return { ...reading, storageDataTypes: [{ tableName: 'rcd', storageDataType: 'rcdopCurrent', value }] }
  })
}

/** The circuit of the number, linked to a new RCD. One that does not exist yet is made with it. */
async function addRcd(place: Place, circuit: Circuit | undefined): Promise<{ circuitID: string; rcdid: string }> {
  const { boardID, circuitNo, phase } = place
  const { keyValue: rcdid } = await addNewRCDLocalForCircuit({ circuitNo, circuitPhase: phase, boardID })
  const circuitID = circuit?.circuitID ?? getNextGuid()
  if (!circuit)
    await setStore('circuit', [
      newCircuit({ circuitID, boardID, circuitNo: String(circuitNo), circuitPhase: phase, rcdid }),
    ])
  else if (!(await editcircuitLocal(circuitID, { rcdid, statusCode: 'A' })))
    throw new Error(`There is no circuit ${circuitID}`)
  return { circuitID, rcdid }
}

/** Results for the RCD of a circuit, which gets one when it has none, or for the RCD whose form is open. */
export function setTranslatedBTRCDBlobbingDataToStore(params: RcdResults): Promise<Afterwards> {
  const { frame, boardID, circuitNo, phase, currentRcd } = params
  const { at } = frame
  const isOnTable = frame.testResultUItarget === 'TABLE'
  const matched = processTranslatedBTResults({
    resultsArray: withOtherRating(frame.paramsArray, currentRcd),
    table: 'rcd',
    target: currentRcd ? { ...currentRcd } : {},
    targetID: currentRcd?.rcdid ?? null,
    testResultUItarget: frame.testResultUItarget,
  })

  const write = async () => {
    // Another frame may have made them while this one waited for an answer.
    const circuit = isOnTable ? await findCircuit(params) : undefined
    const known = findRcd(isOnTable ? circuit?.rcdid : currentRcd?.rcdid)
    if (!isOnTable && !known) throw new Error(`There is no RCD ${currentRcd?.rcdid}`)
    const open = getLocalStore('rcdid')
    const made = known ? undefined : await addRcd(params, circuit)
    // The new RCD is the open one now. Elsewhere a form may be open that writes into the RCD of this key.
    if (made && !isStillThere(at)) void setStore('rcdid', open)
    if (known && isDeleted(circuit)) await editcircuitLocal(circuit?.circuitID ?? null, { statusCode: 'A' })
    const rcdid = known?.rcdid ?? made?.rcdid ?? ''
    const circuitID = circuit?.circuitID ?? made?.circuitID
    const { processedResults } = matched
    const cell = await processTranslatedBTResultsAddToOrvanta({
      table: 'rcd',
      edtItemID: rcdid,
      edtItemDeleted: isDeleted(known),
      processedResults,
    })
    const tables = tablesOfJob(at.currentBlock)
    const isNewRcd = !known || isDeleted(known)
    const isNewCircuit = isOnTable && (!circuit || isDeleted(circuit))
    keepRow(tables.rcds, rcdid, cell ?? cellOf(processedResults, rcdid))
    if (circuitID) keepRow(tables.circuits, circuitID, `${circuitID}*rcdid*`)
    const isNew = isNewRcd || isNewCircuit
    if (circuitID && at.currentBlock === tables.circuits) void showRow(tables.circuits, circuitID, at, isNew)
    else void showRow(tables.rcds, rcdid, at, isNew)
    const { rcdname } = findRcd(rcdid) ?? {}
    return {
      rcdid,
      rcdName: decodeHTML(rcdname),
      newRCDAdded: !known,
      newCircuitAdded: isOnTable && !circuit,
    }
  }

  return deliver({
    frame: { ...frame, testModeName: modeNames[frame.testModeName] ?? frame.testModeName },
    matched,
    about: {
      testResultProcessType: 'RCD',
      currentBlock: at.currentBlock,
      boardID,
      boardName: at.boardName,
      circuitNumber: circuitNo,
      circuitPhase: phase,
      bCircuitWasDeleted: isDeleted(params.circuit),
      newCircuitAdded: isOnTable && !params.circuit,
      // A blank one, which waits for its first value, has never been there.
      bRCDWasDeleted: isDeleted(currentRcd) && Boolean(currentRcd?.updateTicker),
      rcdid: currentRcd?.rcdid ?? null,
      rcdName: currentRcd ? decodeHTML(currentRcd.rcdname) : null,
    },
    write,
  })
}
