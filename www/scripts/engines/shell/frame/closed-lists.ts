/**
 * Browsers report every entry that the keys pass in a closed list as a choice. Here the list counts once: when the user
 * leaves it, or at Enter. On the way to "LIM" nobody records a danger.
 */

/** In ms: letters that follow each other so closely are one word. */
const wordPause = 1000
let word: { text: string; at: number; list?: HTMLSelectElement } = { text: '', at: 0 }

/** From "32" on, browsers take "16" for the next entry that begins so, "160", although the list has a "16". */
function chooseWord(list: HTMLSelectElement, { key, timeStamp }: KeyboardEvent): void {
  const goesOn = word.list === list && timeStamp - word.at < wordPause
  word = { text: (goesOn ? word.text : '') + key.toLowerCase(), at: timeStamp, list }
  const [taken, ...words] = [list.selectedOptions[0], ...list.options].map((option) => option?.text.toLowerCase() ?? '')
  const place = words.indexOf(word.text)
  if (place < 0 || taken === word.text || !taken?.startsWith(word.text)) return
  list.selectedIndex = place
  changed = list
}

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
    const { key, ctrlKey, altKey, metaKey } = event as KeyboardEvent
    // The Tab key goes on in what the choice has brought.
    if (['Enter', 'Tab'].includes(key)) settle()
    // The key itself may have brought the focus.
    const list = document.activeElement
    walked = list
    setTimeout(() => {
      walked = null
      const isLetter = key.length === 1 && !ctrlKey && !altKey && !metaKey
      if (isLetter && list instanceof HTMLSelectElement) chooseWord(list, event as KeyboardEvent)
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
