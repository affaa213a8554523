import { type Content, html, type Markup } from '#base'
import { controlTemplate, guidEmpty, type Mark } from '#config'
import type { CellEditor } from '#content'
import { getLocalStore } from '#store'
import { csAddRCD, csNAOption, phrases } from '#texts'
import { entryText } from '../lists/fill.ts'
import { returncircuitDefaultListLocal, returnRCDListLocal } from '../lists/items.ts'

const entry = (number: number, value: unknown, text: Content, marks = ''): Markup =>
  html`<li id="li${number}" class="outcome-select ${marks}" data-value="${String(value ?? '')}">${text}</li>`

/** The cell's id is put in when the editor opens, but not into a name that holds "{1}". */
const withList = (editor: CellEditor, mark: Mark, entries: Content): CellEditor => ({
  ...editor,
  keyValue: controlTemplate.dropLoadTemp,
  keyName: `<ul id="{1}*mod" class="kitecontrol circuitSumm-link ${mark} saveControl input-small">${`${html`${entries}`}`.replaceAll('{', '&#123;')}</ul>`,
})

/** The company's circuit templates; the blank entry takes the circuit's template away. */
export async function templateEditor(editor: CellEditor): Promise<CellEditor> {
  const templates = (await returncircuitDefaultListLocal()).map(({ keyValue, keyName }, i) =>
    entry(i + 1, keyValue, entryText(keyName)),
  )
  return withList(editor, 'circuitDesignationID', [entry(0, ' ', '', 'blankLi'), ...templates])
}

/** The board's RCDs, each with a link to its page, and the ways to none and to a new one. */
export function rcdEditor(editor: CellEditor): CellEditor {
  const rcds = returnRCDListLocal(getLocalStore('boardID'))
  const entries = rcds.map(({ keyValue, keyName }, i) => {
    const name = entryText(keyName)
    const link = html`<a href="#" class="circuitSumm-link-rcd" id="${String(keyValue)}" data-value="${name}">${phrases.Open}</a>`
    return entry(i + 1, keyValue, html`<span>${name}</span>${link}`, 'jsRCD')
  })
  const after = rcds.length + 1
  return withList(editor, 'ddlCircuitRCD', [
    entry(0, ' ', '', 'jsRCD blankLi'),
    ...entries,
    entry(after, guidEmpty, html`<em>${csNAOption}</em>`),
    entry(after + 1, '', html`<em>${csAddRCD}</em>`, 'jsAddRCD'),
  ])
}
