/** Cells of observations, alone and as the lines of a schedule item. */
import { html, type Markup, stored } from '#base'
import { filterType } from '#config'
import { formatSiNo, scheduleItemGroups, scheduleItems } from '#content'
import { lozengeOf } from '#forms'
import { isPostAmendment2, phrases, placeHolderTxt, usefulPhrases } from '#texts'
import { placeholder } from './buttons.ts'
import { type Cell, getValue, type Renderer } from './cell.ts'

/** Sorts by danger; a click on the sign opens the editor. */
export const createOutcomeLozengeHTML: Renderer = ({ column, row, id, classes }) => {
  const { look, text, order } = lozengeOf(row[column.entryField])
  return html`<span class="${classes.hideSpan}">${order}</span><div class="${classes.div}${look}" id="${id}">${text || '+'}</div>`
}

const linkOr = (text: unknown, cell: Cell): Markup => {
  if (!text) return placeholder(cell)
  if (!cell.table.offers()) return html`<p>${stored(text)}</p>`
  return html`<a href="#" class="${cell.classes.a}${cell.column.buttonRoutine}" id="${cell.id}">${stored(text)}</a>`
}

/** The loader has put the place into `obsBoardID`. */
export const createBoardLocationHtml: Renderer = (cell) => linkOr(cell.row.obsBoardID, cell)

/** Lines of a schedule hold the observation as it is stored. */
export const createLocationHtml: Renderer = (cell) => linkOr(cell.table.loaded.locationOf?.(cell.row), cell)

export const createSIHtml: Renderer = (cell) => {
  const item = scheduleItems().find(({ scheduleItemID }) => scheduleItemID === cell.row.scheduleItemID)
  if (!item) return placeholder(cell)
  const { setting } = cell.table
  const number = formatSiNo(item.scheduleItemNo)
  const bySection = setting.jobType === filterType.iEICFilter && isPostAmendment2(setting.regCompliedWith)
  const section = scheduleItemGroups().find((group) => group.scheduleItemGroupID === item.scheduleItemGroupID)
  const note = bySection
    ? section && { title: `${number} `, text: section.scheduleItemGroupName }
    : { title: `${usefulPhrases.csScheduleItem} ${number}`, text: item.scheduleItemDescription }
  return html`<a href="#" id="${cell.id}" class="${cell.classes.a}${cell.column.buttonRoutine}"${
    note && html` rel="left-popover" data-original-title="${note.title}" data-content="${note.text}"`
  }>${number}</a>`
}

export const fillObsNumber: Renderer = ({ column, row }) => html`<p>${stored(row[column.entryField])}</p>`

/** The text is edited where it stands; where phrases belong to the item, a click offers them. */
export const createObservationText: Renderer = ({ column, row, id, classes, table }) => {
  const text = getValue(column, row)
  const { flags } = table.setting
  const withPhrases = flags.includes('bShowObsText')
  const hint = withPhrases
    ? flags.includes('bJobTypeLighting')
      ? ''
      : column.placeHolderText || placeHolderTxt.csEnterText
    : placeHolderTxt.csEnterText
  const look = withPhrases
    ? `textAreaExpand jsWorkReq search-query ${column.buttonRoutine}`
    : `saveControl ${classes.textarea}`
  const areaID = withPhrases ? `${id}*btn*${row.scheduleItemID ?? ''}` : id
  return html`<form class="${classes.form}"><textarea rows="2" name="${id}" id="${areaID}" class="${look}" placeholder="${hint}" aria-label="${phrases.Observation}"${withPhrases && html` readonly`}>
${text}</textarea></form>`
}
