import { on } from '#base'

/** Time in ms of the drawer's way out, as in the style sheet with some room. */
const wayOut = 500
const open = 'mobile-menu-open'

const mastheads = (): NodeListOf<Element> => document.querySelectorAll('.masthead')
const isOpen = (): boolean => document.body.classList.contains(open)

function openDrawer(): void {
  for (const masthead of mastheads()) {
    masthead.classList.remove('close-menu')
    masthead.classList.add('open')
  }
  document.body.classList.add(open)
  // The drawer stands before its button in the document, so Tab would lead away from it.
  document.querySelector<HTMLElement>('#navButtonBar a')?.focus()
}

function slideOut(): void {
  for (const masthead of mastheads()) masthead.classList.add('close-menu')
  setTimeout(() => {
    document.body.classList.remove(open)
    for (const masthead of mastheads()) masthead.classList.remove('close-menu', 'open')
  }, wayOut)
}

/** A click beside the open drawer closes it. */
function menuCloserJobs(event: Event): void {
  const inside = event.target instanceof Element && event.target.closest('#mastHead, .mobile-menu-btn')
  if (isOpen() && !inside) slideOut()
}

/** On small screens the masthead is a drawer: its button opens and closes it, a click beside it or Escape closes it. */
export function joinMastheadDrawer(): void {
  on('click', '.mobile-menu-btn', () => (isOpen() ? slideOut() : openDrawer()))
  on('click', 'body', menuCloserJobs)
  on('keydown', 'body', (event) => {
    if ((event as KeyboardEvent).key !== 'Escape' || !isOpen()) return
    slideOut()
    document.querySelector<HTMLElement>('.mobile-menu-btn')?.focus()
  })
}
