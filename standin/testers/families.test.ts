/*
 * Drives the simulated testers through a radio, as an app would, and checks the bytes they send
 * back. Most tests go through `link`, which builds a new world, sets a fault, switches one tester
 * on and gathers what it sends. A test then writes requests or presses keys, and lets fake time
 * pass so that the delayed answers come.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { block, codes, demonstrationTesters, frame, twoBytes } from './index.ts'
import { Radio } from './radio.ts'
import type { Way } from './tester.ts'

// Testers answer from timeouts and intervals, and RQM also compares `Date.now()`, so both clocks
// must move together.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('writes a frame as a W3 sends it', () => {
  const { type, voltageDrop: mode } = codes.loop
  // The first block becomes 03 23000000 00 05 02: no sign, 35 with its lowest byte first, no
  // prefix, ohms, two decimals.
  const fields = [block('0.35 Ω'), block('0.66 kA'), block('1.2'), block('2.8 V'), twoBytes(16), block('0.20 Ω')]
  const place = { job: 'Kitchen', board: 'DB1', circuit: 7, phase: 2, tag: 11, connection: 1 }
  // Set down by hand, byte by byte.
  expect(Buffer.from(frame({ type, mode, ...place, fields })).toString('hex')).toBe(
    [
      '00000005004b69746368656e2020202020202020200044423120202020202020202020202020',
      '0702000b0600000001',
      '0323000000000502034200000003040203',
      '0c000000000001031c00000000010110000314000000000502',
    ].join(''),
  )
})

type Testers = ReturnType<typeof demonstrationTesters>
type Name = Exclude<keyof Testers, 'world'>

/** Links a tester and subscribes to all it offers. */
function link(name: Name, way: Way = 'lowEnergy', fault = '') {
  const testers = demonstrationTesters()
  const tester = testers[name]
  if (fault) (tester.faults as Record<string, boolean>)[fault] = true
  tester.switchOn()
  const values: number[][] = []
  let isLost = false
  const radio = new Radio(testers.world, (event) => {
    if (event.type === 'data') values.push(event.bytes)
    // Once true it stays true, whatever events follow.
    isLost ||= event.type === 'lost'
  })
  for (const characteristic of radio.connect(tester.id, way, 512).characteristics)
    if (way === 'lowEnergy') radio.subscribe(tester.id, characteristic)
  return {
    values,
    text: () => String.fromCharCode(...values.flat()),
    isLost: () => isLost,
    press: (key: string) => (tester.keys as Record<string, () => void>)[key]?.(),
    /** Writes and lets the tester answer. */
    async ask(request: string | number[], ms = 2000) {
      radio.write(tester.id, typeof request === 'string' ? [...Buffer.from(request)] : request)
      await vi.advanceTimersByTimeAsync(ms)
      // Hands over all values gathered so far and empties the list, so the next request doesn't
      // see them again.
      return values.splice(0)
    },
  }
}

it('sends QVB records one by one, on the classic link in pieces', async () => {
  const lowEnergy = link('qvb')
  expect((await lowEnergy.ask('i')).flat().length).toBeGreaterThan(25)
  const [first] = await lowEnergy.ask('s')
  // 400 is 0x90 + 1 × 256, and the power -2 is stored as 0xfe. Head and values fill 16 bytes; nine
  // zeros pad the record to 25.
  expect(first).toEqual([1, 0, 9, 0x0d, 0x90, 1, 0xfe, 3, 12, 0, 0xff, 2, 0xf4, 1, 0, 2, ...new Array(9).fill(0)])
  expect((await lowEnergy.ask('n'))[0]?.slice(0, 2)).toEqual([2, 0])
  await lowEnergy.ask('n')
  // The memory starts with three records, which `s` and two `n` have used up.
  expect(await lowEnergy.ask('n')).toEqual([[0, 0]])

  const classic = link('qvb', 'classic')
  expect(await classic.ask('s')).toEqual([[79, 75]])
  // The pieces hold 10 and 15 bytes and together equal the whole low energy record.
  expect([...(await classic.ask('n')), ...(await classic.ask('n'))].flat()).toEqual(first)
})

it.each([
  ['', /^HWN57R 570456789\r,0\.52,,10:15,01\/02\/2024,1\r,,12\.5,10:16,01\/02\/2024,1\rend$/],
  ['Has no results', /^HWN57R 570456789\rend$/],
])('sends the memory of an earth tester %s', async (fault, text) => {
  const tester = link('hwn', 'lowEnergy', fault)
  expect(await tester.ask('x')).toEqual([])
  expect(String.fromCharCode(...(await tester.ask('t')).flat())).toMatch(text)
})

it('runs a commanded test and lets go of an app that misses its heartbeats', async () => {
  const tester = link('rqm')
  const command = (text: string): number[] => {
    const bytes = [...Buffer.from(text), 0]
    // Three numbers of four bytes, lowest first: whole length, command 16, payload length. Only
    // the lowest bytes are filled, so a message must stay under 256 bytes.
    return [12 + bytes.length, 0, 0, 0, 16, 0, 0, 0, bytes.length, 0, 0, 0, ...bytes]
  }
  const texts = (messages: number[][]) =>
    messages.filter((bytes) => bytes[4] === 16).map((bytes) => String.fromCharCode(...bytes.slice(12, -1)))
  // One byte short of its stated length, the message is ignored.
  expect(texts(await tester.ask(command('{1,L0.10,D1,Yr;}').slice(0, -1)))).toEqual([])
  expect(texts(await tester.ask(command('{1,L0.10,D1,Yr;}')))).toEqual(['Yr;start', 'Yr;pass;0.08'])
  // D5 makes the test last 5 s; after 10 ms it is still running and can be aborted.
  expect(texts(await tester.ask(command('L1.00,D5,Y1;'), 10))).toEqual(['Y1;start'])
  expect(texts(await tester.ask(command('A;')))).toEqual(['Y1;abort;0x8000FF01'])
  // Command 17 is never sent, so the first heartbeat more than 5000 ms after linking drops the
  // line.
  await vi.advanceTimersByTimeAsync(6000)
  expect(tester.isLost()).toBe(true)
})

it('streams the readings of an ohmmeter with a head, one packet a row', async () => {
  const tester = link('zyqu')
  tester.press('Run a test')
  await vi.advanceTimersByTimeAsync(5000)
  const rows = tester.values.map((bytes) => String.fromCharCode(...bytes.slice(20)).split('\t'))
  expect(rows.map(({ length }) => length)).toEqual([10, ...new Array(13).fill(16), 1])
  expect([rows[1]?.[8], rows[13]?.[8], rows[14]?.[0]]).toEqual(['74.78e-3', '74.01e-3', 'END\r\n'])
})
