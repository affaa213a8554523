/** Schedule items with a text of several lines, and which of them the user has folded away. */
import { getLocalStore, setStore } from '#store'

const key = 'siShowHideToggles'
type Toggle = [scheduleItemID: number, shown: 'block' | 'none']

export const isLong = (text: string): boolean => /<span class=brLarger><\/span>|<br>|<\/ ?br>/.test(text)

function toggles(): Toggle[] {
  try {
    const stored = JSON.parse(String(getLocalStore(key) ?? '[]'))
    return Array.isArray(stored) ? stored : []
  } catch {
    return []
  }
}

export const hiddenItems = (): Set<number> =>
  new Set(toggles().flatMap(([id, shown]) => (shown === 'none' ? [id] : [])))

/** A click on "Show more" or "Show less", whose ids end in the item's. */
export function toggleShowHideSI(linkID: string): void {
  const id = Number.parseInt(linkID.replace(/^show(More|Less)/, ''), 10)
  const text = document.getElementById(`showHide${id}`)
  if (!text) return
  const show = text.style.display === 'none'
  const display = (element: HTMLElement | null, shown: boolean): void => {
    if (element) element.style.display = shown ? '' : 'none'
  }
  display(text, show)
  display(document.getElementById(`showLess${id}`), show)
  display(document.getElementById(`showMore${id}`), !show)
  const others = toggles().filter(([item]) => item !== id)
  void setStore(key, JSON.stringify([...others, [id, show ? 'block' : 'none'] satisfies Toggle]))
}
