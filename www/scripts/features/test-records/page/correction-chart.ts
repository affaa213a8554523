/** The factors to look up, with the band of the test's own temperature marked. The engineer decides which applies. */
import { html } from '#base'
import { modalIDs } from '#config'
import { openDialog } from '#shell'
import { fill, phrases } from '#texts'
import { bands, CelciusToFarenheit, GetTempCorrectionFactor } from '../result/correction.ts'
import { numberIn } from '../result/result.ts'

/**
 * The id is matched on the part between asterisks, and the first match counts. Without such a
 * control the answer is an empty text.
 */
const typed = (field: string): string => document.querySelector<HTMLInputElement>(`[id*="*${field}*"]`)?.value ?? ''

/**
 * A band includes its lower limit and excludes its upper one: limits of 5 and 10 read as from 5 to
 * below 10. No lower limit means the first band, an infinite upper one the last.
 */
function band(from: number | undefined, below: number, degrees: (celsius: number) => string): string {
  if (from === undefined) return fill(phrases.HVBelow, degrees(below))
  if (!Number.isFinite(below)) return fill(phrases.HVAndAbove, degrees(from))
  return fill(phrases.HVFromToBelow, degrees(from), degrees(below))
}

export function showCorrectionChart(): Promise<unknown> {
  const [temperature, scale] = [numberIn(typed('temperature')), typed('tempScale')]
  // Without a temperature this is `false`, which equals no factor, so no row is marked. Zero
  // degrees still counts.
  const own = temperature !== null && GetTempCorrectionFactor(temperature, scale, numberIn(typed('tempCorrectTo')))
  const degrees = (celsius: number) => (scale === 'F' ? `${CelciusToFarenheit(celsius)} °F` : `${celsius} °C`)
  // A band stores only its upper limit; the lower one is that of the band before.
  const rows = bands.map(
    ([below, factor], i) =>
      html`<tr${factor === own && html` aria-current="true"`}><th scope="row">${band(bands[i - 1]?.[0], below, degrees)}</th><td class="num">${factor}</td></tr>`,
  )
  return openDialog(modalIDs.tempCorrectionModal, { bodyTextSubs: [html`${rows}`] })
}
