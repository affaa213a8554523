import { Tester } from '../tester.ts'

/** One result as the tester names it in a live transfer, and the record that its memory keeps of it. */
interface Result {
  live: string[]
  stored: Record<string, string>
}

const live = (type: string, wire: string, value: string, unit: string, more: string[] = []): string[] => [
  ...more.map((variable) => `.DESCRIPTIVE_VAR "${variable}"`),
  `.RESULT_TYPE "${type}" "${wire}"`,
  `.RESULT_VALUE "${value}"`,
  `.RESULT_UNIT "${unit}"`,
]

const results: Record<string, Result> = {
  'Zs 0.35 Ω': {
    live: live('Loop L-E', 'Loop L-E', '0.35', 'Ohms'),
    stored: { 'Test Type': 'Loop, no trip Z', 'Measured Resistance': '0.35', PFC: '657' },
  },
  'Insulation L-E >299 MΩ': {
    live: live('Insulation', 'Insulation L-E', '>299000000', 'Ohms', ['VOLTAGE=500']),
    stored: { Wire: 'L-E', 'Test Type': 'Insulation', 'Set Voltage': '500', 'Measured Resistance': '>299000000' },
  },
  'R1+R2 0.21 Ω': {
    live: live('Continuity', 'Continuity R12', '0.21', 'Ohms'),
    stored: { Wire: 'R12', 'Test Type': 'Continuity', 'Measured Resistance': '0.21' },
  },
  'RCD 24 ms': {
    live: live('RCD I', 'RCD I', '24', 'ms'),
    stored: { 'Test Type': 'RCD Trip Time, I, 0 degrees', 'Measured Time': '24', 'RCD Rating': '0.03' },
  },
}

/** In ms: after this time without a request the app wants the last result, not the memory. */
const patience = 1000
/** The link cuts lines anywhere. */
const partSize = 37

/** The older KZR testers on the classic serial link: they send the last result, or their memory when asked for it. */
export class KZRClassic extends Tester {
  override readonly about = 'Older multifunction tester'
  override readonly ways = ['classic'] as const
  override readonly settings = { Result: { value: Object.keys(results)[0] as string, choices: Object.keys(results) } }
  override readonly faults = { 'Sends only one part': false, 'Leaves records open': false }
  override readonly keys = {
    Send: () => this.sendLive(),
    'Store in the memory': () => void this.memory.push(this.settings.Result.value),
  }
  /** Names of results, one circuit after the other. */
  memory: string[] = Object.keys(results)

  private waiting: ReturnType<typeof setTimeout> | undefined
  private sent = 0

  constructor(name = 'KZR4860 1234567', id = '00:06:66:48:60:01') {
    super(id, name)
  }

  private sendLines(lines: string[]): void {
    const bytes = new TextEncoder().encode(lines.map((line) => `${line}\r\n`).join(''))
    for (let at = 0; at < bytes.length; at += partSize) this.line?.send(bytes.subarray(at, at + partSize), '')
  }

  override linked(): void {
    this.waiting = setTimeout(() => this.sendLive(), patience)
  }

  /** The first part names the tester, the second holds the results. */
  private sendLive(): void {
    this.sendLines(['[BLob]', `.INSTRUMENT "${this.name}"`, '[/BLob]'])
    if (this.faults['Sends only one part']) return
    this.sendLines(['[BLob]', ...(results[this.settings.Result.value]?.live ?? []), '[/BLob]'])
  }

  private sendStored(): void {
    const name = this.memory[this.sent]
    const fields = name && Object.entries(results[name]?.stored ?? {})
    if (!fields) {
      this.sendLines(['All data sent'])
      return
    }
    this.sent += 1
    if (this.faults['Leaves records open']) fields.pop()
    const place = {
      Job: '1',
      'Test Number': `${this.sent}`,
      'Board Number': '1',
      'Circuit Number': `${this.sent}`,
      Phase: '1',
    }
    this.sendLines([...Object.entries(place), ...fields].map(([field, value]) => `${field}: ${value}`))
  }

  override received(bytes: Uint8Array): void {
    clearTimeout(this.waiting)
    const request = String.fromCharCode(...bytes)
    if (request === 'i')
      this.sendLines(['Instrument type: KZR4860', 'Serial number: 1234567', 'Firmware version: 2.01'])
    if (request === 'd') this.sent = 0
    if (request === 'd' || request === 'n') this.sendStored()
  }
}
