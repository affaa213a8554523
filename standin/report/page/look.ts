import type { CustomTableLayout } from 'pdfmake/interfaces'
import type { Tone } from '../parts.ts'

/** Points */
export const margin = 36
const paper = { long: 841.89, short: 595.28 }
export const innerWidth = (isWide: boolean): number => (isWide ? paper.long : paper.short) - 2 * margin

/** As on screen. */
export const colours = { ink: '#14212b', faint: '#47555f', rule: '#8b969e', band: '#e9edf0', bad: '#b3141d' }

interface Fill {
  fillColor?: string
  color?: string
  bold?: boolean
}
const fills: Record<Tone, Fill> = {
  bad: { fillColor: colours.bad, color: '#ffffff' },
  warn: { fillColor: '#ffa62b', color: colours.ink },
  hint: { fillColor: '#ffe48a', color: colours.ink },
  ask: { fillColor: '#5b3ba3', color: '#ffffff' },
  good: { fillColor: '#e0f1e6', color: '#17683c' },
}
export const filled = (tone: Tone | undefined): Fill => (tone ? { ...fills[tone], bold: true } : {})

/** Forms and tables are ruled like the paper that an electrician signs. */
export const ruled = (padding: number, line = 0.5): CustomTableLayout => ({
  hLineWidth: () => line,
  vLineWidth: () => line,
  hLineColor: () => colours.rule,
  vLineColor: () => colours.rule,
  paddingLeft: () => padding,
  paddingRight: () => padding,
  paddingTop: () => 2,
  paddingBottom: () => 2.5,
})

/** A word that no column can hold is broken anywhere. */
export const breaks = (text: string): { wordBreak?: 'break-all' } =>
  /\S{19}/.test(text) ? { wordBreak: 'break-all' } : {}
