/*
 * Derives the record types from the field lists that also supply the defaults, so a field added to
 * a list shows up in its type without a second edit. The types are then entered in the store's
 * Tables interface under the table names, which lets store calls that take a name give back the
 * matching record. The import is for types only and loads nothing at run time.
 */
import type * as fields from './fields/index.ts'

export type Board = typeof fields.board
export type Circuit = typeof fields.circuit
export type Rcd = typeof fields.rcd
export type Supply = typeof fields.supply
export type Inspection = typeof fields.inspection
export type InspectionJobData = typeof fields.inspectionJobData
export type Observation = typeof fields.observation
export type ScheduleInspection = typeof fields.scheduleInspection
export type Phrase = typeof fields.phrase
export type MasterPerson = typeof fields.masterPerson
export type MasterTestInstrument = typeof fields.masterTestInstrument
export type MasterTestInstrumentModel = typeof fields.masterTestInstrumentModel
export type CircuitMaster = typeof fields.circuitMaster
export type Asset = typeof fields.asset
export type Test = typeof fields.test
export type MasterSite = typeof fields.masterSite
export type MasterLocation = typeof fields.masterLocation
export type MasterCompanyTestGroup = typeof fields.masterCompanyTestGroup
export type MasterCompanyAtomicTest = typeof fields.masterCompanyAtomicTest
export type InspectionGroup = typeof fields.inspectionGroup
export type MasterPersonGroup = typeof fields.masterPersonGroup
export type MasterTestInstrumentGroup = typeof fields.masterTestInstrumentGroup
export type CircuitMasterGroup = typeof fields.circuitMasterGroup
export type AssetGroup = typeof fields.assetGroup
/**
 * The result itself, with its lists of readings; it is the log type below that is entered as a
 * table.
 */
export type TestDeviceResult = typeof fields.testDeviceResult
export type TestDeviceResultLog = typeof fields.testDeviceResultLog
export type ScheduleItem = typeof fields.scheduleItem

// The store knows the records of every table.
declare module '#store' {
  // Merges with the entries the store declares itself, such as inspectionLog, and does not replace
  // them.
  interface Tables {
    inspection: Inspection
    inspectionGroup: InspectionGroup
    inspectionJobData: InspectionJobData
    observation: Observation
    board: Board
    circuit: Circuit
    rcd: Rcd
    supply: Supply
    scheduleInspection: ScheduleInspection
    test: Test
    /**
     * Table and type names part here: rows of this table are logs, not the type called
     * TestDeviceResult.
     */
    testDeviceResult: TestDeviceResultLog
    masterPerson: MasterPerson
    masterPersonGroup: MasterPersonGroup
    masterTestInstrument: MasterTestInstrument
    masterTestInstrumentGroup: MasterTestInstrumentGroup
    circuitMaster: CircuitMaster
    circuitMasterGroup: CircuitMasterGroup
    phrase: Phrase
    asset: Asset
    assetGroup: AssetGroup
    /**
     * From here on the table names go without the "Master" of their types.
     */
    site: MasterSite
    location: MasterLocation
    companyTestGroup: MasterCompanyTestGroup
    companyAtomicTest: MasterCompanyAtomicTest
  }
}
