import type { Late } from '#base'

/** Calls a room that not every page has: an administration page knows no instruments. */
export function ifJoined<F extends (...args: never[]) => unknown>(
  call: Late<F>,
  ...args: Parameters<F>
): ReturnType<F> | undefined {
  return call.answered ? call(...args) : undefined
}
