/** Readings are numbered with one digit, which begins again after 9. False when one is missing between the last two. */
export function checkSequence(sequence: readonly unknown[]): boolean {
  const [before, last] = sequence.slice(-2)
  return sequence.length < 2 || last === (Number(before) + 1) % 10
}
