/** What the dialogs of import and export do with their elements. */
import { type Content, html, setMarkup } from '../../base/index.ts'

export function show(id: string, isShown = true): void {
  document.getElementById(id)?.classList.toggle('hide', !isShown)
}

export function write(id: string, content: Content): void {
  const element = document.getElementById(id)
  if (element) setMarkup(element, html`${content}`)
}

export const chosen = (group: string): string =>
  document.querySelector<HTMLInputElement>(`input[name="${group}"]:checked`)?.value ?? ''
