import { Tester } from '../tester.ts'

const service = '0ca60001-2335-459e-a495-01f3a32c2020'
/** From the app to the tester, and back. */
const transmit = '0ca60002-2335-459e-a495-01f3a32c2020'
const receive = '0ca60003-2335-459e-a495-01f3a32c2020'

/** Bytes and pause, in ms, of a longer text on its way. The odd size cuts it at places that no reader may rely on. */
const partSize = 61
const pace = 20

/** What the maker's single-purpose testers have in common: one service with a characteristic for each direction. */
export abstract class OneServiceTester extends Tester {
  override readonly advertised = service
  override readonly service = service

  override characteristics(): readonly string[] {
    return [transmit, receive]
  }

  /** One value, whole. */
  protected send(bytes: Iterable<number>): void {
    this.line?.send(Uint8Array.from(bytes), receive)
  }

  /** A longer text in parts. Answers the time, in ms, at which the last one has left. */
  protected sendInParts(text: string, start = 0): number {
    const bytes = new TextEncoder().encode(text)
    const count = Math.ceil(bytes.length / partSize)
    for (let part = 0; part < count; part++)
      setTimeout(() => this.send(bytes.subarray(part * partSize, (part + 1) * partSize)), start + part * pace)
    return start + count * pace
  }
}
