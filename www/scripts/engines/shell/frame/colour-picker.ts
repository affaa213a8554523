import type { RgbColorPicker } from 'vanilla-colorful/rgb-color-picker.js'
import { html, setMarkup } from '#base'
import { htmlWords, phrases, usefulPhrases } from '#texts'
import { button, fields, textField } from '../dialogs/fields.ts'
import { getCompanyColour, type Rgb, rgbOfHex, rgbToHex, setCompanyColour } from './company-colour.ts'

const parts = [
  ['r', 'Red'],
  ['g', 'Green'],
  ['b', 'Blue'],
] as const

/** The area to point at and the four boxes to type in show one colour. Answers the function that sets it. */
function drawPicker(place: HTMLElement): (colour: Rgb) => void {
  setMarkup(
    place,
    html`<rgb-color-picker role="group" aria-label="${htmlWords.SelectColour}"></rgb-color-picker><div>${fields(
      parts.map(([part, name]) => textField(`mycp-${part}`, phrases[`Colour${name}`], { width: 3, type: 'number' })),
      textField('mycp-hex', phrases.ColourCode, { width: 3, limit: 7 }),
    )}<p class="form-buttons">${button(usefulPhrases.csSetColour)}</p></div>`,
  )
  const area = place.firstElementChild as RgbColorPicker
  const box = (part: string) => place.querySelector(`#mycp-${part}`) as HTMLInputElement
  const show = (colour: Rgb, typedIn?: EventTarget | null): void => {
    area.color = colour
    for (const [part] of parts) if (box(part) !== typedIn) box(part).value = String(colour[part])
    if (box('hex') !== typedIn) box('hex').value = `#${rgbToHex(colour)}`
  }
  const typed = (part: string): number => Math.min(255, Math.max(0, Math.round(Number(box(part).value))))

  area.addEventListener('color-changed', ({ detail }) => show(detail.value))
  place.oninput = ({ target }) => {
    const colour = target === box('hex') ? rgbOfHex(box('hex').value) : { r: typed('r'), g: typed('g'), b: typed('b') }
    if (colour) show(colour, target)
  }
  // What is no colour does not stay in its box.
  place.onchange = () => show(area.color)
  place.querySelector('button')?.addEventListener('click', () => void setCompanyColour(area.color))
  return show
}

/** Puts a picker with the company's colour into the element `mycp`. Without an answer it keeps what it shows. */
export async function showCompanyColour(): Promise<void> {
  const place = document.getElementById('mycp')
  if (!place) return
  const [colour] = await Promise.all([
    getCompanyColour().catch(() => undefined),
    import('vanilla-colorful/rgb-color-picker.js'),
  ])
  const rgb = colour && rgbOfHex(colour.hex)
  if (rgb) drawPicker(place)(rgb)
}
