/** Readings in the unit of the field that takes them. */
import { blockID } from '#config'
import { blockData } from '#content'
import { decimalsOf, magnitudeOf, prefixOf, unitOf } from './block.ts'
import type { StorageTarget } from './types.ts'

/** Forms on which every field of a record stands with its unit. */
const forms: Readonly<Record<StorageTarget['tableName'], readonly number[]>> = {
  circuit: [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails],
  rcd: [blockID.iRCDDetails],
  board: [blockID.iBoardDetailsandTestResults],
  supply: [blockID.iSupplyEarthingAdditional],
  inspectionJobData: [blockID.iSupplyEarthingMain, blockID.iMeansEarthing],
}

/** "MΩ"; empty for a field that holds words. */
export const unitOfField = ({ tableName, storageDataType }: StorageTarget): string =>
  blockData
    .filter((block) => forms[tableName].includes(block.blockID))
    .flatMap(({ controls }) => controls)
    .find(({ entryField }) => entryField === storageDataType)?.unitText ?? ''

/** Powers of ten of the prefixes that people read by their symbols. */
const prefixes: Readonly<Record<string, number>> = { µ: -6, m: -3, k: 3, M: 6 }

/** "kA"; nothing for a prefix without a usual symbol. */
export function symbolOf(block: Uint8Array): string | undefined {
  const power = prefixOf(block)
  const prefix = power === 0 ? '' : Object.keys(prefixes).find((each) => prefixes[each] === power)
  const symbol = unitOf(block)?.symbol
  return prefix !== undefined && symbol ? prefix + symbol : undefined
}

/** A whole number times a power of ten, written without an exponent: a reading is compared by its first digits. */
function decimal(whole: number, power: number): string {
  const digits = String(whole)
  if (whole === 0) return '0'
  if (power >= 0) return digits + '0'.repeat(power)
  const padded = digits.padStart(1 - power, '0')
  return `${padded.slice(0, power)}.${padded.slice(power)}`.replace(/\.?0+$/, '')
}

/** The value of a block as a field with this unit holds it; nothing when the tester measured something else. */
export function inUnit(block: Uint8Array, unit: string): string | undefined {
  const symbol = unitOf(block)?.symbol
  if (!symbol || !unit.endsWith(symbol)) return undefined
  const prefix = unit.slice(0, -symbol.length)
  const power = prefix === '' ? 0 : prefixes[prefix]
  return power === undefined ? undefined : decimal(magnitudeOf(block), prefixOf(block) - decimalsOf(block) - power)
}
