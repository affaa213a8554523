import { lookUpMaxZss } from '#content'
import { getLocalStore } from '#store'

/** What decides how long a fault may last: as text, the way forms and records hold it. */
export interface Device {
  /** Seconds */
  discTime: string
  bsen: string
  type: string
  /** Amperes */
  rating: string
}

export interface Circumstances {
  /** Rated residual operating current of the circuit's RCD, in mA. */
  residualCurrent?: unknown
  /** Earthing systems that feed the board. */
  earthing: readonly string[]
  /** Share of the table's values that the job allows: 1 or 0.8. */
  scale: number
}

/** In volts: a fault must not leave a higher touch voltage than this. */
const touchVoltage = 50
/** In mA: no RCD has less, and who types "0.03" means amperes. */
const leastCurrent = 5
/** Ohms; higher resistances to earth are not stable. */
const mostForTT = 200
const rccbs: readonly string[] = ['61008', '4293', '61008[S]', '4293[S]']

/** A number as the tables write it: "0,4", "0.40" and "0.4 s" are 0.4 to who typed them. Other texts stay. */
export function asInTables(typed: string): string {
  const figure = typed.trim().replace(/(?<=\d)\s*(A|s|Ω)$/i, '')
  const number = Number(figure.replace(',', '.') || Number.NaN)
  return Number.isNaN(number) ? typed : String(number)
}

/** "b" and "Type B" are B. */
const typeIn = (text: string): string => asInTables(text.replace(/^type\s*/i, '')).toLowerCase()

/** Of a job's many circuits few have devices of their own. */
const known = new Map<string, number | undefined>()

function lookUp({ discTime, bsen, type, rating }: Device): number | undefined {
  const key = [discTime, bsen, type, rating].join('*')
  if (known.has(key)) return known.get(key)
  const rows = lookUpMaxZss().filter(
    (row) =>
      bsen.includes(row.bsen) &&
      !(row.bsen === '88-2' && bsen.includes('88-2.2')) &&
      row.rating === asInTables(rating) &&
      row.discTime === asInTables(discTime),
  )
  const row = rows.find((each) => each.type.toLowerCase() === typeIn(type)) ?? rows.find((each) => each.type === '-1')
  known.set(key, row?.maxZs)
  return row?.maxZs
}

/** The table's value for a device in ohms, two decimals; nothing for a device that it does not hold. */
export function getZsLocal(device: Device, scale: number): string | undefined {
  const ohms = lookUp(device)
  return ohms === undefined ? undefined : (Math.round(ohms * scale * 100 + 1e-9) / 100).toFixed(2)
}

/**
 * The highest permitted earth fault loop impedance of a circuit, in ohms. The first rule that fits decides; nothing
 * when none gives a value.
 */
export function maxZs(device: Device, { residualCurrent, earthing, scale }: Circumstances): string | undefined {
  const { bsen, type, rating } = device
  const discTime = asInTables(device.discTime)
  if (discTime === '0.2' || discTime === '1') {
    const current = Number.parseFloat(String(residualCurrent))
    return current >= leastCurrent ? String(Math.round((touchVoltage * 1000) / current)) : undefined
  }
  if (earthing.length === 1 && earthing[0] === 'tt') return String(mostForTT)
  if (rccbs.includes(bsen) && !type && !rating)
    return getZsLocal({ bsen, type: '0', rating: '0', discTime: '0.4' }, scale)
  if ((discTime === '0.4' || discTime === '5') && bsen && type && rating) return getZsLocal(device, scale)
  return undefined
}

/** The share of the table's values that the open job allows, or with the other key the company. */
export const zsScale = (key: 'supplyMaxZsScale' | 'MaxZsScale' = 'supplyMaxZsScale'): number =>
  Number.parseFloat(String(getLocalStore(key))) || 1
