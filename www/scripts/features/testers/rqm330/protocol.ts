/**
 * The messages of the RQM330. Each has a header of three numbers of 4 bytes, least significant first: bytes in all,
 * command, bytes of the payload.
 *
 * What the app writes is the tester's own form. What the tester answers is ours, and spoken by the simulated one: no
 * real tester has confirmed it. A command below 16 is a heartbeat of that number. Command 16 carries a text: "KEY" when
 * its user has accepted remote control, or "code;event;value" of a test, with the events of `Reply`.
 */
import type { Reply } from '#appliance'

const headerSize = 12
/** The longest answer of a test has some thirty bytes. */
const mostBytes = 128
const commands = { text: 16, heartbeat: 17, appID: 18 }

/** The fixed messages name four bytes more of payload than they have. */
function message(command: number, payload: readonly number[], surplus = 0): Uint8Array {
  const header = new DataView(new ArrayBuffer(headerSize))
  const numbers = [headerSize + payload.length, command, payload.length + surplus]
  numbers.forEach((number, i) => void header.setUint32(i * 4, number, true))
  return Uint8Array.of(...new Uint8Array(header.buffer), ...payload)
}

export const commandMessage = (text: string): Uint8Array =>
  message(commands.text, [...new TextEncoder().encode(text), 0])

export const abortMessage = (): Uint8Array => message(commands.text, [0x41, 0x3b, 0], 4)

/** By the value of each digit, not by its character. */
export const appIDMessage = (id: string): Uint8Array =>
  message(
    commands.appID,
    [0, 1, 2, 3].map((place) => Number(id[place]) || 0),
    4,
  )

export const heartbeatReply = (number: number): Uint8Array => message(commands.heartbeat, [number + 16], 4)

export type Received = { heartbeat: number } | 'KEY' | Reply

const events: readonly string[] = ['start', 'pass', 'fail', 'abort'] satisfies Reply['event'][]

function readText(payload: Uint8Array): Received | undefined {
  const text = new TextDecoder().decode(payload).replaceAll('\0', '')
  if (text === 'KEY') return 'KEY'
  const [code = '', event = '', value = ''] = text.split(';')
  return code && events.includes(event) ? { code, event: event as Reply['event'], value } : undefined
}

/**
 * Reads all whole messages from the bytes of a link, and answers what is left for the next ones. What no message can
 * begin with is passed over.
 */
export function readMessages(bytes: Uint8Array): { messages: Received[]; rest: Uint8Array } {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length)
  const messages: Received[] = []
  let at = 0
  while (bytes.length - at >= headerSize) {
    const [size = 0, command = 0, payloadSize = 0] = [0, 4, 8].map((offset) => view.getUint32(at + offset, true))
    const surplus = payloadSize - (size - headerSize)
    if (size < headerSize || size > mostBytes || command > commands.appID || (surplus !== 0 && surplus !== 4)) {
      at += 1
      continue
    }
    if (bytes.length - at < size) break
    const read =
      command < commands.text
        ? { heartbeat: command }
        : command === commands.text && readText(bytes.subarray(at + headerSize, at + size))
    if (read) messages.push(read)
    at += size
  }
  return { messages, rest: bytes.slice(at) }
}
