/**
 * Browsers report every entry that the keys pass in a closed list as a choice. Here the list counts once: when the user
 * leaves it, or at Enter. On the way to "LIM" nobody records a danger.
 */

/** The list in which a key is at work just now. A choice from the open list comes later, and counts at once. */
let walked: EventTarget | null = null
let changed: HTMLSelectElement | undefined

function settle(): void {
  const list = changed
  changed = undefined
  list?.dispatchEvent(new Event('change', { bubbles: true }))
}

export function joinClosedLists(): void {
  const listen = (type: string, handler: (event: Event) => void) => document.addEventListener(type, handler, true)
  listen('keydown', (event) => {
    // The Tab key goes on in what the choice has brought.
    if (['Enter', 'Tab'].includes((event as KeyboardEvent).key)) settle()
    walked = event.target
    setTimeout(() => {
      walked = null
    })
  })
  listen('change', (event) => {
    if (!event.isTrusted || !(event.target instanceof HTMLSelectElement)) return
    changed = undefined
    if (event.target !== walked) return
    event.stopImmediatePropagation()
    changed = event.target
  })
  for (const type of ['focusout', 'visibilitychange']) listen(type, settle)
  addEventListener('pagehide', settle)
}
