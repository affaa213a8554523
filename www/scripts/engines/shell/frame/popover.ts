import { decodeHTML, html, setMarkup } from '#base'
import { cleanMarkup } from '../dialogs/clean-markup.ts'

/** Links whose `rel` names a side open a note there: on hover, on a tap, and from the keyboard. */
export const popoverLinks = 'a[rel$="-popover"]'

let note: HTMLElement | undefined
let owner: HTMLElement | undefined

type Side = 'top' | 'right' | 'bottom' | 'left'

const sideOf = (link: HTMLElement): Side => {
  const side = link.getAttribute('rel')?.split('-')[0]
  if (side === 'dynamic') return innerWidth < 801 ? 'left' : 'right'
  return side as Side
}

export function openPopover(link: HTMLElement): void {
  if (owner === link) return
  closePopover()
  const title = link.dataset.originalTitle ?? ''
  const text = link.dataset.content ?? ''
  if (!title && !text) return
  owner = link
  note = Object.assign(document.createElement('div'), { id: 'popover-note', className: 'popover', role: 'tooltip' })
  setMarkup(note, html`${title && html`<h4>${decodeHTML(title)}</h4>`}<div>${cleanMarkup(text)}</div>`)
  // Inside a dialog, for what lies beside it is out of reach.
  ;(link.closest('.dialog') ?? document.body).append(note)
  link.setAttribute('aria-describedby', note.id)
  place(note, link.getBoundingClientRect(), sideOf(link))
}

function place(box: HTMLElement, link: DOMRect, side: Side): void {
  const gap = 8
  const { width, height } = box.getBoundingClientRect()
  const places: Record<Side, [number, number]> = {
    top: [link.left + (link.width - width) / 2, link.top - height - gap],
    bottom: [link.left + (link.width - width) / 2, link.bottom + gap],
    left: [link.left - width - gap, link.top + (link.height - height) / 2],
    right: [link.right + gap, link.top + (link.height - height) / 2],
  }
  let [left, top] = places[side]
  // Without room at its side the note goes below the link.
  if (left < 0 || left + width > innerWidth) [left, top] = places.bottom
  const within = (value: number, size: number, room: number) => Math.max(gap, Math.min(value, room - size - gap))
  box.style.left = `${within(left, width, innerWidth)}px`
  box.style.top = `${within(top, height, innerHeight)}px`
}

export function closePopover(): void {
  owner?.removeAttribute('aria-describedby')
  note?.remove()
  owner = undefined
  note = undefined
}

/** Stays open while the pointer is on the link or on the note itself. */
export function leavePopover(event: MouseEvent): void {
  const to = event.relatedTarget
  if (to instanceof Node && (owner?.contains(to) || note?.contains(to))) return
  closePopover()
}
