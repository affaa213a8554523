/** Ready sentences for observations: the app's own and those that users add. */
import { decodeHTML, getNextGuid } from '#base'
import {
  formatSiNo,
  getCheckListID,
  getCompanyAndAmendmentSpecificSIs,
  type StandardPhrase,
  scheduleItems,
  siFilterType,
  standardPhrases,
} from '#content'
import { reportOfJob } from '#forms'
import { type Phrase, phrase } from '#records'
import { checkShowPhrase } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readList } from '#tables'
import { usefulJoins } from '#texts'

/** The app's own phrases come with it; those that the company's table holds are older copies. */
const isOwn = ({ typeID }: Pick<Phrase, 'typeID'>): boolean => Number(typeID) !== 0
const userType = 1
const { hyphenSpaces } = usefulJoins

type AnyPhrase = Pick<Phrase | StandardPhrase, 'phraseText' | 'scheduleItemID' | 'statusCode' | 'groupID'>

interface Offered {
  text: string
  scheduleItemID: number | null
}

const offeredPhrases = (): Offered[] =>
  [...readList('phrase').filter(isOwn), ...standardPhrases()]
    .filter((one: AnyPhrase) => checkShowPhrase(one as Phrase & { groupID: number | null }))
    .map((one: AnyPhrase) => ({
      text: decodeHTML(one.phraseText),
      scheduleItemID: Number(one.scheduleItemID) || null,
    }))

/** Phrases of one list of items, each once: those of an item under its number, the others as they are. */
function searchTexts(list: number | null): string[] {
  const numbers = new Map(
    scheduleItems()
      .filter(({ amendment }) => (amendment || null) === list)
      .map(({ scheduleItemID, scheduleItemNo }) => [scheduleItemID, formatSiNo(scheduleItemNo) + hyphenSpaces]),
  )
  const texts = offeredPhrases().flatMap(({ text, scheduleItemID }) => {
    const number = scheduleItemID === null ? '' : numbers.get(scheduleItemID)
    return number === undefined ? [] : number + text
  })
  return [...new Set(texts)].sort()
}

const { amendment2 } = siFilterType

/** The lists that the search of most jobs reads. They are made when phrases come or go, not when a dialog opens. */
export async function createphraseListForSearch(): Promise<void> {
  if (!getLocalStore('phrase')) return
  await setStore('phraseListA1', searchTexts(null))
  await setStore('phraseListA2', searchTexts(amendment2))
}

/** Keeps a new phrase of the user's, tied to an item of the schedule or to none. Settles when it is stored. */
export async function addphraseLocal(phraseText: string, scheduleItemID: number | null): Promise<void> {
  const userID = getLocalStore('userID')
  const made = phrase({ phraseID: getNextGuid(), phraseText, scheduleItemID, typeID: userType, userID })
  await setStore('phrase', [...readList('phrase').filter(isOwn), made])
  await createphraseListForSearch()
}

export interface Suggestion {
  /** The item's number as people read it, before the phrase. */
  shown: string
  text: string
  scheduleItemID: number | null
}

function textsOfJob(): string[] {
  const list = getCheckListID()
  const made = list === null ? 'phraseListA1' : list === amendment2 ? 'phraseListA2' : undefined
  const texts = made && getLocalStore(made)
  return texts?.length ? texts : searchTexts(list)
}

/** Every phrase for the open job, those of its schedule under the numbers of their items. */
export function suggestions(): Suggestion[] {
  const items = new Map(
    getCompanyAndAmendmentSpecificSIs(reportOfJob()).map(({ scheduleItemNo, scheduleItemID }) => [
      formatSiNo(scheduleItemNo),
      scheduleItemID,
    ]),
  )
  // Schedules of other reports have items of the same numbers: a phrase of theirs must not lead to an item of this one.
  const known = new Set(offeredPhrases().map(({ text, scheduleItemID }) => `${scheduleItemID}*${text}`))
  return textsOfJob().flatMap((shown): Suggestion[] => {
    const [number = '', ...rest] = shown.split(hyphenSpaces)
    const scheduleItemID = items.get(number)
    const text = rest.join(hyphenSpaces)
    if (scheduleItemID && known.has(`${scheduleItemID}*${text}`)) return [{ shown, text, scheduleItemID }]
    return known.has(`null*${shown}`) ? [{ shown, text: shown, scheduleItemID: null }] : []
  })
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
