/**
 * The record layer as it was before today's: every record whole in the key-value storage, the job in eight of them. The
 * older edition differs in ten points, each of which asks `older`.
 *
 * Not for a device that holds today's records: both use the same keys.
 */
import { camelCase, toCamel, updateValueNC } from '#base'
import { synchTypeName } from '#config'
import { blockhtml, DDL, header, ruvotable, tableData, tablerow } from '#content'
import {
  help,
  masterTestInstrumentModel as instrumentModel,
  lookUpMaxZs,
  outcome,
  regulation,
  scheduleItem,
  scheduleItemGroup,
  scheduleItemRegNo,
  soITMaster,
  soITMasterscheduleItem,
} from '#records'
import { createAdditions } from './additions.ts'
import { createRecordApplier } from './apply-record.ts'
import { createRowsApplier } from './apply-rows.ts'
import * as cellEditors from './cell-editors.ts'
import * as counters from './counters.ts'
import { createDialogs } from './dialogs.ts'
import { createDownloads, createphraseListForSearch } from './downloads.ts'
import * as lists from './lists.ts'
import { createMasterCopy } from './master-copy.ts'
import { createRecords } from './records.ts'
import { redraw, refreshOf } from './refresh.ts'
import { rulesOf } from './rules.ts'
import { createRuns } from './run.ts'
import { getStore, getStoreLocalDB, type Row } from './store.ts'
import { tableStringLookup } from './tables.ts'
import { createUploads } from './upload.ts'

/**
 * Builds one set of operations around a single rules object, which records, uploads, downloads and
 * the row and record appliers share. The order of the constants matters: additions and downloads
 * take the finished records, and the runs take the uploads, the appliers and the download check.
 */
export function createEdition(older: boolean) {
  const rules = rulesOf(older)
  const records = createRecords(older, rules)
  const additions = createAdditions(records)
  const uploads = createUploads(older, rules)
  const downloads = createDownloads(older, rules, records)
  const redrawBlock = (iTable: number): Promise<void> => redraw(older, iTable)
  const appliers = {
    onUploadTableOfflineData: createRowsApplier(rules, redrawBlock),
    onUploadRecordOfflineData: createRecordApplier(rules, records, {
      redraw: redrawBlock,
      // The appliers need the runs and the runs need the appliers. The arrow breaks the circle: it
      // looks up runs when it is called, by which time the constant below is set. Passing
      // runs.synchinspection directly would throw here.
      sendRest: () => void runs.synchinspection(synchTypeName.csSimpleSynchCall, 'Job - upload offline job'),
    }),
  }
  const runs = createRuns(older, uploads, appliers, downloads.downloadCheck)
  // Taken out of the uploads so that spreading the rest does not hand it out in both editions. The
  // result below adds it for the later one only, while the older one gets the counters instead.
  const { setSynchInProgress, ...uploadTables } = uploads
  const { iCircuitDefaultCol, ciRCDColumn, iTIIssuedToCol, createCellEditors } = cellEditors

  // define in index.ts copies each of these members onto globalThis, so a name added here becomes
  // a global of the page. Where two spreads share a name, the one further down wins.
  return {
    // Records and reference rows
    ...records,
    help,
    lookUpMaxZs,
    outcome,
    regulation,
    scheduleItem,
    scheduleItemGroup,
    scheduleItemRegNo,
    soITMaster,
    soITMasterscheduleItem,
    // Drops tipat from today's model in both editions; the underscored name exists only to leave
    // it out of the rest.
    masterTestInstrumentModel(params?: Row): Row {
      const { tipat: _tipat, ...model } = instrumentModel(params)
      return model
    },
    ...(older ? { ...counters, updateValue: rules.updateValue, updateValueNC } : { setSynchInProgress }),

    // Stores and screens
    getStore,
    getStoreLocalDB,
    tableStringLookup,
    ...lists,
    ruvotable,
    tablerow,
    tableData,
    header,
    DDL,
    blockhtml,
    camelCase,
    toCamel,
    iCircuitDefaultCol,
    ciRCDColumn,
    iTIIssuedToCol,
    getRuvoControl: createCellEditors(),
    addNewboardAndcircuitLocal: additions.addNewboardAndcircuitLocal,
    setMasterDetailsLocal: createMasterCopy(older, records, additions),

    // Exchange with the service
    ...uploadTables,
    ...appliers,
    ...runs,
    synchRefresh: refreshOf(older),
    ...downloads,
    createphraseListForSearch,
    ...createDialogs(uploads, appliers, downloads),
  }
}
