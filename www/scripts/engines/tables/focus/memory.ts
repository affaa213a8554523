/** Which row and which cell the user was on, kept per table and parent record for as long as the device has its data. */
import { blockID, htmlPage } from '#config'
import { getLocalStore, setStore } from '#store'

interface Place {
  iBlock: number
  /** The board, asset or test whose rows the table lists; the job for its list of boards. */
  parentID: unknown
}

export interface ActiveRow extends Place {
  /** The row's id, or any part of it: a record's id is enough. */
  rowID: string
  newRow: boolean
  /** The row was filled by the connected tester. */
  KZRrow: boolean
}

export interface FocusedCell extends Place {
  cellID: string
}

const ofOpenRecord: readonly (number | null)[] = [
  blockID.iStringDetails,
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
  blockID.iRcdDetSummary,
  blockID.iRCDSummaryTEIC,
  blockID.iObservationTable,
]

const recordOfPage: Readonly<Record<string, string>> = {
  [htmlPage.csBoard]: 'boardID',
  [htmlPage.csTestResults]: 'assetID',
  [htmlPage.csTest]: 'testID',
}

function parentOf(block: number | null): unknown {
  const key =
    block === blockID.iBoardList
      ? 'inspectionID'
      : ofOpenRecord.includes(block)
        ? recordOfPage[getLocalStore('sPage') ?? '']
        : undefined
  return (key && getLocalStore(key)) || null
}

const list = <Entry extends Place>(key: string): Entry[] => {
  const stored = getLocalStore<Entry[]>(key)
  return Array.isArray(stored) ? stored : []
}

/** Without a parent the first entry of the block is taken over, whatever its parent was. */
function keep<Entry extends Place>(key: string, entry: Omit<Entry, 'parentID'>): void {
  const entries = list<Entry>(key)
  const parentID = parentOf(entry.iBlock)
  const known = entries.find((one) => one.iBlock === entry.iBlock && (parentID === null || one.parentID === parentID))
  const made = { ...entry, parentID } as Entry
  if (known) Object.assign(known, made)
  else entries.push(made)
  void setStore(key, entries)
}

function recall<Entry extends Place>(key: string, block: number | null): Entry | undefined {
  const parentID = parentOf(getLocalStore('currentBlock'))
  return list<Entry>(key).find((one) => one.iBlock === block && one.parentID === parentID)
}

const rows = 'selectedTableRows'
const cells = 'currentFocusCells'

export function setCurrentActiveRowToStore(
  iBlock: number | null,
  rowID: string | number,
  isNewRow = false,
  isKZRrow = false,
): void {
  if (iBlock !== null) keep<ActiveRow>(rows, { iBlock, rowID: String(rowID), newRow: isNewRow, KZRrow: isKZRrow })
}
export const getCurrentActiveRowFromStore = (block: number | null): ActiveRow | undefined => recall(rows, block)

export function setCurrentFocusedCellToStore(iBlock: number | null, cellID: string): void {
  if (iBlock !== null) keep<FocusedCell>(cells, { iBlock, cellID })
}
export const getCurrentFocusedCellFromStore = (block: number | null): FocusedCell | undefined => recall(cells, block)

const jobLists: readonly number[] = [
  blockID.ijobsList,
  blockID.iJobsForApproval,
  blockID.iJobsApproved,
  blockID.iJobsArchived,
]

/** The rows of a closed job's tables are forgotten; the jobs lists keep theirs. */
export function removeActiveJobRows(): void {
  const all = list<ActiveRow>(rows)
  if (all.length > 0)
    void setStore(
      rows,
      all.filter(({ iBlock }) => jobLists.includes(iBlock)),
    )
}
