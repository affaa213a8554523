/** Result files that the ohmmeter sends from its memory, one after another. */
import { byId, html, isVisible, type Markup, wait, writeById } from '#base'
import { announce, cleanMarkup, closeEmptyModal, playErrorSound, playWarningSound, showAlert } from '#shell'
import { cutOff, type InstrumentResult, receive } from '#test-records'
import { fill, phrases } from '#texts'
import { bluetoothLowEnergy } from '../link/low-energy.ts'
import { arrivedHeader, isClosed, isOf, linesOf, measure } from './file.ts'
import { GrowingFile } from './growing-file.ts'
import { nameSentFile, type SentFile, shownName } from './names.ts'
import { fileMark } from './packets.ts'
import { showIncoming, transferTroubles } from './status.ts'

/** Over one link no more are taken. */
const mostFiles = 999

interface Arriving {
  /** Its lines up to the second mark, which may stand alone: repeated, they begin the next file. */
  opening: string
  text: string
  /** Lines that may do so. */
  held: string
  /** Named by the header. */
  file?: GrowingFile
}

interface Transfer {
  arriving?: Arriving | undefined
  received: number
  /** As the user knows them. */
  failed: string[]
  news?: Markup
}

let transfer: Transfer | undefined

export const isTransferring = (): boolean => transfer !== undefined
export const isFileArriving = (): boolean => transfer?.arriving !== undefined

const isSameFile = (one: InstrumentResult, other: InstrumentResult): boolean =>
  one.blobStoreFileDirectoryRef === other.blobStoreFileDirectoryRef && one.origFileRef === other.origFileRef

/** False for a file that cannot be read. `isCut`: it may have more readings. Rejects when the device is full. */
export async function saveTranslatedFileResults(text: string, file: SentFile, isCut: boolean): Promise<boolean> {
  const { measured, isWhole } = await measure(text, file)
  if (!isWhole || measured.length === 0) return false
  await receive(
    measured.map(({ measurement }) => (isCut ? cutOff(measurement) : measurement)),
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

const place = 'ZYQU7WoutputFileStreamed'

/** In the dialog of the transfer, when its user has opened it, and on the page of the test. */
function show(message: Markup, open: Transfer): void {
  const { failed } = open
  open.news = html`${message}${
    failed.length > 0 &&
    html`<p><b>${phrases.TIDeviceimportFilesIssue}:</b></p><ul>${failed.map((name) => html`<li>${name}</li>`)}</ul>`
  }`
  writeById(place, open.news)
  showIncoming(open.news)
}

function openTransfer(): Transfer {
  const open: Transfer = { received: 0, failed: [] }
  const sTitleSpn = phrases.TIDeviceZYQU7WimportFile
  const body = () => html`<div id="${place}" aria-live="polite">${open.news}</div><div id="${transferTroubles}"></div>`
  announce({ title: sTitleSpn, open: () => showAlert({ sTitleSpn, sMessage: body() }) }, open)
  return open
}

/** Nothing more can be taken: the link ends, and the user reads why. */
async function endTransfer(message: string): Promise<void> {
  transfer = undefined
  await bluetoothLowEnergy.letGoZYQU7W()
  void playWarningSound()
  bluetoothLowEnergy.output(phrases.TIDeviceZYQU7WimportFile, message)
}

async function fWriteToFileFinished(open: Transfer, { text, file }: Arriving, isCut: boolean): Promise<void> {
  const growing = file ?? new GrowingFile(nameSentFile())
  const { name } = growing
  if (!file) growing.append(text)
  let isRead = false
  try {
    await growing.write()
    isRead = await saveTranslatedFileResults(text, name, isCut)
  } catch {
    return endTransfer(phrases.OhmmeterStorageFull)
  } finally {
    growing.close()
  }
  if (isRead && !isCut) {
    open.received += 1
    if (open.received >= mostFiles) return endTransfer(fill(phrases.OhmmeterFileLimit, open.received))
    return show(generateDataSuccessMessage(true, name, open), open)
  }
  void playErrorSound()
  if (isRead) return show(html`<p class="well bad">${pathOf(name)}: ${phrases.TesterTestCut}</p>`, open)
  open.failed.push(pathOf(name))
  show(html`<p class="well bad">${cleanMarkup(fill(phrases.TIDeviceimportFileIssue, shownName(name)))}</p>`, open)
}

/** `rest` is the beginning of a line. `isCut`: the link has broken, and nobody knows what was still to come. */
async function finishFile(rest = '', isCut = false): Promise<void> {
  const { arriving } = transfer ?? {}
  if (!transfer || !arriving) return
  transfer.arriving = undefined
  arriving.file?.append(arriving.held + rest)
  const isRestRead = !isCut || isOf('reading')(rest)
  const text = arriving.text + arriving.held + (isRestRead ? rest : '')
  await fWriteToFileFinished(transfer, { ...arriving, text }, isCut && !isClosed(text))
}

/** The next link begins with nothing received and nothing failed. */
export async function loseTransfer(rest: string): Promise<void> {
  const finished = finishFile(rest, true)
  transfer = undefined
  await finished
}

/** In ms: the time to read that it is over. */
const farewell = 2000

/**
 * The tester has sent all that it wanted to, and is let go unless it goes on. `rest` is a last line without its end. The
 * names of unread files stay.
 */
export async function endOfFiles(rest: string, isSilent: () => boolean): Promise<void> {
  await finishFile(rest)
  const ended = transfer
  if (!ended) return
  transfer = undefined
  show(
    html`<p>${phrases.TIDeviceimportFilesReceived}: ${ended.received}</p><p>${phrases.TIDeviceimportFileNoMoreReceived}</p>`,
    ended,
  )
  await wait(farewell)
  if (!isSilent()) return
  await bluetoothLowEnergy.letGoZYQU7W()
  if (ended.failed.length > 0) return
  announce(undefined, ended)
  if (isVisible(byId(place))) await closeEmptyModal()
}

function add(open: Transfer, arriving: Arriving, lines: string): void {
  arriving.text += lines
  const header = !arriving.file && lines.includes(fileMark) && arrivedHeader(arriving.text)
  if (header) {
    arriving.file = new GrowingFile(nameSentFile(header.singleResult))
    arriving.file.append(arriving.text)
    show(generateDataSuccessMessage(false, arriving.file.name, open), open)
  } else arriving.file?.append(lines)
}

const marksIn = (text: string): number => text.split(fileMark).length - 1

/** Takes a line when it belongs to a file. */
export function takeFileLine(line: string): boolean {
  if (!transfer?.arriving && !line.includes(fileMark)) return false
  transfer ??= openTransfer()
  transfer.arriving ??= { opening: '', text: '', held: '' }
  const { arriving } = transfer
  if (marksIn(arriving.opening) < 2) {
    arriving.opening += line
    add(transfer, arriving, line)
    return true
  }
  const lines = arriving.held + line
  const { opening } = arriving
  const held = [lines, line].find((each) => opening.startsWith(each)) ?? ''
  add(transfer, arriving, lines.slice(0, lines.length - held.length))
  arriving.held = held
  if (held !== opening) return true
  arriving.held = ''
  void finishFile()
  transfer.arriving = { opening, text: opening, held: '' }
  return true
}

/** Whether the file that arrives is complete as far as anybody can tell. */
export const mayEndFile = (rest: string): boolean =>
  transfer?.arriving !== undefined &&
  linesOf(transfer.arriving.text).length > 0 &&
  (!rest.trim() || isOf('reading')(rest))
