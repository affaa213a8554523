import { decodeHTML } from '#base'
import { traced } from '#store'
import { asks } from '../asks.ts'
import type { Item } from './items.ts'

type Pair = readonly [value: string, text: string]

const byClass = (target: string): Element | null => document.querySelector(`.${target.replaceAll('.', '')}`)

/** The saved value stood in the list before its name was known: the named entry takes its place. */
function nameSaved(list: HTMLSelectElement): string | undefined {
  const options = [...list.options]
  const bare = options.find(
    (option, place) => place > 0 && option.value !== '' && ['', option.value].includes(option.text),
  )
  const named = bare && options.find((option) => option !== bare && option.value === bare.value)
  if (!bare || !named) return bare?.value
  named.selected = true
  bare.remove()
  return named.value
}

/** Puts pairs of value and text after a list's first entry, in place of those that it put there before. */
export function InsertItemsToDll(pairs: readonly Pair[], target: string): void {
  const list = target.includes('.') ? byClass(target) : document.getElementById(target)
  if (!(list instanceof HTMLSelectElement)) return
  list.classList.remove('whitetext')
  for (const old of [...list.options]) if (old.classList.contains('tempItem')) old.remove()
  const before = list.options[1] ?? null
  for (const [value, text] of pairs) {
    const option = new Option(text, value)
    option.className = 'tempItem'
    list.add(option, before)
  }
  if (target !== '.ddlObsAsset' && target !== '.ddlObsTest') return
  const saved = nameSaved(list)
  if (target === '.ddlObsAsset' && saved && asks.returnObsTestList.answered)
    asks.returnObsTestList(saved).then((tests) => InsertItemsToDll(tests, '.ddlObsTest'), traced('InsertItemsToDll'))
}

/** Replaces an element by a menu of links, one per record. */
export function FillboardUL({ ddlid, ddlList }: { ddlid: string; ddlList?: readonly Item[] }): void {
  if (!ddlList) return
  const entries = ddlList
    .filter(({ keyValue }) => keyValue && keyValue !== '0')
    .map(({ keyValue, keyName }) => {
      const link = Object.assign(document.createElement('a'), {
        href: '#',
        id: `${keyValue}*${keyName.replaceAll('*', ' ')}`,
        className: 'selectBoard',
        textContent: decodeHTML(keyName),
      })
      const entry = document.createElement('li')
      entry.append(link)
      return entry
    })
  document.getElementById(ddlid)?.replaceWith(...entries)
}
