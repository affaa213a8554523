import { appCall, getAjaxP, request } from '#cloud'
import { errAlert, phrases } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'

export interface Rgb {
  r: number
  g: number
  b: number
}

const standard: Rgb = { r: 227, g: 6, b: 19 }

const componentToHex = (part: number): string => part.toString(16).padStart(2, '0')

export const rgbToHex = ({ r, g, b }: Rgb): string => [r, g, b].map(componentToHex).join('')

export function rgbOfHex(text: string): Rgb | undefined {
  const digits = /^#?([\da-f]{6})$/i.exec(text.trim())?.[1]
  if (!digits) return undefined
  const part = (at: number): number => Number.parseInt(digits.slice(at, at + 2), 16)
  return { r: part(0), g: part(2), b: part(4) }
}

const css = ({ r, g, b }: Rgb): string => `rgb(${r}, ${g}, ${b})`

function showSwatch(colour: Rgb): void {
  const swatch = document.getElementById('txtSelectedColor')
  if (swatch) swatch.style.backgroundColor = css(colour)
}

interface CompanyColour {
  /** Six hexadecimal digits, as a colour picker takes them. */
  hex: string
  css: string
  isDefault: boolean
}

/** The colour that the company's reports carry. The open page shows it on its swatch. */
export async function getCompanyColour(): Promise<CompanyColour> {
  const { result } = await getAjaxP<{ red: number; green: number; blue: number }>('GetCompanyColour')
  const colour = { r: result.red, g: result.green, b: result.blue }
  showSwatch(colour)
  return { hex: rgbToHex(colour), css: css(colour), isDefault: rgbToHex(colour) === rgbToHex(standard) }
}

/** The swatch shows the colour once the service has it. */
export async function setCompanyColour(colour: Rgb): Promise<void> {
  const params = { companyColour: { Red: colour.r, Green: colour.g, Blue: colour.b } }
  const outcome = await request({ kind: appCall, method: 'SetCompanyColour', params })
  if (outcome.answer && outcome.answer.result !== false) showSwatch(colour)
  else if (outcome.answer || !outcome.told)
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: phrases.ColourNotChanged })
}
