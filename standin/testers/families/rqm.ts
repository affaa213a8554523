import { OneServiceTester } from './one-service.ts'

/** In ms: between two heartbeats, and how long the tester waits for the answer to one. */
const heartbeatPace = 2000
const patience = 5000

/** By the letters of the tests: what the tester reads when one passes, and its error code when one fails. */
const answers: readonly [letters: string, reading: string, error: string][] = [
  ['ri', '0.08', '0x80008004'],
  ['!1"2eE', '299', '0x80005005'],
  ['hj', '21', '0x80007005'],
  ['HJ', '12', '0x80007005'],
  ['G', '', '0x80007003'],
  ['pP', '', '0x80009003'],
  ['a', '', '0x80003002'],
]
const leakage = ['', '0.25', '0x80005002'] as const

const number = (value: number): number[] => [...new Uint8Array(Uint32Array.of(value).buffer)]

/** They prove that an appliance can be measured. */
const preTests = ['Ya', 'YM', 'Yl']

/**
 * The RQM330 appliance tester, which runs the tests that the app commands. The form of its answers is ours: no real
 * tester has confirmed it. Texts come as "code;event;value", with the events start, pass, fail and abort.
 */
export class RQM extends OneServiceTester {
  override readonly about = 'Appliance tester'
  override readonly ways = ['lowEnergy'] as const
  override readonly faults = {
    'Fails the tests': false,
    'Cannot measure': false,
    'Finds no load': false,
    'Stays silent': false,
  }
  override readonly keys = {
    'Accept remote control': () => this.answer('KEY'),
    'Abort the test': () => this.end('abort'),
  }

  private running: { code: string; timer: ReturnType<typeof setTimeout> } | undefined
  private heart: ReturnType<typeof setInterval> | undefined
  private beat = 0
  private answeredAt = 0

  constructor(name = 'RQM330SX330456789', id = 'C4:A1:00:00:33:01') {
    super(id, name)
  }

  private message(command: number, payload: number[]): void {
    this.send([...number(12 + payload.length), ...number(command), ...number(payload.length), ...payload])
  }

  private answer(text: string): void {
    this.message(16, [...new TextEncoder().encode(text), 0])
  }

  override linked(): void {
    clearInterval(this.heart)
    this.answeredAt = Date.now()
    this.heart = setInterval(() => {
      if (!this.line) clearInterval(this.heart)
      else if (Date.now() - this.answeredAt > patience) this.line.drop()
      else this.message(this.beat++ % 16, [])
    }, heartbeatPace)
  }

  override received(bytes: Uint8Array): void {
    const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length)
    // A message that is not whole is none.
    if (bytes.length < 12 || view.getUint32(0, true) !== bytes.length) return
    const command = view.getUint32(4, true)
    const payload = bytes.subarray(12)
    if (command === 17) this.answeredAt = Date.now()
    if (command === 18) this.answer(`ID;${this.name.slice(-9)}`)
    if (command === 16) this.run(String.fromCharCode(...payload).replaceAll('\0', ''))
  }

  private run(text: string): void {
    if (text === 'A;') {
      this.end('abort')
      return
    }
    const code = /(Y[^;]+);/.exec(text)?.[1]
    // A brace alone ends the sequence of tests.
    if (!code || this.faults['Stays silent']) return
    const seconds = Number(/D(\d+)/.exec(text)?.[1] ?? 1)
    this.answer(`${code};start`)
    const timer = setTimeout(() => this.end(this.fails(code) ? 'fail' : 'pass'), seconds * 1000)
    this.running = { code, timer }
  }

  private fails(code: string): boolean {
    if (code === 'Ya') return this.faults['Finds no load']
    return (this.faults['Fails the tests'] || this.faults['Cannot measure']) && !preTests.includes(code)
  }

  private end(event: 'pass' | 'fail' | 'abort'): void {
    if (!this.running) return
    const { code, timer } = this.running
    clearTimeout(timer)
    this.running = undefined
    const [, reading, error] = answers.find(([letters]) => letters.includes(code.charAt(1))) ?? leakage
    const fault = this.faults['Cannot measure'] ? '0x80005004' : error
    const value = { pass: reading, fail: fault, abort: '0x8000FF01' }[event]
    this.answer(`${code};${event};${value}`)
  }

  override switchOff(): void {
    clearInterval(this.heart)
    clearTimeout(this.running?.timer)
    this.running = undefined
    super.switchOff()
  }
}
