import { on } from '#base'

/** Menus that open below their button: in the masthead, in the rows of tables, wherever the classes stand. */
const toggle = '.dropdown-toggle'

/** The focus never stays in a menu that has closed: what the chosen entry opens leads back to the button. */
function setOpen(menu: Element, open: boolean): void {
  const button = menu.querySelector<HTMLElement>(toggle)
  if (!open && menu.querySelector('.dropdown-menu')?.contains(document.activeElement)) button?.focus()
  menu.classList.toggle('open', open)
  button?.setAttribute('aria-expanded', String(open))
  // That of the last row on screen would open out of sight.
  if (open) menu.querySelector('.dropdown-menu')?.scrollIntoView({ block: 'nearest' })
}

function closeOthers(except?: Element | null): void {
  for (const menu of document.querySelectorAll('.dropdown.open')) if (menu !== except) setOpen(menu, false)
}

const linksOf = (menu: Element): HTMLElement[] => [...menu.querySelectorAll<HTMLElement>('.dropdown-menu a[href]')]

/** The arrow keys walk through an open menu, the blank chooses as Enter does; Escape leads back to its button. */
function walkWithKeys(event: KeyboardEvent, menu: Element): void {
  if (event.key === 'Escape') {
    setOpen(menu, false)
    return
  }
  if (event.key === ' ' && event.target instanceof HTMLAnchorElement) {
    event.preventDefault()
    event.target.click()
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
