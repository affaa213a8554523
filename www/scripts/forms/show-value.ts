import { decodeHTML } from '../base/index.ts'
import { isCellId, partOf } from './control-id.ts'
import { entryTypeOf } from './entry-types.ts'

/**
 * Shows a value that followed from another one in its own control or cell; the rest of the page stays as it is.
 * `changedID` is the control that the value followed from.
 */
export function showValue(changedID: string, field: string, value: unknown): void {
  const text = decodeHTML(String(value ?? ''))
  const record = isCellId(changedID) ? partOf(changedID, 'record') : undefined
  const fields = `[id*="*${CSS.escape(field)}*"]`
  const selector = record ? `${fields}[id*="*${CSS.escape(record)}*"]` : fields
  for (const element of document.querySelectorAll<HTMLElement>(selector)) {
    if (partOf(element.id, 'field') !== field || partOf(element.id, 'table') !== partOf(changedID, 'table')) continue
    if (element.matches('input, select, textarea')) entryTypeOf(element.id).show(element, text)
    else if (record && !element.closest('#genModalControl')) element.textContent = text
  }
}
