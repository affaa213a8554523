/** One person deletes what another one measures meanwhile: the reading is not lost with it. */
import { tableLookup } from '#config'
import { resultFields } from '#content'
import { type Board, bringBack, type Circuit, isLive } from '#records'
import type { Change, Rule, RuleTables } from '#store'

const measured = ['circuit', 'rcd', 'board', 'supply'] as const
type Measured = (typeof measured)[number]

const resultsOf = (sStore: Measured): string[] => [
  ...resultFields(tableLookup.find((row) => row.sStore === sStore)?.iTable as never),
]

/** Whether who has deleted the record could not know of a reading in it. */
function hasUnseen({ before, after, own = [] }: Change, results: readonly string[]): boolean {
  const isOwnDeletion = own.includes('statusCode')
  if (!before || isLive(after) || (!isOwnDeletion && !isLive(before))) return false
  return results.some((field) => after[field] && (isOwnDeletion ? after[field] !== before[field] : own.includes(field)))
}

/** No list shows the circuits of a deleted board. Who deletes a board deletes the circuits that he knows of, too. */
async function bringBoardsBack(deleted: readonly Change[], tables: RuleTables): Promise<void> {
  const touched = new Set(deleted.map(({ after }) => after.boardID))
  const results = resultsOf('circuit')
  const isTested = (circuit: Circuit): boolean => results.some((field) => circuit[field as keyof Circuit])
  const circuits = (await tables.read('circuit')).filter((circuit) => isLive(circuit) && isTested(circuit))
  const used = new Set(circuits.map(({ boardID }) => boardID))
  const isNeeded = (board: Board): boolean => !isLive(board) && touched.has(board.boardID) && used.has(board.boardID)
  await bringBack('board', (await tables.read('board')).filter(isNeeded), tables)
}

export const measuredStays: Rule = {
  tables: measured,
  async settle(changes, tables) {
    const deleted = changes.filter(({ arrived, after }) => arrived && !isLive(after))
    if (deleted.length === 0) return
    for (const sStore of measured) {
      const ofTable = deleted.filter((one) => one.sStore === sStore)
      const results = ofTable.length > 0 ? resultsOf(sStore) : []
      const unseen = ofTable.filter((one) => hasUnseen(one, results))
      await bringBack(
        sStore,
        unseen.map(({ after }) => after),
        tables,
      )
    }
    await bringBoardsBack(deleted, tables)
  },
}
