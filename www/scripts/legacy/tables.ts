/** The tables that these editions exchange with the service. */

/** A record or a list of the open job, a list of the company, or the activity log of all jobs. */
type Scope = 'record' | 'list' | 'company' | 'log'

type Row = readonly [iTable: number, sStore: string, scope: Scope, sID: string, sName: string, sTable: string]

/** The first 17 stand in the dialogs, in this order. */
const rows: readonly Row[] = [
  [6, 'board', 'list', 'boardID', 'boardName', 'Boards'],
  [8, 'circuit', 'list', 'circuitID', '', 'Circuits'],
  [12, 'rcd', 'list', 'rcdid', 'rcdname', 'RCDs'],
  [4, 'observation', 'list', 'observationID', '', 'Observations'],
  [31, 'scheduleInspection', 'list', 'scheduleItemID', '', 'Inspection Schedule'],
  [32, 'phrase', 'company', 'phraseID', 'phraseText', 'User Defined phrases'],
  [3, 'inspection', 'record', 'inspectionID', 'inspectionName', 'Inspection Details'],
  [0, 'client', 'record', 'clientID', 'clientName', 'Client Details'],
  [1, 'installation', 'record', 'installationID', 'installationName', 'Installation Details'],
  [2, 'inspector', 'record', 'inspectorID', 'inspectorName', 'Inspector Details'],
  [25, 'authoriser', 'record', 'authoriserID', 'authoriserName', 'Authoriser Details'],
  [15, 'constructor', 'record', 'constructorID', 'constructorName', 'Constructor Details'],
  [11, 'designer', 'record', 'designerID', 'designerName', 'Designer Details'],
  [21, 'masterAddress', 'company', 'addressID', 'tradingTitle', 'Addresses'],
  [22, 'masterPerson', 'company', 'personID', 'name', 'Contacts'],
  [24, 'circuitMaster', 'company', 'circuitMasterID', 'circuitDefaultRef', 'Circuit Templates'],
  [23, 'masterTestInstrument', 'company', 'testInstrumentID', 'timodel', 'Test Instruments'],
  [5, 'inspectionResult', 'record', 'inspectionResultID', '', 'Inspection Results'],
  [29, 'inspectionLog', 'log', 'inspectionLogID', '', 'Inspection Log'],
]

export interface TableStrings {
  iTable: number
  sStore: string
  scope: Scope
  /** Key field, and the field with the name for people or "". */
  sID: string
  sName: string
  sTable: string
  /** Member of a download answer. */
  sWebStore: string
  sWSRoutine: string
  /** Links between contacts and addresses travel with the contacts. */
  sLinkStore?: string
  /** Fields without which a row stays on the device. */
  lNotNullIDs?: readonly string[]
}

export const links = 'masterAddressPerson'

const more: Record<number, Pick<TableStrings, 'sLinkStore' | 'lNotNullIDs'>> = {
  8: { lNotNullIDs: ['circuitID', 'boardID'] },
  22: { sLinkStore: links },
}

export const tables: readonly TableStrings[] = rows.map(([iTable, sStore, scope, sID, sName, sTable]) => ({
  iTable,
  sStore,
  scope,
  sID,
  sName,
  sTable,
  sWebStore: scope === 'record' ? sStore : `${sStore}${sStore.endsWith('s') ? 'es' : 's'}`,
  sWSRoutine: `Upload${sStore}Data`,
  ...more[iTable],
}))

/** Its rows are of no use to another job. */
export const isOfJob = (table: TableStrings | undefined): boolean =>
  table?.scope === 'record' || table?.scope === 'list'

export const dialogTables: readonly TableStrings[] = tables.slice(0, 17)

export const tableStringLookup = (iTable: number): TableStrings | undefined =>
  tables.find((table) => table.iTable === iTable)

export const tableOf = (sStore: string): TableStrings | undefined => tables.find((table) => table.sStore === sStore)
