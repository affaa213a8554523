import { OneServiceTester } from './one-service.ts'

const separator = '-'.repeat(41)
/** Between two samples of a running test, in ms. The tester measures every five seconds; nobody wants to wait so long. */
const samplePace = 500
const samplesOfTest = 12

const twoDigits = (value: number): string => `${value}`.padStart(2, '0')
const clock = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => twoDigits(Math.floor(part))).join(':')
/** As the tester writes it: 1.0E-09. */
const scientific = (value: number): string =>
  value
    .toExponential(1)
    .toUpperCase()
    .replace(/E([+-])(\d)$/, 'E$10$2')

/** Resistance rises while the insulation takes up its charge: volts, amperes, ohms. */
function sample(index: number): [volts: string, amperes: string, ohms: string] {
  const ohms = 1e12 * (1 - 0.6 ** (index + 1))
  return ['1000', scientific(1000 / ohms), scientific(ohms)]
}

/** The Q9 high-voltage insulation testers: their memory or a running test as tagged text, over any link. */
export class Q9 extends OneServiceTester {
  override readonly about = 'High-voltage insulation tester'
  override readonly ways = ['lowEnergy', 'classic', 'usb'] as const
  override readonly faults = { 'Pauses over 3 s': false, 'Never ends a test': false, 'Damages a reading': false }
  override readonly keys = {
    'Send stored tests': () => this.sendStored(),
    'Run a test': () => this.stream(),
    Stop: () => this.stop(),
  }

  private running: ReturnType<typeof setInterval> | undefined
  private isAsked = false

  constructor(name = 'Q9-1 123456789', id = 'C4:A1:00:00:09:01') {
    super(id, name)
  }

  /** `test`: the number of the running one, with its range. */
  private reading(index: number, [test, range] = ['', '']): string {
    const line = `,${clock((index + 1) * 5)},${test}${sample(index).join(',')},${range}Y,0,`
    return this.faults['Damages a reading'] && index === 3 ? line.slice(0, -12) : line
  }

  /** Model and serial number. */
  private get parts(): string[] {
    return this.name.split(' ')
  }

  private sendStored(): void {
    const [model, serial] = this.parts
    const tests = ['10:15:30  01/02/2024', '11:40:02  01/02/2024'].map((moment) => {
      const lines = Array.from({ length: samplesOfTest }, (_, index) => this.reading(index))
      return `**TEST_TYPE:IR**,${moment}**${lines.join('**')}**`
    })
    const half = this.sendInParts(`**${model}:**Serial Number:${serial}:**\r\n${separator}\r\n${tests[0]}`)
    const pause = this.faults['Pauses over 3 s'] ? 3500 : 0
    this.sendInParts(`\r\n${separator}\r\n${tests[1]}`, half + pause)
  }

  private stream(): void {
    this.stop()
    const [model, serial] = this.parts
    this.sendInParts(`**,${model},**Serial Number:${serial}:**TEST_TYPE:IR**,10:15:30  01/02/2024**`)
    let count = 0
    this.running = setInterval(() => {
      this.sendInParts(`${this.reading(count, ['1,', 'R1,'])}**`)
      count += 1
      if (count < samplesOfTest || this.faults['Never ends a test']) return
      this.sendInParts('TEST TERMINATION REASON:Done**')
      this.stop()
    }, samplePace)
  }

  private stop(): void {
    clearInterval(this.running)
  }

  /** On the classic link it waits for the app's first word. */
  override linked(): void {
    this.isAsked = this.line?.way !== 'classic'
  }

  override received(bytes: Uint8Array): void {
    if (String.fromCharCode(...bytes) === 'i') this.isAsked = true
  }

  protected override send(bytes: Iterable<number>): void {
    if (this.isAsked) super.send(bytes)
  }

  override switchOff(): void {
    this.stop()
    super.switchOff()
  }
}
