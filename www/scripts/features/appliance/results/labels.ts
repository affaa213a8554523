import { phrases } from '#texts'
import type { AtomicKind } from './kinds.ts'

const multiples: Readonly<Record<string, string>> = { RCDx1: 'IΔn', RCDx5: '5IΔn' }

/** A trip test is told by its multiple of the rated current, and by the half-wave on which it starts. */
export function nameOf({ label, atomicTestType }: AtomicKind, isAt180: boolean): string {
  const multiple = multiples[atomicTestType]
  return multiple ? `${phrases[label]} ${multiple}\u00a0${isAt180 ? 180 : 0}°` : phrases[label]
}

const methods = { DIFFERENTIAL: 'PATDifferential', TOUCH: 'PATTouch', SUBSTITUTE: 'PATSubstitute' } as const

/** Test current, test voltage or method: "30mA_5x_180" reads "30 mA". */
export function settingOf(testSubtype: unknown): string {
  const [setting = ''] = String(testSubtype ?? '').split('_')
  const method = methods[setting as keyof typeof methods]
  return method ? phrases[method] : setting.replace(/^\d+/, '$& ')
}

export const limitWords = ({ comparisonType }: AtomicKind): string =>
  comparisonType === 'GREATER-THAN' ? phrases.PATAtLeast : phrases.PATAtMost
