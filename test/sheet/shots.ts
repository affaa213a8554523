import { boardFormTypeAssocType, filterType } from '#config'
import { findBlock } from '#content'
import type { FilledJob } from './jobs.ts'

interface Shot {
  block: number
  name: string
  /** What the screens go by. */
  keys: Record<string, unknown>
}

export const nameOf = (block: number): string => findBlock(block)?.blockTitle[0] ?? ''

/** Sections with a page of their own. */
const pages: Readonly<Record<number, string>> = {
  97: 'evchecklist',
  98: 'inspsched',
  99: 'obssumm',
}

const { iConnectionUnit, iLighting, iAncillarySupply, iEVChargingPoint, iInverter } = boardFormTypeAssocType
/** Forms and tables of a unit: its own, its circuits and its RCDs. */
const ofUnit: Readonly<Record<number, readonly number[]>> = {
  [iConnectionUnit]: [130, 128],
  [iLighting]: [130, 126],
  [iAncillarySupply]: [130, 127],
  [iEVChargingPoint]: [129, 137],
  [iInverter]: [129, 142, 146],
}
const ofBoard = (jobType: number): readonly number[] =>
  jobType === filterType.iTEICFilter ? [129, 172, 132, 173, 19] : [129, 131, 132, 39, 19]

/** The job's sections as its menu lists them, then the forms of its records. */
export function shotsOf({ type, units, keys }: FilledJob, sections: readonly number[]): Shot[] {
  const shot = (block: number, sPage: string, more = units[0]?.keys): Shot => ({
    block,
    name: nameOf(block),
    keys: {
      ...{ ...keys, ...more, sPage, currentBlock: block },
      // As if the user had left the app here: he comes back to records, too.
      ...{ jobPage: sPage, jobBlock: block, jobFilter: type.filterID },
    },
  })
  const shots = sections.map((block) => shot(block, pages[block] ?? type.sPage))
  if (sections.includes(85)) shots.push(shot(84, type.sPage))
  if (sections.includes(90))
    for (const { kind, keys: unit } of units)
      shots.push(...(ofUnit[kind] ?? ofBoard(type.filterID)).map((block) => shot(block, 'boardDetails', unit)))
  if (sections.includes(99)) shots.push(shot(60, 'obssumm'))
  return shots
}

/** Lists and records of the company, and the user's account. */
export const ofCompany = (keys: Record<string, unknown>): Shot[] =>
  (
    [
      ['persons', 42],
      ['person-positions', 44],
      ['person-details', 45],
      ['test-instruments', 46],
      ['test-instruments', 47],
      ['circuit-defaults', 52],
      ['circuit-defaults', 53],
      ['myaccount', 115],
    ] as const
  ).map(([sPage, block]) => ({
    block,
    name: nameOf(block),
    keys: { ...keys, filterID: null, sPage, currentBlock: block },
  }))
