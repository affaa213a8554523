import { a1a2ScheduleItemMap } from '#config'
import { numberOrNone, onFirstUse, tableRows, textOrNone, translated } from '../table-text.ts'
import phrases from './phrases.tsv?raw'

export interface StandardPhrase {
  phraseID: string
  phraseText: string
  scheduleItemID: number | null
  /** 0: the app's own phrase. */
  typeID: 0
  groupID: number
  /** Outcome of an observation made from the phrase. */
  outcomeID: number
  phraseRegNos: string | null
  statusCode: string
}

/** The same phrase for jobs under an older edition, whose schedule has an item of its own for the check. */
function forOlderEdition(phrase: StandardPhrase): StandardPhrase[] {
  const item = a1a2ScheduleItemMap.find(({ A2 }) => A2 === phrase.scheduleItemID)?.A1
  if (item === undefined) return []
  const phraseID = phrase.phraseID.slice(0, 24) + String(item).padStart(12, '0')
  return [{ ...phrase, phraseID, scheduleItemID: item }]
}

/** Ready sentences for observations. */
export const standardPhrases = onFirstUse((): readonly StandardPhrase[] =>
  tableRows<keyof StandardPhrase | 'phraseKey'>(phrases)
    .map(
      (row): StandardPhrase => ({
        phraseID: row.phraseID,
        phraseText: translated(row.phraseKey, row.phraseText),
        scheduleItemID: numberOrNone(row.scheduleItemID),
        typeID: 0,
        groupID: Number(row.groupID),
        outcomeID: Number(row.outcomeID),
        phraseRegNos: textOrNone(row.phraseRegNos),
        statusCode: row.statusCode,
      }),
    )
    .flatMap((phrase) => [phrase, ...forOlderEdition(phrase)]),
)
