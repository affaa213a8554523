/**
 * The text of a file that another program wrote. Spreadsheets save UTF-16 or the Windows code page of the user's
 * language, and read as UTF-8 such a file would lose its accents. `encodingOf` may name the encoding of a file that is
 * not UTF-8; it gets the text as Western Europe reads it.
 */
export function decodeText(bytes: Uint8Array, encodingOf: (western: string) => string | undefined = () => undefined) {
  const read = (encoding: string, fatal = false) => new TextDecoder(encoding, { fatal }).decode(bytes)
  if (bytes[0] === 0xff && bytes[1] === 0xfe) return read('utf-16le')
  if (bytes[0] === 0xfe && bytes[1] === 0xff) return read('utf-16be')
  try {
    return read('utf-8', true)
  } catch {
    const western = read('windows-1252')
    const encoding = encodingOf(western)
    return encoding ? read(encoding) : western
  }
}
