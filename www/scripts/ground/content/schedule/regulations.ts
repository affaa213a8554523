/** The clauses of the wiring regulations that the items of the condition report cite behind their texts. */
import { reportType } from '#config'
import { onFirstUse } from '../table-text.ts'
import { scheduleItems } from './items.ts'

const clausesIn = (text: string): string[] => /\([^()]*\)$/.exec(text)?.[0].match(/\b\d{3}(\.\d+)*\b/g) ?? []

const cited = onFirstUse(() =>
  scheduleItems()
    .filter(({ reportTypeID, amendment }) => reportTypeID === reportType.iEICRReport && amendment === null)
    .flatMap(({ scheduleItemID, scheduleItemDescription }) =>
      clausesIn(scheduleItemDescription).map((regulationNo) => ({ scheduleItemID, regulationNo })),
    ),
)

export const regulations = onFirstUse(() =>
  [...new Set(cited().map(({ regulationNo }) => regulationNo))]
    .sort()
    .map((regulationNo, i) => ({ regulationID: i + 1, regulationNo, regulationText: '' })),
)

export const scheduleItemRegNos = onFirstUse(() => {
  const ids = new Map(regulations().map(({ regulationID, regulationNo }) => [regulationNo, regulationID]))
  return cited().map(({ scheduleItemID, regulationNo }) => ({ scheduleItemID, regulationID: ids.get(regulationNo) }))
})
