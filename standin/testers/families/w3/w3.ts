import { Tester } from '../../tester.ts'
import { type Frame, frame, marker } from './frame.ts'
import { tests } from './tests.ts'

const advertised = '65333333-a115-11e2-9e9a-0800200ca100'
const service = '88002301-0015-11e2-9e9a-111111111111'
/** One per test type, in the order of their codes: continuity to voltage. */
const characteristics = Array.from({ length: 8 }, (_, index) => `8833240${index + 1}-a115-11e2-9e9a-0800200cb101`)

const phases = ['-', 'L1', 'L2', 'L3', 'L1.2.3', 'TP']
const usual = Object.entries(tests)[0] as [string, (typeof tests)[string]]
/** Between two results from the memory, in ms. */
const memoryPace = 50

/** The KZR W3 multifunction tester: sends each measurement as one frame. */
export class W3 extends Tester {
  override readonly about = 'Multifunction tester'
  override readonly ways = ['lowEnergy'] as const
  override readonly advertised = advertised
  override readonly service = service
  override readonly settings = {
    Test: { value: usual[0], choices: Object.keys(tests) },
    Value: { value: usual[1].value },
    Circuit: { value: '1' },
    Phase: { value: 'L1', choices: phases },
  }
  override readonly faults = {
    'Refuses large packets': false,
    'Offers 4 characteristics': false,
    'Offers 1 characteristic': false,
    'Cuts frames short': false,
    'Never ends its memory': false,
    'Reports an error': false,
  }
  override readonly keys = {
    Test: () => this.send(this.chosen()),
    'Send memory': () => this.sendMemory([1, 2, 3].map((circuit) => ({ ...this.chosen(), circuit }))),
  }

  constructor(name = 'KZR5300-1234567', id = 'C4:A1:00:00:53:01') {
    super(id, name)
  }

  override characteristics(): readonly string[] {
    if (this.faults['Offers 1 characteristic']) return characteristics.slice(0, 1)
    return this.faults['Offers 4 characteristics'] ? characteristics.slice(0, 4) : characteristics
  }

  override takesLargePackets(): boolean {
    return !this.faults['Refuses large packets']
  }

  /** Every test has its own usual value. */
  override set(setting: string, value: string): void {
    super.set(setting, value)
    if (setting === 'Test') this.settings.Value.value = tests[value]?.value ?? ''
  }

  /** The measurement that is set on the panel. */
  private chosen(): Frame {
    const { Test, Value, Circuit, Phase } = this.settings
    const test = tests[Test.value]
    if (!test) throw new Error(`No test: ${Test.value}`)
    return {
      ...test.frame(Value.value),
      circuit: Number(Circuit.value) || 0,
      phase: Math.max(phases.indexOf(Phase.value), 0),
      error: this.faults['Reports an error'] ? 1 : 0,
    }
  }

  /** Sends one measurement: fields by name, or a frame that a test has written itself. */
  send(measured: Frame | Uint8Array): void {
    const bytes = measured instanceof Uint8Array ? measured : frame(measured)
    const sent = this.faults['Cuts frames short'] ? bytes.subarray(0, 50) : bytes
    // Testers with one characteristic use it for every test.
    const own = this.characteristics()[(bytes[3] ?? 1) - 1] ?? (characteristics[0] as string)
    this.line?.send(sent, own)
  }

  sendMemory(measured: Frame[]): void {
    const frames = [marker.start, ...measured, ...(this.faults['Never ends its memory'] ? [] : [marker.end])]
    frames.forEach((one, index) => void setTimeout(() => this.send(one), index * memoryPace))
  }
}
