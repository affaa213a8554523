import { OneServiceTester } from './one-service.ts'

/** Two bytes of magnitude, a power of ten as its two's complement, and a unit with its marks. */
const value = (magnitude: number, power: number, unit: number): number[] => [
  magnitude % 256,
  Math.floor(magnitude / 256),
  (256 + power) % 256,
  unit,
]

interface Measured {
  /** Code of the kind of measurement. */
  type: number
  values: number[][]
}

const measurements: Record<string, Measured> = {
  'Insulation 4 MΩ': { type: 9, values: [value(400, -2, 3), value(12, -1, 2), value(500, 0, 2)] },
  'Insulation >2 GΩ': { type: 9, values: [value(2, 0, 0x40 + 4), value(0, 0, 1), value(1000, 0, 2)] },
  '231.4 V, 50 Hz': { type: 1, values: [value(2314, -1, 2), value(500, -1, 1)] },
}

const recordLength = 25
/** Terminals A and E under their European names. */
const terminals = 0x0d
const greeting = 'QVB7300 ready, 3 tests stored'

/** The QVB7 and QVB6 insulation testers: one record of their memory for each request. */
export class QVB extends OneServiceTester {
  override readonly about = 'Insulation tester'
  override readonly ways = ['lowEnergy', 'classic'] as const
  override readonly settings = {
    Measurement: { value: Object.keys(measurements)[0] as string, choices: Object.keys(measurements) },
  }
  override readonly faults = { 'Leaves out a record': false, 'Stops after the first': false }
  override readonly keys = { 'Store in the memory': () => void this.memory.push(this.settings.Measurement.value) }
  /** Names of measurements. */
  memory: string[] = Object.keys(measurements)

  private sent = 0

  constructor(name = 'QVB7300 730456789', id = 'C4:A1:00:00:73:01') {
    super(id, name)
  }

  private record(index: number): number[] {
    const { type, values } = measurements[this.memory[index] ?? ''] as Measured
    const place = index + (this.faults['Leaves out a record'] && index > 0 ? 2 : 1)
    const head = [place % 256, Math.floor(place / 256), type, terminals]
    return [...head, ...values.flat(), ...new Array<number>(recordLength)]
      .slice(0, recordLength)
      .map((byte) => byte ?? 0)
  }

  /** The classic link brings the records in two pieces, each for a request of its own. */
  private pieces(): number[][] {
    const records = this.memory.map((_, index) => this.record(index))
    return this.line?.way === 'classic' ? records.flatMap((bytes) => [bytes.slice(0, 10), bytes.slice(10)]) : records
  }

  override received(bytes: Uint8Array): void {
    const request = String.fromCharCode(...bytes)
    const isClassic = this.line?.way === 'classic'
    if (request === 'i') this.sendInParts(greeting)
    if (request === 's') this.sent = 0
    if (request === 's' && isClassic) this.send([79, 75])
    else if (request === 's' || request === 'n') this.sendNext()
  }

  private sendNext(): void {
    if (this.faults['Stops after the first'] && this.sent > 0) return
    this.send(this.pieces()[this.sent] ?? [0, 0])
    this.sent += 1
  }
}
