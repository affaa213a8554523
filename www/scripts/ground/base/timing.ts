let pending: ReturnType<typeof setTimeout> | undefined

/** One timer for the whole page: a new call replaces the action that still waits. */
export function delay(action: () => void, ms: number): void {
  clearTimeout(pending)
  pending = setTimeout(action, ms)
}

/** Waits, or goes on at once when `stop` says so. */
export const wait = (ms: number, stop?: AbortSignal): Promise<void> =>
  new Promise((resolve) => {
    if (stop?.aborted) return resolve()
    const timer = setTimeout(done, ms)
    function done(): void {
      clearTimeout(timer)
      stop?.removeEventListener('abort', done)
      resolve()
    }
    stop?.addEventListener('abort', done)
  })

/** Holds the whole page until the time has passed. Whoever can await something takes `wait` instead. */
export function sleep(ms: number): void {
  const end = performance.now() + ms
  while (performance.now() < end);
}

/** Lets the page paint and answer the user in the middle of long work. */
export function breathe(): Promise<void> {
  const scheduler = (globalThis as { scheduler?: { yield?: () => Promise<void> } }).scheduler
  return scheduler?.yield ? scheduler.yield() : wait(0)
}

/** Answers a queue: work starts when the work before it has ended, well or not. */
export function queue(): <Result>(work: () => Result | Promise<Result>) => Promise<Result> {
  let last: Promise<unknown> = Promise.resolve()
  return (work) => {
    const turn = last.then(work)
    last = turn.catch(() => {})
    return turn
  }
}
