import { guidEmpty } from '#config'
import type { Board } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, trace } from '#store'

const systems = ['TNS', 'TNCS', 'TNC', 'TT', 'IT'] as const

/** The earthing systems that are ticked, as "tns", "tncs", "tnc", "tt", "it". */
export const systemsOf = (record: object | undefined, prefix: 'supply' | 'installation'): string[] =>
  systems
    .filter((system) => (record as Record<string, unknown> | undefined)?.[`${prefix}EarthSystem${system}`] === true)
    .map((system) => system.toLowerCase())

/** What feeds a board: `boardSupplyType` */
const fedBy = { supply: 2, board: 3 }

const isMainSupply = (supplyID: unknown): boolean => !supplyID || String(supplyID).includes(guidEmpty)

async function ofSupply(supplyID: unknown): Promise<string[]> {
  if (!isMainSupply(supplyID))
    return systemsOf(await getIDBStoreFromPrimaryKeyP('supply', supplyID as string), 'supply')
  const jobDataID = getLocalStore('inspectionJobDataID')
  return systemsOf(await getIDBStoreFromPrimaryKeyP('inspectionJobData', jobDataID), 'installation')
}

/** Follows a board's supply to its source. Unknown sources, and boards that feed each other, give none. */
export async function getBoardSupplyTypes(boardID: string | null | undefined): Promise<string[]> {
  const met = new Set<string>()
  try {
    for (let next = boardID; next && !met.has(next); ) {
      met.add(next)
      const board: Board | undefined = await getIDBStoreFromPrimaryKeyP('board', next)
      const type = Number(board?.boardSupplyType)
      if (type === fedBy.supply) return await ofSupply(board?.boardMainSupplySource)
      if (type !== fedBy.board) return []
      next = board?.boardSupplySource as string | null
    }
  } catch (error) {
    trace('getBoardSupplyTypes', `Error: ${error}`)
  }
  return []
}
