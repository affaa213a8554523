/** One listener per kind of event on the document; features add rows. The row order is the call order. */
export type Handler = (event: Event, element: HTMLElement) => void

const rows = new Map<string, { selector: string; handler: Handler }[]>()

function dispatch(event: Event): void {
  const target = event.target
  if (!(target instanceof Element)) return
  // A handler may redraw what was clicked, so all elements are found before the first one runs.
  const found = (rows.get(event.type) ?? []).flatMap(({ selector, handler }) => {
    const element = target.closest<HTMLElement>(selector)
    return element ? [{ element, handler }] : []
  })
  for (const { element, handler } of found) handler(event, element)
}

/** Events that do not bubble have a bubbling twin: use `focusin`, `focusout`. */
export function on(type: string, selector: string, handler: Handler): void {
  let list = rows.get(type)
  if (!list) {
    list = []
    rows.set(type, list)
    document.addEventListener(type, dispatch)
  }
  list.push({ selector, handler })
}

/** For `keydown`: true for the Enter key, which then has no other effect. */
export function takesEnter(event: Event): boolean {
  if ((event as KeyboardEvent).key !== 'Enter') return false
  event.preventDefault()
  return true
}

/**
 * A key that acts and types nothing. A letter that needs AltGr may come with Ctrl and Alt, one that needs the Option key of a
 * Mac comes with Alt: with Alt alone only plain letters and digits act.
 */
export function isCommand({ key, ctrlKey, altKey, metaKey }: KeyboardEvent): boolean {
  const isTyped = altKey && !metaKey && key.length === 1 && (ctrlKey || !/[a-z0-9 ]/i.test(key))
  return !isTyped && (ctrlKey || altKey || metaKey)
}
