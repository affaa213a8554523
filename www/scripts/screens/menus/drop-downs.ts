import { on } from '../../base/index.ts'

/** Menus that open below their button: in the masthead, in the rows of tables, wherever the classes stand. */
const toggle = '.dropdown-toggle'

function setOpen(menu: Element, open: boolean): void {
  menu.classList.toggle('open', open)
  menu.querySelector(toggle)?.setAttribute('aria-expanded', String(open))
}

function closeOthers(except?: Element | null): void {
  for (const menu of document.querySelectorAll('.dropdown.open')) if (menu !== except) setOpen(menu, false)
}

const linksOf = (menu: Element): HTMLElement[] => [...menu.querySelectorAll<HTMLElement>('.dropdown-menu a[href]')]

/** The arrow keys walk through an open menu; Escape leads back to its button. */
function walkWithKeys(event: KeyboardEvent, menu: Element): void {
  if (event.key === 'Escape') {
    if (menu.contains(document.activeElement)) menu.querySelector<HTMLElement>(toggle)?.focus()
    setOpen(menu, false)
    return
  }
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
  if (!step) return
  event.preventDefault()
  setOpen(menu, true)
  const links = linksOf(menu)
  const at = links.indexOf(document.activeElement as HTMLElement)
  links.at(at < 0 ? Math.min(step, 0) : (at + step) % links.length)?.focus()
}

export function joinDropDowns(): void {
  on('click', 'body', (event) => {
    const button = event.target instanceof Element ? event.target.closest(toggle) : null
    const menu = button?.closest('.dropdown')
    closeOthers(menu)
    if (!menu) return
    event.preventDefault()
    setOpen(menu, !menu.classList.contains('open'))
  })
  on('keydown', '.dropdown', (event, menu) => walkWithKeys(event as KeyboardEvent, menu))
}
