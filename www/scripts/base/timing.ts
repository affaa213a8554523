let pending: ReturnType<typeof setTimeout> | undefined

/** One timer for the whole page: a new call replaces the action that still waits. */
export function delay(action: () => void, ms: number): void {
  clearTimeout(pending)
  pending = setTimeout(action, ms)
}

export const wait = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms))

/** Lets the page paint and answer the user in the middle of long work. */
export function breathe(): Promise<void> {
  const scheduler = (globalThis as { scheduler?: { yield?: () => Promise<void> } }).scheduler
  return scheduler?.yield ? scheduler.yield() : wait(0)
}
