import { decodeHTML } from '#base'
import { standardPhrases } from '#content'
import type { Phrase } from '#records'
import { checkShowPhrase } from '#shell'
import { getLocalStore, logError } from '#store'

type AnyPhrase = Pick<Phrase, 'phraseID' | 'phraseText' | 'scheduleItemID' | 'typeID' | 'statusCode' | 'groupID'>

/** The user's phrases with the app's own, which are never taken from the store. */
const allPhrases = (): AnyPhrase[] => [
  ...(getLocalStore('phrase') ?? []).filter(({ typeID }) => Number(typeID) !== 0),
  ...(standardPhrases() as readonly AnyPhrase[]),
]

/** Phrases for an item, or without one for all; of two with the same text the user's own stands. */
function phrasesFor(phrases: readonly AnyPhrase[], item: number | null): { id: string; text: string }[] {
  const byText = new Map<string, string>()
  for (const phrase of phrases) {
    const text = String(phrase.phraseText ?? '')
    const isOffered = item === null || phrase.scheduleItemID === item
    if (isOffered && checkShowPhrase(phrase as never) && !byText.has(text)) byText.set(text, String(phrase.phraseID))
  }
  return [...byText]
    .map(([text, id]) => ({ id, text }))
    .sort((a, b) => {
      const [first, second] = [a.text.toUpperCase(), b.text.toUpperCase()]
      return first < second ? -1 : first > second ? 1 : 0
    })
}

interface PhraseRequest {
  iSI: number | null
  /** Part of the list's id. */
  sDDL: string
  bBlankFirstElement: boolean
}

/** Fills the list of phrases for an observation's text. */
export function returnphraseListLocal({ iSI, sDDL, bBlankFirstElement }: PhraseRequest): void {
  const all = allPhrases()
  const lists = [...document.querySelectorAll<HTMLSelectElement>('select.jsPhrase')]
  const list = lists.find(({ id }) => id.includes(sDDL)) ?? lists.at(-1)
  if (!list || all.length === 0) return
  try {
    const options = phrasesFor(all, iSI).map(({ id, text }) => new Option(decodeHTML(text), id))
    list.classList.toggle('otherPhraseDDL', bBlankFirstElement || list.classList.contains('otherPhraseDDL'))
    list.replaceChildren(...(bBlankFirstElement ? [new Option('', '')] : []), ...options)
    list.classList.remove('whitetext')
  } catch (error) {
    logError('onphraseListReturned', `DDL: ${list.id} | Error: ${error}`)
  }
}
