/** Boards, circuits and RCDs that the device adds to the open job. */
import { getNextGuid, offIDNameList, offNameNameNameList, type ResultItem } from '#base'
import { getcircuitName } from '#forms'
import { setInsulationResistance, setRCBONameFromCircuit } from '#installation'
import { writeEntry } from '#store'
import type { Records } from './records.ts'
import { getStore, type Row } from './store.ts'

const add = (key: string, row: Row): void => writeEntry(key, [...(getStore<Row[]>(key) ?? []), row])

type Text = string | null

export function createAdditions({ board, circuit, rcd }: Records) {
  function addNewboardLocalSub(wanted: Row) {
    const boardID = getNextGuid()
    add(
      'board',
      board({
        boardID,
        inspectionID: wanted.iInspection,
        boardName: wanted.sboard,
        boardSupplyType: wanted.iSupplyType,
        boardSupplySource: wanted.iSupplyBoard,
        boardCircuitSupplySource: wanted.iSupplyCircuit,
        boardDefaultInsResistance: wanted.sInsResistance,
      }),
    )
    return offIDNameList({ keyValue: boardID, keyName: wanted.sboard as Text })
  }

  /** Its insulation readings start with what is usual on the board. */
  function addNewcircuitLocalSub(wanted: Row) {
    const circuitID = getNextGuid()
    const { boardID, iCircuitNo, scircuitPhase } = wanted
    const itsBoard = getStore<Row[]>('board')?.find((one) => one.boardID === boardID)
    add(
      'circuit',
      circuit({
        circuitID,
        boardID,
        circuitNo: iCircuitNo,
        circuitPhase: scircuitPhase,
        circuitOPDBSEN: wanted.scircuitOPDBSEN,
        circuitOPDTypeNo: wanted.scircuitOPDTypeNo,
        circuitOPDRating: wanted.scircuitOPDRating,
        circuitPolarity: wanted.scircuitPolarity,
        ...setInsulationResistance(scircuitPhase, itsBoard?.boardDefaultInsResistance as Text, null),
      }),
    )
    const keyName = getcircuitName(iCircuitNo as Text, scircuitPhase as Text)
    return offIDNameList({ keyValue: circuitID, keyName })
  }

  /** An RCBO, named after its circuit. Without a circuit number there is none, and the user is told. */
  function addNewRCDLocalSub({ circuitNo, circuitPhase, ...values }: Row): string | null {
    const rcdname = setRCBONameFromCircuit(circuitNo as Text, circuitPhase as Text)
    if (!rcdname) return null
    const rcdid = getNextGuid()
    add('rcd', rcd({ ...values, rcdid, rcdname }))
    return rcdid
  }

  /** A board that is to feed another one, with the circuit that does it. */
  function addNewboardAndcircuitLocal(params: Row): ResultItem {
    const { keyValue, keyName } = addNewboardLocalSub(params)
    const { keyValue: keyOther } = addNewcircuitLocalSub({ ...params, boardID: keyValue })
    return offNameNameNameList({ keyValue, keyName, keyOther })
  }

  return { addNewRCDLocalSub, addNewboardAndcircuitLocal }
}
export type Additions = ReturnType<typeof createAdditions>
