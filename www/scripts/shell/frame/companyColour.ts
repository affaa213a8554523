/*
 * Reads and saves the company's colour through the service, and paints the page's swatch with it
 * on both ways.
 */
import { getAjaxP } from '../../cloud/index.ts'

interface Colour {
  red: number
  green: number
  blue: number
}

const standard: Colour = { red: 227, green: 6, blue: 19 }

/**
 * Each part is padded to two digits, or small values would shorten the code: 227, 6, 19 gives
 * "e30613", not "e3613".
 */
const rgbToHex = ({ red, green, blue }: Colour): string =>
  [red, green, blue].map((part) => part.toString(16).padStart(2, '0')).join('')
const css = ({ red, green, blue }: Colour): string => `rgb(${red}, ${green}, ${blue})`

function showSwatch(colour: Colour): void {
  const swatch = document.getElementById('txtSelectedColor')
  if (swatch) swatch.style.backgroundColor = css(colour)
}

export interface CompanyColour {
  /** Six hexadecimal digits, as a colour picker takes them. */
  hex: string
  css: string
  isDefault: boolean
}

/** The colour that the company's reports carry. The open page shows it on its swatch. */
export async function getCompanyColour(): Promise<CompanyColour> {
  const { result } = await getAjaxP<Colour>('GetCompanyColour')
  showSwatch(result)
  return { hex: rgbToHex(result), css: css(result), isDefault: rgbToHex(result) === rgbToHex(standard) }
}

export async function setCompanyColour(colour: { r: number; g: number; b: number }): Promise<void> {
  const { r: red, g: green, b: blue } = colour
  // The swatch changes at once, before the service has answered.
  showSwatch({ red, green, blue })
  // The service takes the parts under capitalised names, though it answers with small ones.
  await getAjaxP('SetCompanyColour', { companyColour: { Red: red, Green: green, Blue: blue } })
}
