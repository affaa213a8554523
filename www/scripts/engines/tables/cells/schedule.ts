/** Cells of a schedule of inspections: one line for each observation of the item, one more to add another. */
import { decodeHTML, html, type Markup, raw, withParts } from '#base'
import { customOutcomeDDLs, reportType } from '#config'
import { type CellKind, formatSiNo, helps, outcomes, type ScheduleItemRow } from '#content'
import type { Observation } from '#records'
import { phrases } from '#texts'
import type { Row } from '../kind.ts'
import { createButton, createThumbImageHTML } from './buttons.ts'
import type { Cell, Renderer } from './cell.ts'
import { hiddenItems, isLong } from './long-items.ts'
import { createLocationHtml, createObservationText } from './observations.ts'

const entry = (content: Markup): Markup => html`<div class="entry">${content}</div>`
const nothing: Renderer = () => html``
const itemOf = ({ row }: Pick<Cell, 'row'>): ScheduleItemRow => row as unknown as ScheduleItemRow

/** One line per observation, drawn as in a list of observations. What stands on the last line is the item's own. */
const lines =
  (draw: Renderer, last: Renderer = nothing): Renderer =>
  (cell) => {
    const drawn = cell.outcomes.obsList.map((observation) => {
      const recordID = observation.observationGUID ?? ''
      return entry(
        draw({ ...cell, row: observation as unknown as Row, recordID, id: withParts(cell.id, { record: recordID }) }),
      )
    })
    return html`${drawn}${(cell.table.takesMore || drawn.length === 0) && entry(last(cell))}`
  }

/** "C1 - Danger present": the closed list has room for the code alone. */
const codeOf = (outcomeText: string): string => decodeHTML(outcomeText).split(/\s+-\s/)[0] ?? ''

/**
 * The item's list, and an outcome that it lacks but the record has: a C2 on an item that asks for Yes or No must not look
 * like an item without an answer, which "Fill all" would pass.
 */
function choicesFor(chosen: number, list: unknown): { outcomeTypeID: number; outcomeText: string }[] {
  const listed = [...(customOutcomeDDLs[Number(list)] ?? [])]
  if (chosen === 0 || listed.some(({ outcomeTypeID }) => outcomeTypeID === chosen)) return listed
  const { outcomeText = '' } = outcomes().find(({ outcomeID }) => outcomeID === chosen) ?? {}
  return outcomeText ? [...listed, { outcomeTypeID: chosen, outcomeText }] : listed
}

export function createOutcomeDDL(outcomeID: unknown, id: string, list: unknown): Markup {
  const chosen = Number.parseInt(String(outcomeID), 10) || 0
  const options = choicesFor(chosen, list)
  const option = (value: number, text: string): Markup =>
    html`<option class="outcome-option" value="${value}"${value === chosen && html` selected`}>${decodeHTML(text)}</option>`
  const code = codeOf(options.find(({ outcomeTypeID }) => outcomeTypeID === chosen)?.outcomeText ?? '')
  return html`<span class="outcome"><select class="si-outcome-select" id="${id}" aria-label="${phrases.Outcome}">${option(0, '')}${options.map(
    ({ outcomeTypeID, outcomeText }) => option(outcomeTypeID, outcomeText),
  )}</select><b aria-hidden="true">${code}</b></span>`
}

/** Keeps the code on a closed list in step with the choice. */
export function showOutcomeCode(select: HTMLElement): void {
  const code = select.nextElementSibling
  if (select instanceof HTMLSelectElement && code) code.textContent = codeOf(select.selectedOptions[0]?.text ?? '')
}

const createOutcomeList: Renderer = (cell) => {
  const { obsList, si } = cell.outcomes
  const list = itemOf(cell).outcome
  if (obsList.length === 0) return entry(createOutcomeDDL(si?.outcomeID, `outcome*${cell.recordID}*SI`, list))
  const drawn = obsList.map((observation: Observation) =>
    entry(createOutcomeDDL(observation.outcomeID, `outcome*${observation.observationGUID}*Obs`, list)),
  )
  return html`${drawn}${cell.table.takesMore && entry(html``)}`
}

const addLink: Renderer = (cell) =>
  cell.table.takesMore && cell.table.offers('newobs-link')
    ? html`<a href="#" class="newobs-link" id="newobs*${cell.recordID}">${phrases.Add}</a>`
    : html``

/** An item of the charging checklist may stand for several clauses. */
export const createSINoList: Renderer = (cell) => {
  const { scheduleItemNo, reportTypeID } = itemOf(cell)
  if (!scheduleItemNo) return html``
  const [first = '', ...more] = scheduleItemNo.split(';')
  if (reportTypeID !== reportType.iEVChecklist || more.length === 0) return html`${formatSiNo(scheduleItemNo)}`
  return html`<a href="#" class="info-pop" rel="right-popover" data-original-title="${phrases.CopRef}" data-content="${scheduleItemNo}">${formatSiNo(first)} ...</a>`
}

/** Long items can be folded away; "siShowHideToggles" remembers them for every job. */
const description: Renderer = (cell) => {
  const { scheduleItemID: id, scheduleItemDescription } = itemOf(cell)
  // The items' texts are the app's own.
  const text = raw(scheduleItemDescription)
  if (!isLong(scheduleItemDescription)) return html`<p>${text}</p>`
  const folded = hiddenItems().has(id)
  const hide = (when: boolean): Markup | false => when && html` style="display: none"`
  return html`<p id="showHide${id}" class="showHideSI"${hide(folded)}>${text}</p><a href="#" id="showMore${id}" class="showHideSI showHideSIMore"${hide(!folded)}>${phrases.ShowMore}</a><a href="#" id="showLess${id}" class="showHideSI showHideSILess"${hide(folded)}>${phrases.ShowLess}</a>`
}

export const createHelpList = (item: Pick<ScheduleItemRow, 'scheduleItemID' | 'scheduleItemHelpID'>): Markup => {
  const found = helps().find(({ helpID }) => helpID === item.scheduleItemHelpID)
  if (!found?.helpTitle) return html``
  return html`<a href="#" id="popover*${item.scheduleItemID}" class="icon-btn ${found.helpCssClass}" rel="right-popover" aria-label="${found.helpTitle}" data-original-title="${found.helpTitle}" data-content="${found.helpText}"><i class="icon-info"></i></a>`
}

/** The cells' places in the folded schedule of a phone. */
export const scheduleLooks: Partial<Record<CellKind, string>> = {
  label: 'item',
  scheduleNumber: 'no',
  outcome: 'verdict',
  location: 'where',
  photo: 'pic',
  button: 'act',
  observationText: 'text',
}

/** What stands in place of the single cells of observations. */
export const inSchedule: Partial<Record<CellKind, Renderer>> = {
  label: description,
  scheduleNumber: createSINoList,
  outcome: createOutcomeList,
  location: lines(createLocationHtml),
  photo: lines(createThumbImageHTML),
  button: lines(createButton),
  observationText: lines(createObservationText, addLink),
}
