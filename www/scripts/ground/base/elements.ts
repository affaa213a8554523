/** Elements that are known by their ids. One that the page lacks is passed over. */
import { type Content, html, setMarkup } from './html.ts'

export const byId = <Kind extends HTMLElement = HTMLElement>(id: string): Kind | null =>
  document.getElementById(id) as Kind | null

/** Whether it takes a place on the page. Safari learnt `checkVisibility` in 17.4 only. */
export const isVisible = (element: Element | null | undefined): boolean => (element?.getClientRects().length ?? 0) > 0

/** Where the Tab key stops, in its order. */
export const tabStops = (): HTMLElement[] =>
  [...document.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, [tabindex]')].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && isVisible(stop),
  )

export const showById = (id: string, isShown: unknown): void => void byId(id)?.classList.toggle('hide', !isShown)

export function writeById(id: string, content: Content): void {
  const element = byId(id)
  if (element) setMarkup(element, html`${content}`)
}
