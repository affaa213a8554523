/** Results that the tester sends from its memory: collected first, then led into the records of the job in one go. */
import { byId, html } from '#base'
import { modalIDs } from '#config'
import { showsJob } from '#screens'
import { announce, dialogFree, openDialog, playErrorSound, setPageLoading } from '#shell'
import { getLocalStore, setStore, traced } from '#store'
import { fill, phrases, KZRBLEconstants as texts } from '#texts'
import { bluetoothClassic, bluetoothLowEnergy } from '../link/index.ts'
import { memories } from '../log/read.ts'
import { setBTResultsLog } from '../log/write.ts'
import { askToStore, type ResultReport } from './feedback.ts'
import { phaseLabel } from './frame.ts'
import type { ResultTable } from './frames/types.ts'
import { isInJob, tableOf } from './page-place.ts'
import type { Collected, Row, Transfer } from './transfer.ts'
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
  transfer?.results.clear()
  transfer = { results: new Map(), unread: 0, unplaced: 0, job: openJob() }
  memories.push(transfer)
  waitForNext()
}

const keys: Readonly<Partial<Record<ResultTable, string>>> = { board: 'boardID', circuit: 'circuitID', rcd: 'rcdid' }

/** Until its user has answered, the log says that it waits. */
export async function collect(memory: Transfer, id: string, collected: Collected): Promise<void> {
  memory.results.set(id, collected)
  const report = { ...collected.report, resultsInStorage: [], nothingSavedReason: phrases.TesterResultWaits }
  await setBTResultsLog(id, report, memory.job)
}

export async function giveUp(
  { results }: Transfer,
  id: string,
  nothingSavedReason: string = phrases.TesterResultRefused,
): Promise<void> {
  const report = results.get(id)?.report
  results.delete(id)
  if (report) await setBTResultsLog(id, { ...report, resultsInStorage: [], nothingSavedReason })
}

/** What the tester calls failed counts only when the user agrees, as on a page. */
async function askFor(memory: Transfer, id: string, asked: ResultReport, { rows, report }: Collected): Promise<void> {
  const answer = await askToStore(asked)
  if (answer === 'yes') memory.results.set(id, { rows, report })
  if (answer === 'no') await giveUp(memory, id)
}

export async function setTranslatedBTDataToStructureForStorageMode(
  frame: translatedBTFrame,
  memory: Transfer,
): Promise<void> {
  const { circuitNo, phase, testTypeName, paramsArray } = frame
  const process = circuitNo === 0 ? 'BOARD' : testTypeName === 'RCD' ? 'RCD' : 'CIRCUIT'
  const table = tableOf[process]
  const matched = processTranslatedBTResults({ resultsArray: paramsArray, table })
  if (memory === transfer) waitForNext()
  const rows = matched.processedResults.map(
    ({ storageDataType, result }): Row => ({
      KZR5300storageMode: true,
      Job: 1,
      'Job Name': frame.jobName,
      'Test Type': testTypeName,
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
  if (rows.length === 0) {
    memory.results.delete(frame.id)
    return void (await setBTResultsLog(frame.id, report))
  }
  const asked: ResultReport = { ...report, testResultProcessType: process, boardName: frame.boardName }
  const ask = frame.errorCode > 0 ? () => askFor(memory, frame.id, asked, { rows, report }) : undefined
  await collect(memory, frame.id, { rows, report, ask })
}

/** Whether its job is open, and it has something to answer there. */
const isDue = (memory: Transfer): boolean =>
  memory !== transfer && showsJob() && (!memory.job || memory.job === openJob()) && memory.results.size > 0

const hasQuestions = ({ results }: Transfer): boolean => [...results.values()].some(({ ask }) => ask)

async function askEach({ results }: Transfer): Promise<void> {
  for (const id of results.keys()) {
    let ask: Collected['ask']
    // An answer may raise the next question.
    while (ask !== results.get(id)?.ask) {
      ask = results.get(id)?.ask
      await ask?.()
    }
  }
}

/** What is being stored is asked for again only when the device is full. */
async function settle(memory: Transfer, storing: Promise<unknown>): Promise<void> {
  const { results } = memory
  memory.results = new Map()
  try {
    await storing
    results.forEach(({ report }, id) => void setBTResultsLog(id, report))
  } catch {
    memory.results = results
    offerMemories()
  }
}

/** The user says which boards of the job the tester's boards are. */
async function importCollected(memory: Transfer): Promise<void> {
  // Every frame has a number for its board; boards with a name are told apart by that.
  const rows = [...memory.results.values()].flatMap((one, i) =>
    one.rows.map((row): Row => ({ ...row, 'Board Number': i + 1 })),
  )
  // The store itself tells the user when there is no space for them.
  await setStore('intStore', [{}, ...rows])
  await openDialog(modalIDs.appBluetoothStorageModal)
  byId('btBtnFail')?.addEventListener('click', () => {
    for (const id of memory.results.keys()) void giveUp(memory, id)
  })
  await bluetoothClassic.loadintData((storing) => void settle(memory, storing))
}

async function openMemory(memory: Transfer): Promise<void> {
  await askEach(memory)
  tellNews(memory)
  if (hasQuestions(memory) || memory.results.size === 0) return
  await dialogFree()
  setPageLoading()
  await importCollected(memory)
}

/** What nobody has answered for waits in the job that it belongs to. To be called after each set-up of a page, too. */
export function offerMemories(): void {
  const name = phrases.ReadingKZRData
  for (const memory of memories) {
    const open = async () => {
      if (isDue(memory)) await openMemory(memory).catch(traced('openMemory'))
      await dialogFree()
      offerMemories()
      return memory.results.size === 0
    }
    const news = hasQuestions(memory) ? { title: texts.confirm, about: name, open } : { title: name, open }
    announce(isDue(memory) ? news : undefined, memory)
  }
}

function tellNews(memory: Transfer, ...more: (string | false)[]): void {
  const { unread, unplaced } = memory
  Object.assign(memory, { unread: 0, unplaced: 0 })
  const news = [
    ...more,
    unread > 0 && fill(phrases.TesterMemoryUnread, unread),
    unplaced > 0 && fill(phrases.TesterResultsUnplaced, unplaced),
  ].filter(Boolean)
  if (news.length === 0) return
  void playErrorSound()
  bluetoothLowEnergy.output(texts.error, html`${news.map((line) => html`<p>${line}</p>`)}`, { about: news[0] })
}

/** `isCut`: the tester has fallen silent. What has arrived can be kept all the same. */
export async function endStorageMode(isCut = false): Promise<void> {
  clearTimeout(inStorageModeTimeoutCheck)
  const ended = transfer
  transfer = undefined
  if (!ended) return
  if (hasQuestions(ended)) void playErrorSound()
  const hasResults = ended.results.size > 0
  tellNews(ended, isCut && hasResults && phrases.TesterMemoryCut, !isCut && !hasResults && texts.noResult)
  offerMemories()
}
