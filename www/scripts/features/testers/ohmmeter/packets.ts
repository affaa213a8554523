/**
 * How the ohmmeter's text lies in its packets. Its maker's description is not at hand: this is read off one recorded
 * measurement, in which the same 20 bytes stood before every line. Correct it here once a real tester says more.
 */
const headSize = 20

const textIn = (packet: Uint8Array): Uint8Array => packet.subarray(headSize)

/** A result file begins with it; the lines of a running measurement never have it. */
export const fileMark = '###'

/** Joins packets, which may be cut anywhere, even inside a character. */
export class LineReader {
  /** The beginning of a line whose end is still to come. */
  rest = ''
  private readonly decoder = new TextDecoder()

  /** The lines that have become whole, each with its end. */
  read(packet: Uint8Array): string[] {
    const lines = (this.rest + this.decoder.decode(textIn(packet), { stream: true })).split(/(?<=\n)/)
    this.rest = lines.at(-1)?.endsWith('\n') ? '' : (lines.pop() ?? '')
    return lines
  }
}
