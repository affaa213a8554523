/** What the service made of one record of the job. A job made on the device moves to its real id here. */
import { ciLogError, ciLogModify, ciLogMonitor, ciLogUpload, tableIdent } from '#config'
import { writeEntry } from '#store'
import { type Applier, describe, guarded, idsOf, inOrder, kindOf, onlineRow, type Result } from './answers.ts'
import { held, isHeld, releaseChanges } from './held.ts'
import { say } from './log.ts'
import type { Records } from './records.ts'
import { isRefusal, tellRefusals } from './refusals.ts'
import { endSync, type Rules } from './rules.ts'
import { getStore, type Row } from './store.ts'
import { type TableStrings, tableStringLookup } from './tables.ts'

/** The lists of a job, with the field that names it. */
const ofJob = [
  ['board', 'inspectionID'],
  ['observation', 'obsInspectionID'],
  ['scheduleInspection', 'inspectionID'],
] as const

/**
 * Builds the handler for answers about single records, such as the job itself or its client.
 * Results are applied one by one in the order of their kinds; then the table's synch is closed,
 * refusals are told and the screen is redrawn. The guard around it catches what is thrown on the
 * way, so a failure skips the steps after it.
 */
export function createRecordApplier(
  rules: Rules,
  records: Records,
  { redraw, sendRest }: { redraw: (iTable: number) => Promise<void>; sendRest: () => void },
): Applier {
  /** The job's records whose ids the job record holds. */
  const linked = {
    authoriserID: records.editauthoriserLocal,
    clientID: records.editclientLocal,
    inspectorID: records.editinspectorLocal,
    designerID: records.editdesignerLocal,
    installationID: records.editinstallationLocal,
    constructorID: records.editconstructorLocal,
  }

  // Carries a job to its new id, say from -3 to 812. The ids of its roles come from the service's
  // copy and go to three places: the linked record, the entry of its own and, gathered in ids, the
  // job record. A role without an id there is passed over.
  function moveJob(offlineID: number, onlineID: number, job: Row): void {
    records.editinspectionResultLocal({ inspectionID: onlineID })
    const ids: Row = {}
    for (const [field, edit] of Object.entries(linked)) {
      if (!job[field]) continue
      ids[field] = job[field]
      edit({ [field]: job[field] })
      writeEntry(field, job[field])
    }
    for (const [key, field] of ofJob) {
      const rows = getStore<Row[]>(key)
      if (!rows) continue
      // Changes the rows in place; the list still has to be written back below. Rows of other jobs
      // keep their id.
      for (const row of rows) if (row[field] === offlineID) row[field] = onlineID
      writeEntry(key, rows)
    }
    records.editinspectionLocal(ids)
    // Comes last, when the lists, the linked records and the job record hold the new ids.
    sendRest()
  }

  function replaceID({ iTable, sStore, sID }: TableStrings, result: Result, job: Row | undefined): void {
    const { offlineID, onlineID } = idsOf(result)
    // A negative id is one that the device gave. Other records and jobs with a positive id get
    // their new number without the move.
    const isNewJob = iTable === tableIdent.ciInspectionTable && offlineID < 0
    // Without the service's job nobody knows the ids of its roles: the job keeps its own, and is sent again.
    if (isNewJob && !job) return
    writeEntry(sStore, { ...getStore<Row>(sStore), [sID]: onlineID })
    writeEntry(sID, onlineID)
    // The job record points to this one by the same field and would otherwise keep the old id.
    if (sID in linked) records.editinspectionLocal({ [sID]: onlineID })
    if (isNewJob && job) moveJob(offlineID, onlineID, job)
  }

  // Writes a log line for each result, also for kinds that change nothing here. An Update is
  // logged even when the user's edit kept it from being stored.
  function take(table: TableStrings, result: Result, isEdited: boolean, tickCount: number): void {
    const online = onlineRow(result)
    const kind = kindOf(result)
    const { sStore } = table
    if (kind === 'ReplaceID') replaceID(table, result, online)
    if (kind === 'Update' && online && !isEdited) writeEntry(sStore, online)
    // Sets one field and spreads the rest, so it can be applied to an edited record too.
    if (kind === 'UpdateUCN') writeEntry(sStore, { ...getStore<Row>(sStore), inspectionUCN: result.keyOther })
    say(
      isRefusal(result) ? ciLogError : kind === 'Update' ? ciLogModify : ciLogMonitor,
      `onUploadRecordOfflineData | ${result.synchType}${describe(table, online)} | Table: ${table.iTable} | At synch: ${tickCount}`,
    )
  }

  return guarded('onUploadRecordOfflineData', ({ tableID, tickCount, synchList }) => {
    // No list at all ends here, with the counter untouched. An empty list goes on and closes the
    // synch.
    if (!synchList) return
    const table = tableStringLookup(tableID) as TableStrings
    const { sStore, sTable } = table
    // Read before the loop, because the results rewrite the record and with it the mark that tells
    // of an edit.
    const isEdited = isHeld(getStore(sStore) as Row)
    for (const result of inOrder(synchList)) take(table, result, isEdited, tickCount)
    endSync(rules, tableID, tickCount)
    // Its new ids have stamped the record anew.
    if (isEdited) writeEntry(sStore, { ...getStore<Row>(sStore), updateTicker: held })
    releaseChanges(rules, tableID, sStore)
    tellRefusals(sTable, synchList)
    void redraw(tableID)
    say(ciLogUpload, `onUploadRecordOfflineData | Synched | Table: ${tableID}`)
  })
}
