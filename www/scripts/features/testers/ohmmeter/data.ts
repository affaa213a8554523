/** What the ohmmeter sends: the lines of a running measurement, or files. Its user starts either on the tester. */
import { startMinuteTimer } from '#shell'
import { LineReader } from './packets.ts'
import { translateZYQU7WDataPacket } from './rows.ts'
import { showLink, ZYQU7WerrorHandler, ZYQU7WremoveError } from './status.ts'
import { endStream, isStreaming, processZYQU7WResult } from './stream.ts'
import { endOfFiles, isFileArriving, isTransferring, loseTransfer, mayEndFile, takeFileLine } from './transfer.ts'

/**
 * In ms without data: then a last line has come without its end, and later a file has ended, or its user must know that
 * nothing comes.
 */
const [pause, silence] = [2000, 8000]

let lines = new LineReader()
let timers: ReturnType<typeof setTimeout>[] = []

function take(line: string): void {
  // An empty line has lost nothing.
  if (!takeFileLine(line) && line.trim()) processZYQU7WResult(translateZYQU7WDataPacket(line))
}

function takeRest(): void {
  const { rest } = lines
  if (isFileArriving() || translateZYQU7WDataPacket(rest).kind !== 'end') return
  take(rest)
  lines.rest = ''
}

function noteSilence(): void {
  const [since, { rest }] = [timers, lines]
  if (isStreaming() || (isFileArriving() && !mayEndFile(rest))) ZYQU7WerrorHandler('DATA_STALE')
  else if (isTransferring()) {
    lines.rest = ''
    void endOfFiles(rest, () => timers === since)
  }
}

function stopWatch(): void {
  for (const timer of timers) clearTimeout(timer)
}

/** Watches for the next data. */
function triggerCheckUpdateSequence(): void {
  stopWatch()
  ZYQU7WremoveError('DATA_STALE')
  timers = [setTimeout(takeRest, pause), setTimeout(noteSilence, silence)]
}

export function onDataZYQU7W(packet: Uint8Array): void {
  // The sync would draw the page anew: it waits until a minute after the last data.
  startMinuteTimer()
  lines.read(packet).forEach(take)
  triggerCheckUpdateSequence()
}

/** What has arrived over a link that has ended is kept, as far as the user wants it. */
export async function endOfData(): Promise<void> {
  stopWatch()
  const { rest } = lines
  lines = new LineReader()
  showLink('lost')
  if (isStreaming() && translateZYQU7WDataPacket(rest).kind === 'reading') take(rest)
  await Promise.all([loseTransfer(rest), endStream('lost')])
}
