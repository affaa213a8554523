/** Ready sentences for observations: the app's own and those that users add. */
import { decodeHTML, getNextGuid } from '#base'
import { formatSiNo, getCompanyAndAmendmentSpecificSIs, type StandardPhrase, standardPhrases } from '#content'
import { reportOfJob } from '#forms'
import { type Phrase, phrase } from '#records'
import { checkShowPhrase } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readList } from '#tables'
import { usefulJoins } from '#texts'

/** The app's own phrases come with it; those that the company's table holds are older copies. */
const isOwn = ({ typeID }: Pick<Phrase, 'typeID'>): boolean => Number(typeID) !== 0
const userType = 1

/** Keeps a new phrase of the user's, tied to an item of the schedule or to none. Settles when it is stored. */
export function addphraseLocal(phraseText: string, scheduleItemID: number | null): Promise<void> {
  const userID = getLocalStore('userID')
  const made = phrase({ phraseID: getNextGuid(), phraseText, scheduleItemID, typeID: userType, userID })
  return setStore('phrase', [...readList('phrase').filter(isOwn), made])
}

export interface Suggestion {
  /** The item's number as people read it, before the phrase. */
  shown: string
  text: string
  scheduleItemID: number | null
}

type AnyPhrase = Pick<Phrase | StandardPhrase, 'phraseText' | 'scheduleItemID' | 'statusCode' | 'groupID'>

/** Every phrase for the open job, those of its schedule under the numbers of their items. */
export function suggestions(): Suggestion[] {
  const numbers = new Map(
    getCompanyAndAmendmentSpecificSIs(reportOfJob()).map((item) => [
      item.scheduleItemID,
      formatSiNo(item.scheduleItemNo),
    ]),
  )
  const found = new Map<string, Suggestion>()
  const all: AnyPhrase[] = [...readList('phrase').filter(isOwn), ...standardPhrases()]
  for (const one of all) {
    const scheduleItemID = Number(one.scheduleItemID) || null
    const number = scheduleItemID === null ? '' : numbers.get(scheduleItemID)
    if (number === undefined || !checkShowPhrase(one as Phrase & { groupID: number | null })) continue
    const text = decodeHTML(one.phraseText)
    const shown = number ? number + usefulJoins.hyphenSpaces + text : text
    if (!found.has(shown)) found.set(shown, { shown, text, scheduleItemID })
  }
  return [...found.values()].sort((a, b) => (a.shown < b.shown ? -1 : 1))
}

const words = (text: string): string[] => text.toLowerCase().split(/\s+/).filter(Boolean)

/** Texts in which every word of the query begins a word. */
export function matching<Entry extends { shown: string }>(entries: readonly Entry[], query: string): Entry[] {
  const wanted = words(query)
  if (wanted.length === 0) return []
  return entries.filter(({ shown }) => {
    const there = words(shown)
    return wanted.every((word) => there.some((one) => one.startsWith(word)))
  })
}
