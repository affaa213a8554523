import { type Content, html } from '#base'
import { modalIDs } from '#config'
import { openDialog } from '#shell'

const row = (cells: readonly Content[]): Content =>
  html`<div class="history-list-row">${cells.map((cell) => html`<span>${cell}</span> `)}</div>`

/** What has happened to a job, one event in a row. */
export const openHistory = (events: readonly (readonly Content[])[]): Promise<void> =>
  openDialog(modalIDs.inspectionHistory, { bodyTextSubs: [events.map(row)] })
