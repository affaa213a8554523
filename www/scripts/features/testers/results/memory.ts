/** Results that the tester sends from its memory: collected first, then led into the records of the job in one go. */
import { html } from '#base'
import { modalIDs } from '#config'
import { openDialog, playErrorSound } from '#shell'
import { getLocalStore, type PlainKeys, setStore, traced } from '#store'
import { fill, phrases, KZRBLEconstants as texts } from '#texts'
import { bluetoothClassic, bluetoothLowEnergy } from '../link/index.ts'
import { setBTResultsLog } from '../log/write.ts'
import { phaseLabel } from './frame.ts'
import type { ResultTable } from './frames/types.ts'
import type { translatedBTFrame } from './translate.ts'
import { processTranslatedBTResults } from './writers/match.ts'
import { records } from './writers/write.ts'

let inStorageMode = false
export const isInStorageMode = (): boolean => inStorageMode

/** In ms: a tester that was switched off never says that it has ended. */
const silence = 20_000
let inStorageModeTimeoutCheck: ReturnType<typeof setTimeout> | undefined

/** Frames of this transfer that could not be read. */
let unread = 0
export const countUnread = (): void => {
  unread += 1
}

/** Questions would stand in the way of the frames that follow. */
let questions: (() => Promise<void>)[] = []
export const askLater = (question: () => Promise<void>): void => void questions.push(question)

/** One value and its field. The import of the older testers reads the same list; its first element is passed over. */
type Row = PlainKeys['intStore'][number]

const listKey = 'intStore'
const collected = (): Row[] => getLocalStore(listKey) ?? []

function waitForNext(): void {
  clearTimeout(inStorageModeTimeoutCheck)
  inStorageModeTimeoutCheck = setTimeout(() => void endStorageMode(true).catch(traced('endStorageMode')), silence)
}

export function startStorageMode(): void {
  inStorageMode = true
  unread = 0
  questions = []
  void setStore(listKey, [])
  waitForNext()
}

const keys: Readonly<Partial<Record<ResultTable, string>>> = { board: 'boardID', circuit: 'circuitID', rcd: 'rcdid' }

/** Adds the results of a frame to the list; nothing else can come between reading and writing it. */
export async function setTranslatedBTDataToStructureForStorageMode(frame: translatedBTFrame): Promise<void> {
  const { circuitNo, phase, testTypeName, paramsArray } = frame
  const table = circuitNo === 0 ? 'board' : testTypeName === 'RCD' ? 'rcd' : 'circuit'
  const matched = processTranslatedBTResults({ resultsArray: paramsArray, table })
  waitForNext()
  const list = collected()
  if (list.length === 0) list.push({})
  const board = list.reduce((highest, row) => Math.max(highest, Number(row['Board Number'] ?? 0)), 0) + 1
  for (const { storageDataType, result } of matched.processedResults)
    list.push({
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
    })
  // The store itself tells the user when there is no space for them.
  await setStore(listKey, list)
  await setBTResultsLog({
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
  })
}

/** The user says which boards of the job the tester's boards are. */
async function importCollected(): Promise<void> {
  await openDialog(modalIDs.appBluetoothStorageModal)
  await bluetoothClassic.loadintData()
}

/** `isCut`: the tester has fallen silent. What has arrived can be kept all the same. */
export async function endStorageMode(isCut = false): Promise<void> {
  clearTimeout(inStorageModeTimeoutCheck)
  if (!inStorageMode) return
  for (const ask of questions.splice(0)) await ask()
  inStorageMode = false
  const hasResults = collected().length > 1
  const goOn = () => void importCollected().catch(traced('importCollected'))
  const news = [
    isCut && hasResults && phrases.TesterMemoryCut,
    unread > 0 && fill(phrases.TesterMemoryUnread, unread),
    !hasResults && !isCut && texts.noResult,
  ].filter(Boolean)
  if (news.length > 0) {
    void playErrorSound()
    await bluetoothLowEnergy.output(
      texts.error,
      html`${news.map((text) => html`<p>${text}</p>`)}`,
      0,
      hasResults ? goOn : undefined,
    )
  } else if (hasResults) goOn()
}
