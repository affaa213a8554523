/** Every kind of record that is kept on the device and exchanged with the service. */
import { boardFormTypeAssocType, tableIdent } from '#config'
import { getLocalStore, setStore } from '#store'
import { asks } from './asks.ts'
import * as fields from './fields/index.ts'
import { kind } from './kind.ts'
import { withRingFaults } from './ring.ts'
import type { Board, Inspection, MasterPerson } from './types.ts'

/** The menu and the report options for EV charging points show once the job has one. */
function noteEVBoard(board: Board): void {
  // Runs after every creation and change of a board, so it leaves early for other board types and
  // once the flag is set. The menu is therefore redrawn for the first such board and not for later
  // ones.
  if (board.boardFormTypeAssoc !== boardFormTypeAssocType.iEVChargingPoint || getLocalStore('jobHasEVBoard')) return
  // Set before the menu is drawn, so that a redraw which reads the flag already finds it true.
  setStore('jobHasEVBoard', true)
  if (asks.CreateboardNavMenu.answered) asks.CreateboardNavMenu()
}

/** Screens read the open job's regulation edition from its own key. */
function noteEdition(job: Inspection): void {
  // Without the null check, a job that has no id yet would match an empty key of the open job and
  // overwrite its edition.
  if (job.inspectionID !== null && job.inspectionID === getLocalStore('inspectionID'))
    setStore('regCompliedWith', job.regCompliedWith)
}

/** The indexes of the two own-record keys are unique, and the empty text would count as a value there. */
function dropEmptyOwner(person: MasterPerson): void {
  // IndexedDB leaves a record out of an index when the indexed value is null, which is no valid
  // key. Two persons with the empty text would collide in a unique index; two with null do not.
  if (person.privateUserID === '') person.privateUserID = null
  if ((person.privateCompanyID as unknown) === '') person.privateCompanyID = null
}

// Jobs and what belongs to one
export const { create: inspection, change: changeinspection } = kind(fields.inspection, {
  table: tableIdent.ciInspectionTable,
  keepKey: 'inspectionID',
  rowTicker: true,
  keepsFormer: true,
  afterCreate: noteEdition,
})
/**
 * A value that arrives as Fan_DefectsReported is taken over as fan_DefectsReported, both on
 * creation and on change, before anything is compared.
 */
export const { create: inspectionJobData, change: changeinspectionJobData } = kind(fields.inspectionJobData, {
  table: tableIdent.ciInspectionJobDataTable,
  rowTicker: true,
  keepsFormer: true,
  aliases: { fan_GeneralCondition: 'Fan_generalCondition', fan_DefectsReported: 'Fan_DefectsReported' },
})
export const { create: supply, change: changeSupply } = kind(fields.supply, {
  table: tableIdent.ciSupplyTable,
  rowTicker: true,
  keepsFormer: true,
})
/**
 * The check hangs on both hooks because a board can also become an EV charging point later, by a
 * change of its boardFormTypeAssoc.
 */
export const { create: board, change: changeboard } = kind(fields.board, {
  table: tableIdent.ciBoardTable,
  keepKey: 'boardID',
  rowTicker: true,
  keepsFormer: true,
  afterCreate: noteEVBoard,
  afterChange: noteEVBoard,
})
/**
 * withRingFaults completes the values before they are compared with the record. What it adds is
 * therefore listed among the changed fields and keeps its former value like a field that the user
 * typed.
 */
export const { create: circuit, change: changecircuit } = kind(fields.circuit, {
  table: tableIdent.ciCircuitTable,
  keepKey: 'circuitID',
  rowTicker: true,
  keepsFormer: true,
  complete: withRingFaults,
})
export const { create: rcd, change: changercd } = kind(fields.rcd, {
  table: tableIdent.ciRCDTable,
  keepKey: 'rcdid',
  rowTicker: true,
  keepsFormer: true,
})
/**
 * Without rowTicker, a row from the service gets the table's service counter as additionTicker,
 * not the one it brought along.
 */
export const { create: observation, change: changeobservation } = kind(fields.observation, {
  table: tableIdent.ciObservationTable,
  keepsFormer: true,
})
/**
 * inspectionID is not named as keepKey here, so a new record that names a job by its old offline
 * id is stored under the job's present one.
 */
export const { create: scheduleInspection, change: changeScheduleInspection } = kind(fields.scheduleInspection, {
  table: tableIdent.ciScheduleInspectionTable,
  keepsFormer: true,
})
/**
 * Only these two fields keep what they held before. The first value stays until the service has
 * the new one: testStatus going from 1 to 2 to 3 leaves 1. A changed key such as
 * "resultsJSON.class1Bond" counts as a change of resultsJSON.
 */
export const { create: test, change: changeTest } = kind(fields.test, {
  table: tableIdent.ciTestTable,
  keepsFormer: ['testStatus', 'resultsJSON'],
})

// The company's records
export const { create: masterPerson, change: changemasterPerson } = kind(fields.masterPerson, {
  table: tableIdent.ciMasterPersonTable,
  afterChange: dropEmptyOwner,
})
/**
 * The company's records set no keepsFormer: a change lists the names of the changed fields but not
 * what they held.
 */
export const { create: masterTestInstrument, change: changemasterTestInstrument } = kind(fields.masterTestInstrument, {
  table: tableIdent.ciMasterTestInstrumentTable,
})
export const { create: circuitMaster, change: changecircuitMaster } = kind(fields.circuitMaster, {
  table: tableIdent.ciCircuitMasterTable,
})
/** Added whole and never changed on the device. */
export const { create: phrase } = kind(fields.phrase, { table: tableIdent.ciphraseTable })
export const { create: asset, change: changeAsset } = kind(fields.asset, { table: tableIdent.ciAssetTable })
/**
 * Each change raises updateTicker, even when no value differs; only a real difference marks the
 * data as unsaved.
 */
export const { create: masterSite, change: changeSite } = kind(fields.masterSite, { table: tableIdent.ciSiteTable })
export const { create: masterLocation, change: changeLocation } = kind(fields.masterLocation, {
  table: tableIdent.ciLocationTable,
})
export const { create: masterCompanyTestGroup, change: changeCompanyTestGroup } = kind(fields.masterCompanyTestGroup, {
  table: tableIdent.ciCompanyTestGroupTable,
})
/**
 * Groups and their atomic tests count on separate tables, so changing a test does not stamp its
 * group.
 */
export const { create: masterCompanyAtomicTest, change: changeCompanyAtomicTest } = kind(
  fields.masterCompanyAtomicTest,
  { table: tableIdent.ciCompanyAtomicTestTable },
)

// Links between items and user groups
export const { create: inspectionGroup, change: changeinspectionGroup } = kind(fields.inspectionGroup, {
  table: tableIdent.ciInspectionGroupTable,
  rowTicker: true,
})
/**
 * From here on the links take the table's service counter for rows from the service, unlike
 * inspectionGroup, whose rows keep their own.
 */
export const { create: masterPersonGroup, change: changemasterPersonGroup } = kind(fields.masterPersonGroup, {
  table: tableIdent.ciMasterPersonGroupTable,
})
export const { create: masterTestInstrumentGroup, change: changemasterTestInstrumentGroup } = kind(
  fields.masterTestInstrumentGroup,
  { table: tableIdent.ciMasterTestInstrumentGroupTable },
)
export const { create: circuitMasterGroup, change: changecircuitMasterGroup } = kind(fields.circuitMasterGroup, {
  table: tableIdent.ciCircuitMasterGroupTable,
})
export const { create: assetGroup, change: changeAssetGroup } = kind(fields.assetGroup, {
  table: tableIdent.ciAssetGroupTable,
})
