/** "Mill" or, when another job is called so, the next of "Mill (2)", "Mill (3)" ... that is free. */
export function unusedName(name: string, taken: ReadonlySet<string | null>): string {
  const [, base, number = 1] = /^(.*?)(?: \((\d+)\))?$/s.exec(name) ?? []
  let free = name
  for (let next = Number(number) + 1; taken.has(free); next += 1) free = `${base} (${next})`
  return free
}
