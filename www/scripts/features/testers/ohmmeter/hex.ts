/** Bytes written as pairs of hexadecimal digits. A last single digit is read alone. */
export const hexBytes = (text: string): Uint8Array =>
  Uint8Array.from(text.match(/..?/g) ?? [], (pair) => Number.parseInt(pair, 16))

/** One character for each byte. */
export const translateHEX = (hexString: string): string =>
  Array.from(hexBytes(hexString), (byte) => String.fromCharCode(byte)).join('')
