import { TarvexBLEServiceID, TarvexTransmitID } from '#config'
import { isApp, type LowEnergyLink } from '#platform'

const utf8 = (text: string): Uint8Array => new TextEncoder().encode(text)

/** Other forms in which support may try a command, by their number. The last two send one letter, whatever is typed. */
const encodings: Readonly<Record<number, (text: string) => Uint8Array>> = {
  3: (text) => Uint8Array.from(text, (character) => character.charCodeAt(0)),
  5: () => utf8('E'),
  6: () => utf8('i'),
}

/** A browser always sends UTF-8. */
export function sendDataQVB(link: LowEnergyLink, data: string, encoding = 2): Promise<void> {
  const encode = (isApp() && encodings[encoding]) || utf8
  return link.write(TarvexBLEServiceID, TarvexTransmitID, encode(data))
}
