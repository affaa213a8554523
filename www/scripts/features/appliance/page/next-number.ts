/** The number after this one: A0099 gives A0100, ABC gives ABC1. */
export const nextNumber = (last: string): string =>
  last.replace(/\d*$/, (digits) => String(BigInt(digits) + 1n).padStart(digits.length, '0'))
