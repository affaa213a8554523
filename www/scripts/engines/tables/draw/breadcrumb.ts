/** The strip of column groups above a wide table; a link brings its group beside the name column. */
import { html, setMarkup } from '#base'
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
        ({ group, title }, i) => html`<a href="#" id="breadcrumb*${group}" class="${i === 0 && 'active'}">${title}</a>`,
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

const isAtEnd = ({ scrollLeft, clientWidth, scrollWidth }: Element): boolean =>
  scrollLeft + clientWidth >= scrollWidth - 1

/** The strip shows which group the user sees first beside the names. */
export function followScroll(): void {
  const name = nameColumn()?.getBoundingClientRect()
  const links = [...(strip()?.children ?? [])]
  const scrolled = area()
  if (!name || !scrolled || links.length === 0) return
  const startOf = (link: Element): number => headOf(link)?.getBoundingClientRect().left ?? 0
  const chosen = links.find((link) => link.classList.contains('active'))
  // The last groups never come as far as the names.
  if (chosen && isAtEnd(scrolled) && startOf(chosen) > name.right) return
  const seen = links.findLast((link) => startOf(link) <= name.right + 1) ?? links[0]
  if (seen && !seen.classList.contains('active')) {
    markLink(seen)
    seen.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  }
}
