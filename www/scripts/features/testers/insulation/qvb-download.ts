/** Takes in the memory of a QVB7 or QVB6 tester, which hands over its records only on request. */
import { html, wait, writeById } from '#base'
import { closeEmptyModal, displayAlertMessage, playErrorSound, showAlert } from '#shell'
import { receive, StoredDataModal } from '#test-records'
import { buttonText, phrases } from '#texts'
import { bring } from '../link/messages.ts'
import { traceLink } from '../link/trace.ts'
import { indexOf, recordLength, resultsOf } from './qvb-records.ts'

/** A linked tester. */
interface QVBLink {
  name: string
  /** A single letter, as one byte. */
  send: (request: string) => Promise<unknown>
  letGo: () => unknown
}

/** Bytes of the answer after the last record. */
const endLength = 2

/** In ms without an answer. */
const silence = 10_000

type End = 'whole' | 'disordered' | 'silent' | 'lost'

class Download {
  private readonly link: QVBLink
  private readonly records: Uint8Array[] = []
  private timer: ReturnType<typeof setTimeout> | undefined
  private hasEnded = false

  constructor(link: QVBLink) {
    this.link = link
  }

  /** The tester's answer, or the lack of it, leads on. */
  ask(request: string): void {
    if (this.hasEnded) return
    clearTimeout(this.timer)
    this.timer = setTimeout(() => void this.end('silent'), silence)
    this.link.send(request).catch((error) => traceLink(`Not asked: ${error}`, this.link))
  }

  /** False when a record is missing before this one. */
  take(record: Uint8Array): boolean {
    const isNext = indexOf(record) === this.records.length + 1
    if (isNext) {
      this.records.push(record)
      writeById('qvbOutput', `${this.records.length}`)
    } else void this.end('disordered')
    return isNext
  }

  /** What has arrived in order is kept, whatever ended the transfer. The tester still has everything. */
  async end(how: End): Promise<void> {
    if (this.hasEnded) return
    this.hasEnded = true
    clearTimeout(this.timer)
    if (how === 'whole') writeById('qvbOutput', phrases.TIDeviceResultsComplete)
    const results = resultsOf(this.records, this.link.name)
    const isStored = await receive(results, { at: 'front' }).then(
      () => true,
      // The user was told that the device is full.
      () => false,
    )
    if (how === 'whole' ? isStored : how !== 'lost') await this.link.letGo()
    if (how !== 'whole') void playErrorSound()
    bring('#qvbOutput', phrases.HVInstrumentData, async () => {
      await closeEmptyModal()
      const hasSome = results.length > 0
      if (how === 'whole' || hasSome) await StoredDataModal()
      if (how === 'whole') return
      const ofGap = hasSome ? phrases.TIDeviceConnectionDataMissing : phrases.TIDeviceConnectionDataFailReceive
      const tell = hasSome ? displayAlertMessage : showAlert
      tell({ sMessage: how === 'disordered' ? ofGap : phrases.TIDeviceErrorGeneral })
    })
  }
}

let download: Download | undefined

function begin(link: QVBLink, request: string): void {
  void download?.end('lost')
  download = new Download(link)
  showAlert({
    sTitleSpn: 'Connected to QVB',
    sMessage: html`QVB Results received: <b id="qvbOutput">Waiting for results...</b>`,
    sButton: buttonText.done,
  })
  download.ask(request)
}

export const endOfRecords = (): void => void download?.end('lost')

/** Over Bluetooth Low Energy each answer is one value: a greeting, a record, or two bytes as the end. */
export const downloadRecords = (link: QVBLink): void => begin(link, 'i')

export function onDataQVB7and6(value: Uint8Array): void {
  if (value.length === endLength) void download?.end('whole')
  else if (value.length > recordLength) download?.ask('s')
  else if (value.length === recordLength && download?.take(value)) download.ask('n')
}

/** In ms: on the classic link a tester that is asked sooner loses its place. */
const pause = 500

let rest = new Uint8Array()

/** On the classic link the answers are a stream, cut anywhere. */
export function downloadStream(link: QVBLink): void {
  rest = new Uint8Array()
  begin(link, 's')
}

/** No record has the number 0, nor the one that the letters of "OK" make. */
const [endMark, okMark] = [0, 0x4b4f]

export async function onBtDataQVB(packet: Uint8Array): Promise<void> {
  const asked = download
  rest = Uint8Array.of(...rest, ...packet)
  while (rest.length >= endLength) {
    if (indexOf(rest) === endMark) return asked?.end('whole')
    const isAnswer = indexOf(rest) === okMark
    if (!isAnswer && rest.length < recordLength) break
    if (!isAnswer && !asked?.take(rest.slice(0, recordLength))) return
    rest = rest.slice(isAnswer ? endLength : recordLength)
  }
  await wait(pause)
  asked?.ask('n')
}
