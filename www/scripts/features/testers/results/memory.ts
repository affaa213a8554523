/** Results that the tester sends from its memory: collected first, then led into the records of the job in one go. */
import { byId, html } from '#base'
import { modalIDs } from '#config'
import { showsJob } from '#screens'
import { announce, dialogFree, openDialog, playErrorSound } from '#shell'
import { getLocalStore, setStore, traced } from '#store'
import { fill, phrases, KZRBLEconstants as texts } from '#texts'
import { bluetoothClassic, bluetoothLowEnergy } from '../link/index.ts'
import { memories } from '../log/read.ts'
import { setBTResultsLog } from '../log/write.ts'
import { askToStore, type ResultReport } from './feedback.ts'
import { phaseLabel } from './frame.ts'
import type { ResultTable } from './frames/types.ts'
import { isInJob, tableOf } from './page-place.ts'
import type { Row, Transfer } from './transfer.ts'
import type { translatedBTFrame } from './translated-frame.ts'
import { processTranslatedBTResults } from './writers/match.ts'
import { records } from './writers/write.ts'

let transfer: Transfer | undefined
/** Until its end: what comes while the user is still asked about it was measured on the page. */
export const currentTransfer = (): Transfer | undefined => transfer

const openJob = (): string | null => (showsJob() ? getLocalStore('inspectionJobDataID') : null)

/** In ms: a tester that was switched off never says that it has ended. */
const silence = 20_000
let inStorageModeTimeoutCheck: ReturnType<typeof setTimeout> | undefined

function waitForNext(): void {
  clearTimeout(inStorageModeTimeoutCheck)
  inStorageModeTimeoutCheck = setTimeout(() => void endStorageMode(true).catch(traced('endStorageMode')), silence)
}

export function startStorageMode(): void {
  // Whoever begins anew sends all of it again.
  transfer?.reports.clear()
  transfer = { rows: [{}], unread: 0, unplaced: 0, reports: new Map(), questions: [], job: openJob() }
  memories.push(transfer)
  waitForNext()
}

const keys: Readonly<Partial<Record<ResultTable, string>>> = { board: 'boardID', circuit: 'circuitID', rcd: 'rcdid' }

const refused = (report: ResultReport): ResultReport => ({
  ...report,
  resultsInStorage: [],
  nothingSavedReason: phrases.TesterResultRefused,
})

/** What the tester calls failed counts only when the user agrees, as on a page. Until then it keeps its place. */
async function askFor(memory: Transfer, id: string, report: ResultReport, rows: readonly Row[]): Promise<boolean> {
  const answer = await askToStore(report)
  if (answer !== 'no') return answer === 'yes'
  memory.rows = memory.rows.filter((row) => !rows.includes(row))
  memory.reports.delete(id)
  await setBTResultsLog(id, refused(report))
  return true
}

/** Every frame gets the next number for its board; boards with a name are told apart by that. */
export async function setTranslatedBTDataToStructureForStorageMode(
  frame: translatedBTFrame,
  memory: Transfer,
): Promise<void> {
  const { circuitNo, phase, testTypeName, paramsArray } = frame
  const process = circuitNo === 0 ? 'BOARD' : testTypeName === 'RCD' ? 'RCD' : 'CIRCUIT'
  const table = tableOf[process]
  const matched = processTranslatedBTResults({ resultsArray: paramsArray, table })
  if (memory === transfer) waitForNext()
  const { rows } = memory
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
  if (!isAnyShown) memory.unplaced += 1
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
  const asked: ResultReport = { ...report, testResultProcessType: process, boardName: frame.boardName }
  if (frame.errorCode > 0 && added.length > 0) memory.questions.push(() => askFor(memory, frame.id, asked, added))
  if (added.length === 0) return void (await setBTResultsLog(frame.id, report))
  memory.reports.set(frame.id, report)
  await setBTResultsLog(frame.id, { ...report, resultsInStorage: [], nothingSavedReason: phrases.TesterResultWaits })
}

/** Whether its job is open, and only the choice of its boards is left to answer. */
const isDue = (memory: Transfer): boolean => {
  const { job, reports, questions } = memory
  return memory !== transfer && showsJob() && (!job || job === openJob()) && reports.size > 0 && questions.length === 0
}

/** The user has answered, and is not asked again unless the device is full. The log says what has become of the results. */
async function settle(memory: Transfer, storing?: Promise<unknown>): Promise<void> {
  const { reports } = memory
  memory.reports = new Map()
  try {
    await storing
    reports.forEach((report, id) => void setBTResultsLog(id, storing ? report : refused(report)))
  } catch {
    memory.reports = reports
  }
  offerMemories()
}

/** The user says which boards of the job the tester's boards are. */
async function importCollected(memory: Transfer): Promise<void> {
  // The store itself tells the user when there is no space for them.
  await setStore('intStore', memory.rows)
  await openDialog(modalIDs.appBluetoothStorageModal)
  byId('btBtnFail')?.addEventListener('click', () => void settle(memory))
  await bluetoothClassic.loadintData((storing) => void settle(memory, storing))
}

/** What nobody has answered for waits in the job that it belongs to. To be called after each set-up of a page, too. */
export function offerMemories(): void {
  for (const memory of memories) {
    const open = async () => {
      if (isDue(memory)) await importCollected(memory).catch(traced('importCollected'))
      await dialogFree()
      offerMemories()
      return memory.reports.size === 0
    }
    announce(isDue(memory) ? { title: phrases.ReadingKZRData, open } : undefined, memory)
  }
}

function offerImport(ended: Transfer, isCut: boolean): void {
  const { rows, unread, unplaced } = ended
  const hasResults = rows.length > 1
  const news = [
    isCut && hasResults && phrases.TesterMemoryCut,
    unread > 0 && fill(phrases.TesterMemoryUnread, unread),
    unplaced > 0 && fill(phrases.TesterResultsUnplaced, unplaced),
    !hasResults && !isCut && texts.noResult,
  ].filter(Boolean)
  if (news.length > 0) {
    void playErrorSound()
    bluetoothLowEnergy.output(texts.error, html`${news.map((line) => html`<p>${line}</p>`)}`, { about: news[0] })
  }
  offerMemories()
}

/** The questions about single results: what was closed without an answer is asked again. */
function askFirst(ended: Transfer, isCut: boolean): void {
  const { questions } = ended
  const open = async () => {
    const left: typeof questions = []
    // An answer may raise the next question.
    for (const ask of questions) if (!(await ask())) left.push(ask)
    questions.splice(0, questions.length, ...left)
    askFirst(ended, isCut)
    return left.length === 0
  }
  if (questions.length > 0) announce({ title: texts.confirm, about: phrases.ReadingKZRData, open }, questions)
  else offerImport(ended, isCut)
}

/** `isCut`: the tester has fallen silent. What has arrived can be kept all the same. */
export async function endStorageMode(isCut = false): Promise<void> {
  clearTimeout(inStorageModeTimeoutCheck)
  const ended = transfer
  transfer = undefined
  if (!ended) return
  if (ended.questions.length > 0) void playErrorSound()
  askFirst(ended, isCut)
}
