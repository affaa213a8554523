import { expect, it } from 'vitest'
import { cableLimit } from './limit.ts'

it.each<readonly [string, string, string | undefined]>([
  ['1.5', '2', '0.13'],
  ['0.75', '0.5', '0.11'],
  ['0.5', '10', '0.49'],
  ['150.0', '0.5', '0.10'],
  ['4.0', '5', '0.13'],
  ['1.0', '10', '0.30'],
  ['0.75', '2,5', '0.17'],
  ...['', '0', '-2', '.', 'long', '1e9', '2.5.1'].map((length) => ['1.5', length, undefined] as const),
])('%s mm² over %j m', (crossSection, length, limit) => expect(cableLimit(crossSection, length)).toBe(limit))
