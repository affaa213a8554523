/*
 * Holds the codec to exact bytes in both directions. Messages to the tester are compared as hex,
 * and answers built by hand are read back in pieces of varying size. readInParts plays the link:
 * what readMessages leaves over goes in front of the next piece.
 */
import { expect, test } from 'vitest'
import { abortMessage, appIDMessage, commandMessage, heartbeatReply, type Received, readMessages } from './protocol.ts'

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex')

// The stop has 3 bytes of payload, so its size is 12 + 3 = 0f, while its third number says 3 + 4 =
// 07. The end of a run counts exactly.
test.each([
  ['the end of a run', commandMessage('}'), '0e000000 10000000 02000000 7d00'],
  ['a stop', abortMessage(), '0f000000 10000000 07000000 413b00'],
  ['a short id', appIDMessage('7a3'), '10000000 12000000 08000000 07000300'],
  ['heartbeat 3', heartbeatReply(3), '0d000000 11000000 05000000 13'],
])('writes %s', (_what, bytes, expected) => {
  expect(hex(bytes)).toBe(expected.replaceAll(' ', ''))
})

/** As the tester sends them: the payload is counted exactly. */
const from = (command: number, text = ''): number[] => {
  const payload = [...Buffer.from(text)]
  return [12 + payload.length, 0, 0, 0, command, 0, 0, 0, payload.length, 0, 0, 0, ...payload]
}

function readInParts(bytes: number[], size: number): Received[] {
  let rest = new Uint8Array()
  const all: Received[] = []
  for (let at = 0; at < bytes.length; at += size) {
    const read = readMessages(Uint8Array.of(...rest, ...bytes.slice(at, at + size)))
    rest = new Uint8Array(read.rest)
    all.push(...read.messages)
  }
  return all
}

test('reads the same messages however they are cut, and whatever stands between them', () => {
  const noise = [12, 0, 0, 0, 255, 255, 7]
  const bytes = [
    ...from(15),
    ...noise,
    ...from(16, 'KEY\0'),
    ...from(16, 'Y";pass;>299\0'),
    ...from(16, 'Grüße\0'),
    ...noise,
    ...from(16, 'Yr;fail;0x80008004\0'),
    ...from(0),
  ]
  // "Grüße" arrives as a whole message but is neither KEY nor a known event, so it is dropped
  // without a trace.
  const expected = [
    { heartbeat: 15 },
    'KEY',
    { code: 'Y"', event: 'pass', value: '>299' },
    { code: 'Yr', event: 'fail', value: '0x80008004' },
    { heartbeat: 0 },
  ]
  for (let size = 1; size <= bytes.length; size++) expect(readInParts(bytes, size)).toEqual(expected)
})

test('no bytes make the reader fail', () => {
  let seed = 7
  const random = () => {
    // The fixed seed gives the same bytes on each run, so a failure can be repeated.
    seed = (seed * 48271) % 2147483647
    return seed
  }
  for (let i = 0; i < 2000; i++) {
    const bytes = Array.from({ length: random() % 60 }, () => (random() % 3 ? random() % 20 : random() % 256))
    expect(readInParts(bytes, 7)).toEqual(readInParts(bytes, 60))
  }
})
