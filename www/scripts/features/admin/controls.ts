/** The controls of the administration pages are known by their ids. One that the page lacks is passed over. */
import { byId } from '#base'

export const typed = (id: string): string => byId<HTMLInputElement>(id)?.value ?? ''

export function setValues(values: Readonly<Record<string, string | null | undefined>>): void {
  for (const [id, value] of Object.entries(values)) {
    const control = byId<HTMLInputElement>(id)
    if (control) control.value = value ?? ''
  }
}

export const empty = (...ids: string[]): void => setValues(Object.fromEntries(ids.map((id) => [id, ''])))

export function setTick(id: string, ticked: unknown): void {
  const box = byId<HTMLInputElement>(id)
  if (box) box.checked = Boolean(ticked)
}
