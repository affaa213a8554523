/** Results that the tester sends from its memory: collected first, then led into the records of the job in one go. */
import { html } from '#base'
import { modalIDs } from '#config'
import { openDialog, playErrorSound } from '#shell'
import { type PlainKeys, setStore, traced } from '#store'
import { fill, phrases, KZRBLEconstants as texts } from '#texts'
import { bluetoothClassic, bluetoothLowEnergy, untilRead } from '../link/index.ts'
import { openInTurn } from '../link/messages.ts'
import { setBTResultsLog } from '../log/write.ts'
import { askToStore, type ResultReport } from './feedback.ts'
import { phaseLabel } from './frame.ts'
import type { ResultTable } from './frames/types.ts'
import { isInJob, tableOf } from './page-place.ts'
import type { translatedBTFrame } from './translated-frame.ts'
import { processTranslatedBTResults } from './writers/match.ts'
import { records } from './writers/write.ts'

/** One value and its field. The import of the older testers reads the same list; its first element is passed over. */
type Row = PlainKeys['intStore'][number]

interface Transfer {
  /** Kept at the end in one go: with every frame the whole list would be written anew. The log has each frame at once. */
  rows: Row[]
  /** Frames that could not be read. */
  unread: number
  /** Frames of which no value has a field in the job, as without a tag. */
  unplaced: number
  /** By the ids of their frames: what the log says once the results are in the job. */
  reports: Map<string, ResultReport>
  /** Readings that wait for a choice of the user. */
  questions: Promise<void>[]
  isEnding: boolean
}

let transfer: Transfer | undefined
/** Until its end: what comes while the user is still asked about it was measured on the page. */
export const isInStorageMode = (): boolean => transfer?.isEnding === false

export const countUnread = (): void => {
  if (transfer) transfer.unread += 1
}
export const waitFor = (question: Promise<void>): void => void transfer?.questions.push(question)

/** In ms: a tester that was switched off never says that it has ended. */
const silence = 20_000
let inStorageModeTimeoutCheck: ReturnType<typeof setTimeout> | undefined

function waitForNext(): void {
  clearTimeout(inStorageModeTimeoutCheck)
  if (transfer?.isEnding) return
  inStorageModeTimeoutCheck = setTimeout(() => void endStorageMode(true).catch(traced('endStorageMode')), silence)
}

export function startStorageMode(): void {
  transfer = { rows: [{}], unread: 0, unplaced: 0, reports: new Map(), questions: [], isEnding: false }
  waitForNext()
}

const keys: Readonly<Partial<Record<ResultTable, string>>> = { board: 'boardID', circuit: 'circuitID', rcd: 'rcdid' }

/** What the tester calls failed counts only when the user agrees, as on a page. Until then it keeps its place. */
async function askFor(id: string, report: ResultReport, rows: readonly Row[]): Promise<void> {
  const open = transfer
  const answer = await askToStore(report)
  if (!open || answer === 'yes') return
  open.rows = open.rows.filter((row) => !rows.includes(row))
  open.reports.delete(id)
  if (answer === 'no')
    await setBTResultsLog(id, { ...report, resultsInStorage: [], nothingSavedReason: phrases.TesterResultRefused })
  else open.unread += 1
}

/** Every frame gets the next number for its board; boards with a name are told apart by that. */
export async function setTranslatedBTDataToStructureForStorageMode(frame: translatedBTFrame): Promise<void> {
  const { circuitNo, phase, testTypeName, paramsArray } = frame
  const process = circuitNo === 0 ? 'BOARD' : testTypeName === 'RCD' ? 'RCD' : 'CIRCUIT'
  const table = tableOf[process]
  const matched = processTranslatedBTResults({ resultsArray: paramsArray, table })
  waitForNext()
  const rows = transfer?.rows ?? []
  const board = Number(rows.at(-1)?.['Board Number'] ?? 0) + 1
  const added = matched.processedResults.map(
    ({ storageDataType, result }): Row => ({
      KZR5300storageMode: true,
      Job: 1,
      'Job Name': frame.jobName,
      'Test Type': testTypeName,
      'Board Number': board,
      'Board Name': frame.boardName,
      'Circuit Number': circuitNo,
      Wire: '',
      Phase: phase ? String(phase) : '',
      sField: storageDataType,
      testValue: result,
      iTable: records[table].iTable,
      testType: testTypeName,
      sIDField: keys[table] ?? '',
    }),
  )
  rows.push(...added)
  const isAnyShown = matched.processedResults.some(
    ({ storageDataType: field, isSetting }) => !isSetting && isInJob(table, field),
  )
  if (transfer && !isAnyShown) transfer.unplaced += 1
  const report: ResultReport = {
    bufferArray: frame.bufferArray,
    storageMode: true,
    testTypeName,
    testModeName: frame.testModeName,
    resultsTagName: frame.resultsTagName,
    resultsConnectionTagName: frame.resultsConnectionTagName,
    resultsReceived: matched.resultsReceived,
    resultsInStorage: matched.resultsInStorage,
    resultsNotInStorage: matched.resultsNotInStorage,
    circuitNumber: circuitNo,
    circuitPhase: circuitNo ? phaseLabel(phase) : null,
    errorCode: frame.errorCode,
  }
  if (frame.errorCode > 0 && added.length > 0)
    waitFor(askFor(frame.id, { ...report, testResultProcessType: process, boardName: frame.boardName }, added))
  if (added.length === 0) return void (await setBTResultsLog(frame.id, report))
  transfer?.reports.set(frame.id, report)
  await setBTResultsLog(frame.id, { ...report, resultsInStorage: [], nothingSavedReason: phrases.TesterResultWaits })
}

/** The user says which boards of the job the tester's boards are. */
async function importCollected({ reports }: Transfer): Promise<void> {
  await openInTurn(() => openDialog(modalIDs.appBluetoothStorageModal))
  await bluetoothClassic.loadintData(() => reports.forEach((report, id) => void setBTResultsLog(id, report)))
}

/** `isCut`: the tester has fallen silent. What has arrived can be kept all the same. */
export async function endStorageMode(isCut = false): Promise<void> {
  clearTimeout(inStorageModeTimeoutCheck)
  const ending = transfer
  if (!ending || ending.isEnding) return
  ending.isEnding = true
  await Promise.all(ending.questions)
  // The tester may have begun anew meanwhile.
  if (transfer !== ending) return
  transfer = undefined
  const { rows, unread, unplaced } = ending
  // The store itself tells the user when there is no space for them.
  await setStore('intStore', rows)
  const hasResults = rows.length > 1
  const goOn = () => void importCollected(ending).catch(traced('importCollected'))
  const news = [
    isCut && hasResults && phrases.TesterMemoryCut,
    unread > 0 && fill(phrases.TesterMemoryUnread, unread),
    unplaced > 0 && fill(phrases.TesterResultsUnplaced, unplaced),
    !hasResults && !isCut && texts.noResult,
  ].filter(Boolean)
  if (news.length > 0) {
    void playErrorSound()
    await bluetoothLowEnergy.output(
      texts.error,
      html`${news.map((text) => html`<p>${text}</p>`)}`,
      untilRead,
      hasResults ? goOn : undefined,
    )
  } else if (hasResults) goOn()
}
