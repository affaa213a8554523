import { expect, test } from 'vitest'
import { checkBTresultError, messageOf, type ResultReport } from './feedback.ts'

const stored = {
  resultType: 'Z',
  oldResult: 'No previous result stored',
  newResultWithPrePostFix: '0.35 ohms',
  savedResult: '0.35',
}
const circuit = { testResultProcessType: 'CIRCUIT', circuitNumber: 12, circuitPhase: 'L1' } as const
const report = (more: Partial<ResultReport>): ResultReport => ({
  bufferArray: new Uint8Array(),
  testTypeName: 'Loop',
  testModeName: 'Z auto',
  errorCode: 0,
  resultsReceived: [],
  resultsInStorage: [stored],
  ...circuit,
  ...more,
})

test.each<[string, Partial<ResultReport>, string, string, number, string[]]>([
  [
    'all stored',
    { resultsTagName: 'Zs' },
    'KZR success',
    'success',
    7_000,
    ['Loop , Zs', 'Circuit: 12L1', 'Z: 0.35 ohms'],
  ],
  [
    'a value above its limit',
    { resultsInStorage: [{ ...stored, defect: 'Above the maximum of 0.31' }] },
    'Warning',
    'warning',
    20_000,
    ['Z: 0.35 ohms – Above the maximum of 0.31'],
  ],
  ['some without a field', { resultsNotInStorage: ['I: 5 amps'] }, 'KZR success', 'warning', 20_000, ['I: 5 amps']],
  ['none with a field', { resultsInStorage: [], noResultsOnPage: true }, 'KZR error', 'error', 0, ['Loop']],
  ['nothing kept', { nothingSavedReason: 'No space' }, 'KZR error', 'error', 0, ['No space']],
  [
    'an error',
    { errorCode: 2 },
    'KZR confirm',
    'error',
    0,
    ['not connected correctly', 'Changed to:  0.35', 'save the changes'],
  ],
  ['another value', { bCheckSave: true }, 'KZR confirm', 'error', 0, ['will overwrite', 'No previous result stored']],
  [
    'a reinstated circuit and RCD',
    { bCircuitWasDeleted: true, rcdName: 'RCD001', bRCDWasDeleted: true },
    'KZR success',
    'success',
    7_000,
    ['12L1 (Circuit was deleted', 'RCD: RCD001 (RCD was deleted'],
  ],
  [
    'a circuit that the results have made',
    { newCircuitAdded: true },
    'KZR success',
    'success',
    7_000,
    ['12L1 (New circuit)'],
  ],
  [
    'names that look like markup or placeholders',
    { testResultProcessType: 'BOARD', boardName: '<img src=x onerror=alert(1)> {3}' },
    'KZR success',
    'success',
    7_000,
    ['Board: &lt;img src=x onerror=alert(1)&gt; {3}'],
  ],
])('%s', (_, more, title, sound, closesAfter, parts) => {
  const message = messageOf(report(more))
  expect(message).toMatchObject({ title, sound, closesAfter })
  for (const part of parts) expect(`${message.text}`).toContain(part)
})

test.each([
  [3, 'The test could not be performed because the voltage was out of range.'],
  [8, '8'],
  [0, '0'],
])('error %i', (code, text) => expect(checkBTresultError(code)).toBe(text))
