/** Characters per request, so that none grows with the file. */
const maxSliceSize = 1024 * 1024

/** Half a character would not survive the journey, so one that needs two units goes whole into the next slice. */
export function* slicesOf(text: string, size = maxSliceSize): Generator<string> {
  for (let from = 0; from < text.length; ) {
    const to = from + size - ((text.codePointAt(from + size - 1) ?? 0) > 0xffff ? 1 : 0)
    yield text.slice(from, to)
    from = to
  }
}
