import { expect, it } from 'vitest'
import { loadTexts } from '#texts'

await loadTexts('EN')
const { failing } = await import('./failing.ts')

it.each([
  ['rcdopTimesAtl', '&gt;299', true],
  ['rcdopTimesAtl', '<5', false],
  // Without a limit of their own these fail only when nothing has tripped.
  ['rcdopTimesAt2l', 'No trip', true],
  ['rcdopTimesAt2l', '120', false],
  ['rcdRampI', '&gt;33', true],
  ['rcdRampI', '22', false],
  ['rcdopTimesAtHalfl', '18.4', true],
  ['rcdopTimesAtHalfl', '&gt;1999', false],
  ['rcdopTimesAtHalfl', 'N/A', false],
  ['circuitInsResPhaseEarth', 'X', true],
  ['circuitInsResPhaseEarth', 'LIM', false],
  ['circuitImpRingFinalCircRn', 'X', true],
  ['circuitImpRingFinalCircRn', 'OL', true],
  ['circuitImpRingFinalCircRn', '&gt;199', true],
  ['circuitImpRingFinalCircRn', '0.45', false],
])('whether %s %s fails: %s', (field, value, isFailing) => {
  expect(failing[field]?.({ [field]: value })).toBe(isFailing)
})
