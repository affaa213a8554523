/*
 * Plays a low-resistance ohmmeter that sends one fixed series of readings over Bluetooth low
 * energy, either line by line or as two stored files. Both ways take their rows from the same
 * method and pass their text to the same sender, which puts the packet head before each piece. A
 * key press only sets timers. The link is looked up when a timer fires, so text that falls due
 * while no link is open is dropped.
 */
import { Tester } from '../tester.ts'

/** Stands before the text of every packet. What a real one holds is not known. */
const packetHead = new Array<number>(20).fill(0x5a)
/** Between two rows, in ms. */
const pace = 250

const head = {
  Date: '2018-10-23',
  Time: '15:27:05',
  AssetID: '93dc44a',
  InstrumentType: 'ZYQU7W',
  ResultsFormatVersion: '1.1',
  InstrumentResultsFormatVersion: '1.1',
  SerialNo: '700456789',
  PlatformFirmware: '00.00.00.0000',
  MeasurementFirmware: '00.01.04',
  CalibrationDate: '2019-08-27',
}
const columns = 'TestDate TestTime TestType SubType TestCurrent FwdCurrent RevCurrent AvgCurrent FwdResistance'

/** 13 readings of a resistance that falls from 74.78 to 74.01 mΩ. */
const rows = Array.from({ length: 13 }, (_, index) => {
  const resistance = `${(74.78 - (0.77 * index) / 12).toFixed(2)}e-3`
  const seconds = 39 + index
  const time = `13:${43 + Math.floor(seconds / 60)}:${`${seconds % 60}`.padStart(2, '0')}`
  const measured = ['1.03', '', '1.03', resistance, '', resistance, 'N', '', '', '']
  return ['2018-10-23', time, 'HighNoise', '', '1.0', ...measured]
})

/** The ZYQU7W low-resistance ohmmeter: each reading as it is taken, or a stored file. */
export class ZYQU extends Tester {
  override readonly about = 'Low-resistance ohmmeter'
  override readonly ways = ['lowEnergy'] as const
  override readonly advertised = '65333333-a115-11e2-9e9a-0800200ca100'
  override readonly service = '88002301-0015-11e2-9e9a-111111111111'
  override readonly settings = { 'Sequence numbers': { value: 'Yes', choices: ['Yes', 'No'] } }
  override readonly faults = {
    'Leaves out a row': false,
    'Damages a row': false,
    'Falls silent': false,
    'Cuts its lines': false,
    'Pauses in a file': false,
    'Sets its marks alone': false,
  }
  override readonly keys = { 'Run a test': () => this.stream(), 'Send the stored files': () => this.sendFiles() }

  constructor(name = 'ZYQU7W 700456789', id = 'C4:A1:00:00:70:01') {
    super(id, name)
  }

  override characteristics(): readonly string[] {
    return ['88332401-a115-11e2-9e9a-0800200cb101']
  }

  private send(text: string): void {
    const bytes = new TextEncoder().encode(text)
    // The limit counts text alone: 180 bytes become five packets of 31 and one of 25, each with
    // the 20 bytes of the head on top.
    const size = this.faults['Cuts its lines'] ? 31 : bytes.length
    for (let at = 0; at < bytes.length; at += size)
      this.line?.send(
        Uint8Array.of(...packetHead, ...bytes.subarray(at, at + size)),
        this.characteristics()[0] as string,
      )
  }

  private readings(): string[] {
    const isCounted = this.settings['Sequence numbers'].value === 'Yes'
    // The 13 rows are numbered 0 to 9, then 0 to 2. Without numbers the last cell stays, empty,
    // behind its tab.
    const lines = rows.map((row, index) => [...row, isCounted ? `${index % 10}` : ''].join('\t'))
    // The 30 characters end with the tab after HighNoise, so the currents and resistances are
    // gone.
    if (this.faults['Damages a row']) lines[5] = lines[5]?.slice(0, 30) ?? ''
    // The rows are numbered before one is taken out, so the numbers jump from 4 to 6.
    return this.faults['Leaves out a row'] ? lines.toSpliced(5, 1) : lines
  }

  private stream(): void {
    const lines = [Object.values(head).join('\t'), ...this.readings(), 'END']
    const sent = this.faults['Falls silent'] ? lines.slice(0, 6) : lines
    // A full stream has 15 lines, the last of them after 14 × 250 = 3500 ms.
    sent.forEach((line, index) => void setTimeout(() => this.send(`${line}\r\n`), index * pace))
  }

  private file(Time: string): string {
    const about = Object.entries({ ...head, Time }).map((entry) => entry.join('\t'))
    const table = [columns.replaceAll(' ', '\t'), ...this.readings()]
    // The empty last item ends the file with a line break, so that a second file starts on a line
    // of its own.
    const text = ['###Test###', ...about, '###Limits###', '###Results###', ...table, ''].join('\r\n')
    return this.faults['Sets its marks alone'] ? text.replace(/###(\w+)###/g, '###\r\n$1\r\n###') : text
  }

  /** Two, without a pause between them. */
  private sendFiles(): void {
    const whole = this.file('15:27:05') + this.file('16:02:30')
    const text = this.faults['Falls silent'] ? whole.slice(0, -100) : whole
    const size = 180
    const pauseAt = this.faults['Pauses in a file'] ? text.length / 4 : text.length
    // The piece at 360 leaves after 40 ms. In a pause, the pieces from the first quarter on all
    // wait 4000 ms more, which keeps their order.
    for (let at = 0; at < text.length; at += size)
      setTimeout(() => this.send(text.slice(at, at + size)), (at / size) * 20 + (at < pauseAt ? 0 : 4000))
  }
}
