/** In ms: a touch keyboard must not open while a dialog appears. */
const touchDelay = 500

/**
 * Gives what is typed in the focus before the next key comes. Where a touch keyboard would open it waits; a letter that
 * comes earlier is from a real one, and goes where it takes the focus.
 */
export function focusForTyping(focus: () => void): void {
  if (!matchMedia('(pointer: coarse)').matches) {
    queueMicrotask(focus)
    return
  }
  const now = (event?: KeyboardEvent) => {
    if (event && event.key.length > 1) return
    clearTimeout(timer)
    removeEventListener('keydown', now, true)
    focus()
  }
  const timer = setTimeout(now, touchDelay)
  addEventListener('keydown', now, true)
}
