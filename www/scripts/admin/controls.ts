/** The controls of the administration pages are known by their ids. One that the page lacks is passed over. */

export const byId = <Kind extends HTMLElement = HTMLInputElement>(id: string): Kind | null =>
  document.getElementById(id) as Kind | null

export const typed = (id: string): string => byId(id)?.value ?? ''

export function setValues(values: Readonly<Record<string, string | null | undefined>>): void {
  for (const [id, value] of Object.entries(values)) {
    const control = byId(id)
    if (control) control.value = value ?? ''
  }
}

export const empty = (...ids: string[]): void => setValues(Object.fromEntries(ids.map((id) => [id, ''])))

export function setTick(id: string, ticked: unknown): void {
  const box = byId(id)
  if (box) box.checked = Boolean(ticked)
}

export const show = (id: string, shown = true): void => void byId(id)?.classList.toggle('hide', !shown)
