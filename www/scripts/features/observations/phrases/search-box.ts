/** The search for a phrase: suggestions below the box from the first letter on. */
import { html, setMarkup } from '#base'
import { matching, type Suggestion } from './phrases.ts'

const longestList = 500
const listID = 'phrase-suggestions'

const isChosen = (option: Element): boolean => option.getAttribute('aria-selected') === 'true'

/** Puts the suggestions under the search box of the open dialog; a chosen one goes to `choose`. */
export function startPhraseSearch(all: readonly Suggestion[], choose: (phrase: Suggestion) => void): void {
  const input = document.querySelector<HTMLInputElement>('#search-phrases .typeahead')
  if (!input) return
  const list = document.createElement('ul')
  list.id = listID
  list.className = 'results suggestions'
  list.setAttribute('role', 'listbox')
  for (const [name, value] of Object.entries({ role: 'combobox', 'aria-controls': listID, 'aria-expanded': 'false' }))
    input.setAttribute(name, value)
  input.autocomplete = 'off'
  input.after(list)
  let found: Suggestion[] = []

  const show = (): void => {
    found = matching(all, input.value).slice(0, longestList)
    setMarkup(
      list,
      html`${found.map(({ shown }, i) => html`<li role="option" id="${listID}-${i}" aria-selected="false">${shown}</li>`)}`,
    )
    input.setAttribute('aria-expanded', String(found.length > 0))
    input.removeAttribute('aria-activedescendant')
  }
  const take = (option: Element | undefined | null): void => {
    const phrase = option && found[[...list.children].indexOf(option)]
    if (!phrase) return
    input.value = ''
    show()
    choose(phrase)
  }
  const mark = (step: number): void => {
    const options = [...list.children]
    const at = options.findIndex(isChosen)
    const next = options[Math.min(Math.max(at + step, 0), options.length - 1)]
    for (const option of options) option.setAttribute('aria-selected', String(option === next))
    next?.scrollIntoView({ block: 'nearest' })
    if (next) input.setAttribute('aria-activedescendant', next.id)
  }

  input.addEventListener('input', show)
  input.addEventListener('keydown', (event) => {
    if (event.key === 'ArrowDown') mark(1)
    else if (event.key === 'ArrowUp') mark(-1)
    else if (event.key === 'Enter') take([...list.children].find(isChosen) ?? list.firstElementChild)
    else return
    event.preventDefault()
  })
  list.addEventListener('click', ({ target }) => take((target as Element).closest('li')))
}
