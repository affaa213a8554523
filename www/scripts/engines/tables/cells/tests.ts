import { html, stored } from '#base'
import { phrases } from '#texts'
import type { Row } from '../kind.ts'
import { testDay } from './appliances.ts'
import type { Renderer } from './cell.ts'

/** The day in the zone of this device, as the time beside it is stored. */
export const getTestDateTime = ({ testDate, testTime }: Row): string =>
  `${testDay(String(testDate ?? ''))}${testTime ? ` ${testTime}` : ''}`

/** The table sorts by the hidden text. */
export const createTestDate: Renderer = ({ row }) =>
  html`<p><span class="hidden-table-span">${stored(row.testDate)}</span>${stored(getTestDateTime(row))}</p>`

/** A test that nobody has judged yet has no verdict. */
export const createTestVerdict: Renderer = ({ row: { testStatus } }) => {
  if (testStatus !== 'P' && testStatus !== 'F') return html`<p></p>`
  return testStatus === 'P'
    ? html`<span class="lozenge ok">${phrases.HVPass}</span>`
    : html`<span class="lozenge danger">${phrases.HVFail}</span>`
}
