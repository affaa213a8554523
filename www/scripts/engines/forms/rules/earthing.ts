import { guidEmpty } from '#config'
import { type Board, type InspectionJobData, isLive, type Supply } from '#records'

export const systems = ['TNS', 'TNCS', 'TNC', 'TT', 'IT'] as const

/** The earthing systems that are ticked, as "tns", "tncs", "tnc", "tt", "it". */
const systemsOf = (record: object | undefined, prefix: 'supply' | 'installation'): string[] =>
  systems
    .filter((system) => (record as Record<string, unknown> | undefined)?.[`${prefix}EarthSystem${system}`] === true)
    .map((system) => system.toLowerCase())

/** What feeds the boards of a job. */
export interface Feeds {
  boards: readonly Board[]
  supplies: readonly Supply[]
  /** Describes the main supply. */
  job: InspectionJobData | undefined
}

/** What feeds a board: `boardSupplyType` */
const fedBy = { supply: 2, board: 3 }

const isMainSupply = (supplyID: unknown): boolean => !supplyID || String(supplyID).includes(guidEmpty)

/** Follows a board's supply to its source. Unknown sources, and boards that feed each other, give none. */
export function getBoardSupplyTypes(boardID: string | null, { boards, supplies, job }: Feeds): string[] {
  const met = new Set<string>()
  for (let next = boardID; next && !met.has(next); ) {
    met.add(next)
    const board = boards.find((each) => each.boardID === next)
    const type = Number(board?.boardSupplyType)
    if (type !== fedBy.supply && type !== fedBy.board) return []
    const source = board?.boardMainSupplySource
    if (type === fedBy.supply)
      return isMainSupply(source)
        ? systemsOf(job, 'installation')
        : systemsOf(
            supplies.find((supply) => supply.supplyID === source && isLive(supply)),
            'supply',
          )
    next = board?.boardSupplySource ?? null
  }
  return []
}
