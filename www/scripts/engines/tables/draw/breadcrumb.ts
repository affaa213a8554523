/** The strip of column groups above a wide table; a link brings its group beside the name column. */
import { html, raw, setMarkup } from '#base'
import type { ColumnGroup } from '../compose/columns.ts'
import { area } from '../focus/active.ts'

const strip = (): HTMLElement | null => document.getElementById('tableBreadcrumbSection')

export function drawBreadcrumb(groups: readonly ColumnGroup[]): void {
  const section = strip()
  if (!section) return
  setMarkup(
    section,
    html`${groups
      .filter(({ title }) => title)
      .map(
        ({ group, title }, i) =>
          html`<a href="#" id="breadcrumb*${group}" class="${i === 0 && 'active'}">${raw(title)}</a>`,
      )}`,
  )
}

const headOf = (link: Element): HTMLElement | null =>
  document.getElementById(`breadcrumbHdr${link.id.split('*')[1] ?? ''}`)
const nameColumn = (): HTMLElement | null => document.getElementById('firstHeaderColumn')

function markLink(link: Element): void {
  for (const other of link.parentElement?.children ?? []) other.classList.toggle('active', other === link)
}

export function scrollToGroup(link: Element): void {
  markLink(link)
  const [head, first, scrolled] = [headOf(link), nameColumn(), area()]
  if (!head || !scrolled) return
  scrolled.scrollLeft = 0
  const name = first?.getBoundingClientRect()
  scrolled.scrollLeft = head.getBoundingClientRect().left - (name ? name.left + name.width : 0)
}

/** The strip shows which group the user sees first beside the names, and at the end of the table the last one. */
export function followScroll(): void {
  const name = nameColumn()?.getBoundingClientRect()
  const links = [...(strip()?.children ?? [])]
  const [scrolled, last] = [area(), links.at(-1)]
  if (!name || !scrolled || !last) return
  const placeOf = (link: Element): DOMRect => headOf(link)?.getBoundingClientRect() ?? new DOMRect()
  const chosen = links.find((link) => link.classList.contains('active'))
  const isAtEnd = placeOf(last).right <= scrolled.getBoundingClientRect().right + 1
  // The last groups never come as far as the names.
  if (chosen && isAtEnd && placeOf(chosen).left > name.right) return
  const seen =
    isAtEnd && scrolled.scrollLeft > 0 ? last : links.findLast((link) => placeOf(link).left <= name.right + 1)
  if (seen && seen !== chosen) {
    markLink(seen)
    seen.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  }
}
