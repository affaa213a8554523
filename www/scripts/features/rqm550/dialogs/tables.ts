/** What a file holds, shown before anything is imported. */
import { type Content, html, type Markup, writeById } from '#base'
import { page } from '#config'
import { getAssetTypeName } from '#content'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import type { ClientEntry, Verdict } from '../read/entries.ts'

const clients = (): ClientEntry[] => (page.RQM550json.filedata ?? []) as ClientEntry[]

export const chosenClient = (): ClientEntry | undefined => clients()[Number(getLocalStore('PATCSVCoIndex'))]

/** On a phone the rows fold, and each figure then carries its heading. */
const table = (heads: string[], rows: Content[][]): Markup =>
  html`<thead><tr>${heads.map((head) => html`<th scope="col">${head}</th>`)}</tr></thead>
    <tbody>${rows.map((row) => html`<tr>${row.map((cell, i) => html`<td data-th="${heads[i]}">${cell}</td>`)}</tr>`)}</tbody>`

/** The tests are sorted by their dates, which begin with the year. */
const shownDate = (date = ''): string => date.replace(/^(\d+)-(\d+)-(\d+)/, '$3/$2/$1')

function clientRow({ name, assets }: ClientEntry, i: number): Content[] {
  const dates = assets.flatMap(({ results }) => results.map(({ date }) => date)).sort()
  const choice = html`<button type="button" id="patco_${i}" name="patco" value="${i}" class="btn">${name || '-'}</button>`
  return [choice, assets.length, dates.length, shownDate(dates[0]), shownDate(dates.at(-1))]
}

export function LoadPATCSVdataToTable(): void {
  writeById('lblPatfilename', getLocalStore('PATCSVName'))
  const heads = [phrases.Client, phrases.ExportAppliances, phrases.ExportTests, phrases.FirstTest, phrases.LatestTest]
  writeById('patdatatable', table(heads, clients().map(clientRow)))
}

const verdict = (overall: Verdict): Content =>
  ({
    P: html`<span class="lozenge ok">${phrases.Pass}</span>`,
    F: html`<span class="lozenge danger">${phrases.Fail}</span>`,
    S: '-',
  })[overall]

export function LoadPATCSVdataToTablePART2(): void {
  const { name, assets = [] } = chosenClient() ?? {}
  writeById('lblPatCoName', name || phrases.HVImportTestResults)
  const rows = assets.flatMap(({ id, description, results }) =>
    results.map(({ testtype, overall, date }) => [
      id,
      description,
      getAssetTypeName(testtype),
      verdict(overall),
      shownDate(date),
    ]),
  )
  const heads = [phrases.ApplianceID, phrases.Description, phrases.ApplianceClass, phrases.Result, phrases.Date]
  writeById('tblPATCSVcontents', table(heads, rows))
}
