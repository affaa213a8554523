import { getNextGuid, type NameItem, offIDNameList } from '#base'
import { boardFormTypeAssocType, guidEmpty } from '#config'
import { board, type Inspection } from '#records'
import { jobTypeHas } from '#screens'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore, traced } from '#store'
import { asks } from '../asks.ts'
import { addNewcircuitLocal } from '../circuits/add.ts'
import type { NewCircuit } from '../circuits/draft.ts'

export interface NewBoard {
  /** As names are stored: escaped. */
  sboard: string
  iInspection: number | null
  iBoardFormTypeAssoc?: number
  iSupplyType?: number
  iBoardArea?: string
  iNoPhases?: string
}

/** The inspector's approval counts for later boards, too. Under strict signing nobody else gives it for him. */
const isApproved = async ({ inspectorPersonID, inspectorSignaturePermission }: Partial<Inspection>): Promise<boolean> =>
  Boolean(inspectorPersonID && inspectorSignaturePermission) &&
  (!getLocalStore('StrictSigning') || asks.maySignFor(String(inspectorPersonID)))

/** Whoever inspects the job tests its boards, with the instruments chosen there, until the board says otherwise. */
const fromJob = async (job: Partial<Inspection> = {}) => ({
  boardPersonID: job.inspectorPersonID,
  boardSignaturePermission: (await isApproved(job)) || null,
  boardTICont: job.inspectorTIContinuity,
  boardTIRCD: job.inspectorTIRCD,
  boardTILoop: job.inspectorTILoop,
  boardTIInsRes: job.inspectorTIInsRes,
  boardTIElectrode: job.inspectorTIElectrode,
  boardTIOther: job.inspectorTIOther,
})

/** Adds a board or another unit. Rejects when the device did not keep it. */
export async function addNewboardLocal(wanted: NewBoard): Promise<NameItem> {
  const boardID = getNextGuid()
  const job = await getIDBStoreFromPrimaryKeyP('inspection', wanted.iInspection).catch(traced('addNewboardLocal'))
  const made = board({
    ...(await fromJob(job ?? undefined)),
    boardID,
    inspectionID: wanted.iInspection,
    boardName: wanted.sboard,
    boardFormTypeAssoc: wanted.iBoardFormTypeAssoc ?? boardFormTypeAssocType.iDistributionBoard,
    boardMainSupplySource: jobTypeHas('bJobTypeOnlyUsesSupplyTable') ? getLocalStore('supplyID') : guidEmpty,
    boardArea: wanted.iBoardArea,
    boardNoOfPhases: wanted.iNoPhases,
    boardSupplyType: wanted.iSupplyType,
  })
  await setStore('board', [made])
  return offIDNameList({ keyValue: boardID, keyName: wanted.sboard })
}

/** A board that feeds another one, with the circuit that does it. */
export async function addNewboardAndcircuitLocal(
  wanted: NewBoard,
  feeding: Omit<NewCircuit, 'boardID'>,
): Promise<{ boardID: string; circuitID: string }> {
  const { keyValue: boardID } = await addNewboardLocal(wanted)
  const { keyValue: circuitID } = await addNewcircuitLocal({ ...feeding, boardID: String(boardID) })
  return { boardID: String(boardID), circuitID: String(circuitID) }
}
