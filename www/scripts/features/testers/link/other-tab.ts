/** A tester belongs to the tab that has linked it. The other tabs of the browser share only what is stored. */
const name = 'tester'

let isHolding = false

/** Until this document ends. */
export function holdTesters(): void {
  if (isHolding) return
  isHolding = true
  void navigator.locks?.request(name, { mode: 'shared' }, () => new Promise(() => {}))
}

/** Whether what is stored of testers is no leftover, but in use by another tab. */
export async function isHeldElsewhere(): Promise<boolean> {
  const { held = [] } = (await navigator.locks?.query()) ?? {}
  return held.filter((lock) => lock.name === name).length > (isHolding ? 1 : 0)
}
