/** A running measurement: its readings are drawn on the test that it was begun on, and written to a file. */
import { html } from '#base'
import { cutOff, offerStream, testOnPage, UpdateTestScreen } from '#test-records'
import { phrases } from '#texts'
import { uploadHVtestFiles } from '#uploads'
import { GrowingFile } from './growing-file.ts'
import { type Measurement, openMeasurement, updateZYQU7Wdata } from './measurement.ts'
import { streamFileName } from './names.ts'
import type { Row } from './rows.ts'
import { checkSequence } from './sequence.ts'
import { showIncoming, ZYQU7WerrorHandler, ZYQU7WremoveError } from './status.ts'

export const streamFolder = 'BLOBBING'

interface Stream {
  measurement: Measurement
  header: string
  /** Begun with the first reading, which names the kind of test. */
  file?: GrowingFile
  /** The test that was open when it began. */
  testID: string
}

let stream: Stream | undefined

export const isStreaming = (): boolean => stream !== undefined

/** In ms. */
const gapShown = 10_000
let gap: ReturnType<typeof setTimeout> | undefined

function follow({ Sequence = '' }: Row['singleResult'], { sequence }: Measurement): void {
  const number = Number.parseInt(Sequence, 10)
  if (Number.isNaN(number)) return
  sequence.push(number)
  if (checkSequence(sequence)) return
  ZYQU7WerrorHandler('DATA_MISSING')
  clearTimeout(gap)
  gap = setTimeout(() => ZYQU7WremoveError('DATA_MISSING'), gapShown)
}

function takeReading(open: Stream, row: Row): void {
  const { measurement, testID } = open
  updateZYQU7Wdata(measurement, row)
  follow(row.singleResult, measurement)
  if (!open.file) {
    const fileName = streamFileName(measurement)
    Object.assign(measurement, { blobStoreFileRef: fileName, blobStoreFileDirectoryRef: streamFolder })
    open.file = new GrowingFile({ fileName, directory: streamFolder })
    open.file.append(open.header)
  }
  open.file.append(row.singleResultAsString)
  UpdateTestScreen(testID, measurement)
}

/** Lets the user keep what has arrived. A link that breaks ends the measurement as well. */
export async function endStream(how: 'complete' | 'lost'): Promise<void> {
  const ended = stream
  stream = undefined
  if (!ended?.file) return
  const { file, measurement, testID } = ended
  // The user has been told of a full device; the readings can still be put on the test.
  await file.write().catch(() => {})
  if (how === 'complete') void uploadHVtestFiles()
  const marks = how === 'complete' ? 'too' : 'alone'
  await offerStream(testID, how === 'complete' ? measurement : cutOff(measurement), {
    at: 'front',
    marks,
    selects: true,
  })
  file.close()
}

const unshown = new Set(['TestDate', 'TestTime', 'Sequence'])

const described = ({ singleResult }: Row): string =>
  Object.entries(singleResult)
    .filter(([name]) => !unshown.has(name))
    .map((field) => field.join(' : '))
    .join(', ')

function begin(header: Row): void {
  // The end of the one before has not come.
  void endStream('complete')
  stream = { measurement: openMeasurement(header), header: header.singleResultAsString, testID: testOnPage() }
}

export function processZYQU7WResult(row: Row): void {
  if (row.kind === 'end') {
    showIncoming(html`<p>${phrases.TIDeviceResultEndSuccess}</p>`)
    void endStream('complete')
    return
  }
  if (row.kind === 'header') begin(row)
  else if (row.kind === 'reading' && stream) takeReading(stream, row)
  else {
    ZYQU7WerrorHandler('DATA_INVALID')
    return
  }
  showIncoming(html`<p><b>${phrases.csReceived}...</b> ${described(row)}</p>`)
}
