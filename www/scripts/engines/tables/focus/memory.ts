/** Which row and which cell the user was on, kept per table and parent record for as long as the device has its data. */
import { blockID, htmlPage } from '#config'
import { type ActiveRow, type FocusedCell, getAnyStore, getLocalStore, type KeyOf, setAnyStore, setStore } from '#store'

const ofOpenRecord: readonly (number | null)[] = [
  blockID.iStringDetails,
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
  blockID.iRcdDetSummary,
  blockID.iRCDSummaryTEIC,
  blockID.iObservationTable,
]

const recordOfPage: Readonly<Record<string, KeyOf<string>>> = {
  [htmlPage.csBoard]: 'boardID',
  [htmlPage.csTestResults]: 'assetID',
  [htmlPage.csTest]: 'testID',
}

function parentOf(block: number | null): string | number | null {
  const key =
    block === blockID.iBoardList
      ? 'inspectionID'
      : ofOpenRecord.includes(block)
        ? recordOfPage[getLocalStore('sPage') ?? '']
        : undefined
  return (key && getLocalStore(key)) || null
}

interface Lists {
  selectedTableRows: ActiveRow
  currentFocusCells: FocusedCell
}

const list = <Key extends keyof Lists>(key: Key): Lists[Key][] => {
  const stored = getAnyStore(key)
  return Array.isArray(stored) ? stored : []
}

/** Without a parent the first entry of the block is taken over, whatever its parent was. */
function keep<Key extends keyof Lists>(key: Key, entry: Omit<Lists[Key], 'parentID'>): void {
  const entries = list(key)
  const parentID = parentOf(entry.iBlock)
  const known = entries.find((one) => one.iBlock === entry.iBlock && (parentID === null || one.parentID === parentID))
  const made = { ...entry, parentID } as Lists[Key]
  if (known) Object.assign(known, made)
  else entries.push(made)
  void setAnyStore(key, entries)
}

function recall<Key extends keyof Lists>(key: Key, block: number | null): Lists[Key] | undefined {
  const parentID = parentOf(getLocalStore('currentBlock'))
  return list(key).find((one) => one.iBlock === block && one.parentID === parentID)
}

const rows = 'selectedTableRows'
const cells = 'currentFocusCells'

export function setCurrentActiveRowToStore(
  iBlock: number | null,
  rowID: string | number,
  isNewRow = false,
  isKZRrow = false,
): void {
  if (iBlock !== null) keep(rows, { iBlock, rowID: String(rowID), newRow: isNewRow, KZRrow: isKZRrow })
}
export const getCurrentActiveRowFromStore = (block: number | null): ActiveRow | undefined => recall(rows, block)

export function setCurrentFocusedCellToStore(iBlock: number | null, cellID: string): void {
  if (iBlock !== null) keep(cells, { iBlock, cellID })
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
  const all = list(rows)
  if (all.length > 0)
    void setStore(
      rows,
      all.filter(({ iBlock }) => jobLists.includes(iBlock)),
    )
}
