/** The results of an appliance's class, as they are typed in: one line for each test, without values. */
import { html, type Markup } from '#base'
import type { ApplianceClass } from '#content'
import { fill, phrases } from '#texts'
import { testerResult } from '../results/kinds.ts'
import { limitWords, nameOf, settingOf } from '../results/labels.ts'
import { hasLimit, isAt180, type ResultRow, type testsWithoutLine } from '../results/rows.ts'
import { iconButton, passAllButton, saved, sectionHead, threeWay } from './controls.ts'

const idOf = (type: string, key: string, row: number): string => `MANUAL_INPUT_VIEW*${type}*test*${key}*${row}`

const figure = (id: string, label: string): Markup =>
  html`<input type="text" id="${id}" class="${saved} input-with-keyboard" inputmode="decimal" enterkeyhint="next" maxlength="12" autocomplete="off" aria-label="${label}">`

function measured({ kind, reading, limit }: ResultRow, name: string, row: number): Markup {
  const { unit, dependsOnCable } = kind
  return html`<div class="value">${figure(idOf('TXTSmall', reading, row), `${name}, ${unit}`)}<span>${unit}</span></div>
    <div class="limit controls input-with-button"><span aria-hidden="true">${limitWords(kind)}</span>
      ${figure(idOf(dependsOnCable ? 'TXTLargeWithBTN' : 'TXTSmall', limit, row), `${name}, ${limitWords(kind)}`)}<span>${unit}</span>
      ${dependsOnCable && iconButton('JsPATCableCalc', 'calculator', phrases.ResistanceOfTheLead, String(row))}</div>
    <p class="help-inline" role="alert"></p>`
}

const chosen = ({ reading }: ResultRow, name: string, row: number): Markup =>
  html`<div class="value"><select id="${idOf('DDLarge', reading, row)}" class="${saved}" aria-label="${name}"></select></div>`

function line(each: ResultRow, i: number): Markup {
  const { kind, result, asked, isSecond } = each
  const [row, name, setting] = [i + 2, nameOf(kind, isSecond), settingOf(asked?.testSubtype)]
  const control = hasLimit(kind) ? measured : kind.comparisonType === 'PASS-FAIL' ? chosen : undefined
  const spoken = `${name} ${setting}`.trim()
  return html`<div class="check ${control && 'reading'}" data-result="${result}"><span>${name} <small>${setting}</small></span>
    ${control?.(each, spoken, row)}${threeWay(idOf('RAD3', result, row), result, spoken)}</div>`
}

/** Shown while a tester is ready for it. */
const runButton = (): Markup =>
  html`<button type="button" id="btnPATTestModal" class="btn btn-blue hide">${phrases.PATRunTheTests}</button>`

/** The user may lift the verdict of a tester, but only where he sees it. */
const verdictOfTester = (row: number): Markup =>
  html`<div class="check" data-result="${testerResult}"><span>${phrases.PATResultOfTester}</span>${threeWay(idOf('RAD3', testerResult, row), testerResult, phrases.PATResultOfTester)}</div>`

interface Shown {
  rows: readonly ResultRow[]
  withoutLine: ReturnType<typeof testsWithoutLine>
  hasGroup: boolean
  hasVerdictOfTester: boolean
}

export function resultsSection({ title }: ApplianceClass, shown: Shown): Markup {
  const { rows, withoutLine, hasGroup, hasVerdictOfTester } = shown
  const hasLines = rows.length > 0 || hasVerdictOfTester
  const missing = hasGroup
    ? !rows.some(({ asked }) => asked) && phrases.PATGroupWithoutTests
    : phrases.PATChooseTestGroup
  return html`${sectionHead(phrases[title], hasLines ? html`${runButton()}${passAllButton()}` : undefined)}
    ${missing && html`<p class="well warn">${missing}</p>`}
    ${withoutLine.map(
      ({ kind, testSubtype }) =>
        html`<p class="well warn">${fill(phrases.PATTestWithoutLine, `${nameOf(kind, isAt180(testSubtype))} ${settingOf(testSubtype)}`)}</p>`,
    )}
    ${rows.map(line)}${hasVerdictOfTester && verdictOfTester(rows.length + 2)}`
}
