/*
 * Makes the first visible cell of a row and decides whether a click there opens the record.
 * nameCell picks the form by the type of table: a help list, a job's name, an "Open" button or a
 * plain navigation cell. For jobs the link follows the menu, as jobNameIsLink looks for view-job
 * among the actions of the list; unsent work is passed along because it can add that action.
 */
import { decodeHTML, html, type Markup } from '#base'
import { jobActionsFor } from '#config'
import type { ScheduleItemRow } from '#content'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { createNavigationCell, wholeName } from '../cells/buttons.ts'
import { idPart, shorten, type TableContext } from '../cells/cell.ts'
import { createHelpList } from '../cells/schedule.ts'
import type { Row, TableType } from '../kind.ts'
import { isLeftUnsent, jobFile } from '../rows/jobs.ts'
import type { Setting } from '../setting.ts'

/** A job opens from its name where the menu of its list offers to open it. */
export const jobNameIsLink = (block: number, { roles }: Pick<Setting, 'roles'>, holdsWork = false): boolean =>
  jobActionsFor(block, undefined, roles, holdsWork).some(({ name }) => name === 'view-job')

/** On a computer a click beside the name opens the record too. */
export const opensFromName = ({ kind, block, setting, offers }: TableContext, holdsWork = false): boolean =>
  kind.row === 'inspection' ? jobNameIsLink(block, setting, holdsWork) && offers('view-job') : offers()

/**
 * A job without a name shows a phrase asking for data. A name that had to be shortened carries the
 * whole one as a note.
 */
function createRowNameCell(row: Row, name: string, table: TableContext): Markup {
  const { kind, loaded, setting } = table
  const whole = name || phrases.PleaseAddData
  const shown = shorten(whole, kind.nameMaxLength)
  const holdsWork = isLeftUnsent(row, loaded)
  const isLink = opensFromName(table, holdsWork)
  // True only in the app, for the job that is open now or one whose file is among those loaded.
  const onDevice =
    setting.inApp &&
    (row.inspectionID === getLocalStore('inspectionID') || loaded.fileNames?.includes(jobFile(row.inspectionID)))
  const look = ['bold nameCell', isLink && 'detailLink hoverable', shown !== whole && 'info-pop paddedl-r5']
  const note = shown !== whole && wholeName(kind.name(), whole)
  // The id is read in parts divided by "*", so the name goes through idPart first.
  const id = `${row.inspectionID}*${idPart(shown)}`
  const text = isLink
    ? html`<a href="#" class="${look.filter(Boolean).join(' ')}" id="${id}"${note}>${shown}</a>`
    : html`<span class="${look.filter(Boolean).join(' ')}" id="${id}"${note}>${shown}</span>`
  // Returns early, so the marker for unsent work replaces the "Offline" one and never stands
  // beside it.
  if (holdsWork)
    return html`${text}<div class="table-offline-marker unsent${isLink && ' detailLink'}"><p>${phrases.OpenToSend}</p></div>`
  return html`${text}${
    onDevice &&
    html`<div class="table-offline-marker"><p><span class="table-offline-marker-check">✓</span> Offline</p></div>`
  }`
}

/** The first cell that shows: what the row is called and how it opens. */
export function nameCell(type: TableType, row: Row, recordID: string, name: string, table: TableContext): Markup {
  if (type === 'scheduleItem') return createHelpList(row as unknown as ScheduleItemRow)
  if (type === 'inspection') return createRowNameCell(row, decodeHTML(name), table)
  // Where the table offers nothing, an observation gets an empty cell.
  if (type === 'observation')
    return table.offers()
      ? html`<a href="#" class="btn table-button narrow-table-col detailLink nameCell" id="${recordID}*${idPart(name)}">${phrases.Open}</a>`
      : html``
  // Boards are recognised by this word, whatever the language.
  const column = table.kind.table === 'board' ? 'Board' : table.kind.name()
  return createNavigationCell(recordID, decodeHTML(name), column, table.kind.nameMaxLength, table.offers())
}
