/** An entry of a list that is chosen by typing. */

/** Numbers count only as a whole: on the way to 16 nobody may be left with 10. */
function fits(entry: string, typed: string): boolean {
  const number = Number(typed.replace(',', '.'))
  return Number.isNaN(number) ? entry.startsWith(typed) : entry !== '' && Number(entry) === number
}

/** The place of the entry that the typed text stands for, -1 without one. */
export function entryFor(entries: readonly string[], typed: string): number {
  const [texts, wanted] = [entries.map((text) => text.trim().toLowerCase()), typed.trim().toLowerCase()]
  const same = texts.indexOf(wanted)
  return same >= 0 ? same : texts.findIndex((text) => fits(text, wanted))
}
