import { html, type Markup, raw } from '#base'
import { fill, phrases } from '#texts'

export const line = (phrase: string, value?: string): Markup => html`<p>${raw(fill(phrase, value))}</p>`

/**
 * Reads "CSV-OK-processed-added-updated-unchanged-errors", followed by an item and a message for each error, or
 * "CSV-Fail-reason".
 */
export function contactImportSummary(status: string): { hasRun: boolean; lines: Markup } {
  const [, state, ...fields] = status.split('-')
  if (state !== 'OK') return { hasRun: false, lines: line(phrases.ContactImportFailed, fields.join('-')) }
  const counts = [
    phrases.ContactsProcessed,
    phrases.ContactsAdded,
    phrases.ContactsUpdated,
    phrases.ContactsUnchanged,
    phrases.ErrorsUploadingContacts,
  ].map((phrase, i) => Number.parseInt(fields[i] ?? '', 10) > 0 && line(phrase, fields[i]))
  const pairs = fields.slice(counts.length)
  const errors = pairs.flatMap((message, i) => (i % 2 ? html`<li>${pairs[i - 1]} - ${message}</li>` : []))
  const list = counts.at(-1) && html`<ul class="import-errors">${errors}</ul>`
  return { hasRun: true, lines: html`${line(phrases.UploadToCloudComplete)}${counts}${list}` }
}
