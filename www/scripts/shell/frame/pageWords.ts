import { raw, setMarkup } from '../../base/index.ts'
import { versionOn } from '../../config/index.ts'
import { getAppShellPlatform } from '../../platform/index.ts'
import { phrases, words } from '../../texts/index.ts'

const texts = (): Record<string, string | undefined> => ({ ...phrases, ...words })

/** Writes the chosen language into a document: `data-word` names an element's text, `data-word-title` its title. */
export function fillPageWords(within: ParentNode = document): void {
  const known = texts()
  for (const element of within.querySelectorAll<HTMLElement>('[data-word]')) {
    const key = element.dataset.word as string
    // Words are the app's own; one of them, the loading notice, is markup.
    setMarkup(element, raw(known[key] ?? key))
  }
  for (const element of within.querySelectorAll<HTMLElement>('[data-word-title]')) {
    const key = element.dataset.wordTitle as string
    element.title = known[key] ?? key
  }
  for (const year of within.querySelectorAll('.year')) year.textContent = String(new Date().getFullYear())
  for (const version of within.querySelectorAll('#versionNo, #versionNoDate'))
    version.textContent = versionOn(getAppShellPlatform())
}
