import { doSave, fillTIDDLByInspection, holderOf, storedField, targetOf, testKinds } from '#forms'
import { type Board, editMasterTestInstrumentLocal, type Inspection } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { newTIModalClick } from './add.ts'
import { isUnitForm, kindOfList } from './choose.ts'

async function openRecords(): Promise<[Inspection | undefined, Board | undefined]> {
  const boardID = isUnitForm() ? getLocalStore('boardID') : null
  return Promise.all([
    getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')),
    boardID ? getIDBStoreFromPrimaryKeyP('board', boardID) : undefined,
  ])
}

/** The list's own entry "Add test instrument": the new one is for its kind of test, and becomes its value. */
export async function inspCreateTI(control: HTMLElement): Promise<void> {
  const list = control as HTMLSelectElement
  const before = await storedField(targetOf(list.id))
  const testInstrumentID = await newTIModalClick()
  if (!testInstrumentID) {
    list.value = String(before ?? '')
    await doSave(list)
    return
  }
  const [job, board] = await openRecords()
  const ability = testKinds[kindOfList(list) ?? -1]?.ability
  const holder = holderOf(job, board)
  await editMasterTestInstrumentLocal(testInstrumentID, {
    ...(ability && { [ability]: true }),
    ...(holder && { tiissuedToID: holder, tidateIssued: new Date().toISOString() }),
  })
  await fillTIDDLByInspection(getLocalStore('currentBlock') ?? 0, job, board)
  list.value = testInstrumentID
  await doSave(list)
}
