/** Sort key for display orders: a record without one comes first, as -1. */
// biome-ignore lint/correctness/useParseIntRadix: a hexadecimal prefix counts
export const parseIntWithNull = (value: unknown): number => (value === undefined ? -1 : Number.parseInt(String(value)))

export const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value)

export const isEven = (value: unknown): boolean => isNumber(value) && value % 2 === 0

export const isOdd = (value: unknown): boolean => isNumber(value) && Math.abs(value) % 2 === 1

/** Whether a number, or a text that reads entirely as one, is whole. */
export function isIntegral(value: unknown): boolean {
  const text = typeof value === 'string' && value.trim() !== ''
  return (text || typeof value === 'number') && Number.isInteger(Number(value))
}

export function parseToFloat(value: string): number | null {
  const number = Number.parseFloat(value)
  return Number.isNaN(number) ? null : number
}
