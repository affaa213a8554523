import { html, type Markup, setMarkup } from '#base'

const bars = new Map<number, () => Markup>()

/** The owner of a list says what stands above it: searches and lists that write the filters and redraw the page. */
export function setFilterBar(blocks: readonly number[], make: () => Markup): void {
  for (const block of blocks) bars.set(block, make)
}

/** The filters above a block's table, beside what its bar holds anyway; false takes them away. */
export function CreateFilterBarForBlock(block: number | false): void {
  const bar = document.getElementById('filterBar')
  const make = block === false ? undefined : bars.get(block)
  const known = bar?.querySelector<HTMLElement>(':scope > .searches')
  if (!make) known?.remove()
  if (!make || !bar || known?.dataset.block === String(block)) return
  const place = known ?? document.createElement('div')
  place.className = 'searches'
  place.dataset.block = String(block)
  setMarkup(place, make())
  bar.append(place)
}

/** Between its filters and its first row; false takes it away. */
export function noteAboveList(text: string | false): void {
  document.getElementById('listNote')?.remove()
  const note = text && html`<p id="listNote" class="keep-left">${text}</p>`
  if (note) document.getElementById('filterBar')?.insertAdjacentHTML('afterend', `${note}`)
}

/** A list whose page has no bar gets one above its table. */
export function placeFilterBar(block: number, placeholder: Element): void {
  if (bars.has(block) && !document.getElementById('filterBar'))
    placeholder.prepend(
      Object.assign(document.createElement('div'), { id: 'filterBar', className: 'filter-bar keep-left' }),
    )
  CreateFilterBarForBlock(bars.has(block) && block)
}
