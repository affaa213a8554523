/** Result files that the ohmmeter sends from its memory, one after another. */
import { byId, html, type Markup, wait, writeById } from '#base'
import { cleanMarkup, closeEmptyModal, playErrorSound, playWarningSound } from '#shell'
import { type InstrumentResult, receive } from '#test-records'
import { fill, phrases } from '#texts'
import { bluetoothLowEnergy } from '../link/low-energy.ts'
import { arrivedHeader, linesOf, measure } from './file.ts'
import { GrowingFile } from './growing-file.ts'
import { nameSentFile, type SentFile, shownName } from './names.ts'
import { fileMark } from './packets.ts'
import { translateZYQU7WDataPacket } from './rows.ts'
import { showIncoming } from './status.ts'

/** Over one link no more are taken. */
const mostFiles = 999

interface Arriving {
  /** Repeated, it begins the next file. */
  firstLine: string
  text: string
  /** Named by the header. */
  file?: GrowingFile
}

interface Transfer {
  arriving?: Arriving | undefined
  received: number
  /** As the user knows them. */
  failed: string[]
}

let transfer: Transfer | undefined

export const isTransferring = (): boolean => transfer !== undefined
export const isFileArriving = (): boolean => transfer?.arriving !== undefined

const isSameFile = (one: InstrumentResult, other: InstrumentResult): boolean =>
  one.blobStoreFileDirectoryRef === other.blobStoreFileDirectoryRef && one.origFileRef === other.origFileRef

/** False for a file that is not whole. Rejects when the device is full. */
export async function saveTranslatedFileResults(text: string, file: SentFile): Promise<boolean> {
  const { measured, isWhole } = await measure(text, file)
  if (!isWhole || measured.length === 0) return false
  await receive(
    measured.map(({ measurement }) => measurement),
    { at: 'front', isKnown: isSameFile, marks: 'too', selects: true },
  )
  return true
}

const pathOf = (file: SentFile): string => `${file.directory}/${shownName(file)}`

function generateDataSuccessMessage(done: boolean, file: SentFile, { received }: Transfer): Markup {
  return html`<p>${phrases.TIDeviceimportFilesReceived}: ${received}</p>
    <p>${phrases.TIDeviceimportFileResultsReceived}: <b>${pathOf(file)}</b></p>
    <progress aria-label="${pathOf(file)}" max="100"${done && html` value="100"`}></progress>`
}

/** In the dialog of the transfer, and on the page of the test. */
function show(message: Markup, { failed }: Transfer): void {
  const news = html`${message}${
    failed.length > 0 &&
    html`<p><b>${phrases.TIDeviceimportFilesIssue}:</b></p><ul>${failed.map((name) => html`<li>${name}</li>`)}</ul>`
  }`
  writeById('ZYQU7WoutputFileStreamed', news)
  showIncoming(news)
}

function openTransfer(): Transfer {
  const body = html`<div id="ZYQU7WoutputFileStreamed" aria-live="polite"></div>`
  void bluetoothLowEnergy.output(phrases.TIDeviceZYQU7WimportFile, body)
  return { received: 0, failed: [] }
}

/** Nothing more can be taken: the link ends, and the user reads why. */
async function endTransfer(message: string): Promise<void> {
  transfer = undefined
  await bluetoothLowEnergy.letGoZYQU7W()
  void playWarningSound()
  await bluetoothLowEnergy.output(phrases.TIDeviceZYQU7WimportFile, message)
}

async function fWriteToFileFinished(open: Transfer, { text, file }: Arriving): Promise<void> {
  const growing = file ?? new GrowingFile(nameSentFile())
  const { name } = growing
  if (!file) growing.append(text)
  let isRead = false
  try {
    await growing.write()
    isRead = await saveTranslatedFileResults(text, name)
  } catch {
    return endTransfer(phrases.OhmmeterStorageFull)
  } finally {
    growing.close()
  }
  if (isRead) {
    open.received += 1
    if (open.received >= mostFiles) return endTransfer(fill(phrases.OhmmeterFileLimit, open.received))
    return show(generateDataSuccessMessage(true, name, open), open)
  }
  open.failed.push(pathOf(name))
  void playErrorSound()
  show(html`<p class="well bad">${cleanMarkup(fill(phrases.TIDeviceimportFileIssue, shownName(name)))}</p>`, open)
}

/** The file that arrives has come to its end, or never will. `rest` is the beginning of a line. */
export async function finishFile(rest = ''): Promise<void> {
  const { arriving } = transfer ?? {}
  if (!transfer || !arriving) return
  transfer.arriving = undefined
  arriving.file?.append(rest)
  await fWriteToFileFinished(transfer, { ...arriving, text: arriving.text + rest })
}

/** The next link begins with nothing received and nothing failed. */
export async function loseTransfer(rest: string): Promise<void> {
  const finished = finishFile(rest)
  transfer = undefined
  await finished
}

/** In ms: the time to read that it is over. */
const farewell = 2000

/** The tester has sent all that it wanted to, and is let go unless it goes on. The names of unread files stay. */
export async function endOfFiles(isSilent: () => boolean): Promise<void> {
  const ended = transfer
  if (!ended) return
  transfer = undefined
  show(html`<p>${phrases.TIDeviceimportFileNoMoreReceived}</p>`, ended)
  await wait(farewell)
  if (!isSilent()) return
  await bluetoothLowEnergy.letGoZYQU7W()
  if (ended.failed.length === 0 && byId('ZYQU7WoutputFileStreamed')?.checkVisibility()) await closeEmptyModal()
}

/** Takes a line when it belongs to a file. */
export function takeFileLine(line: string): boolean {
  const isMark = line.includes(fileMark)
  if (!transfer?.arriving && !isMark) return false
  transfer ??= openTransfer()
  if (line === transfer.arriving?.firstLine) void finishFile()
  transfer.arriving ??= { firstLine: line, text: '' }
  const { arriving } = transfer
  arriving.text += line
  const header = !arriving.file && isMark && arrivedHeader(arriving.text)
  if (header) {
    arriving.file = new GrowingFile(nameSentFile(header.singleResult))
    arriving.file.append(arriving.text)
    show(generateDataSuccessMessage(false, arriving.file.name, transfer), transfer)
  } else arriving.file?.append(line)
  return true
}

/** Whether the file that arrives is complete as far as anybody can tell: a pause may also come in the middle. */
export const mayEndFile = (rest: string): boolean =>
  transfer?.arriving !== undefined &&
  linesOf(transfer.arriving.text).length > 0 &&
  (!rest.trim() || translateZYQU7WDataPacket(rest).kind === 'reading')
