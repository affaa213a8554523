import { removeLocalStore, setStore } from '../../store/index.ts'
import { handleFileUpload } from '../../uploads/index.ts'
import { type EventRow, onEnter } from '../events.ts'
import { type Control, fieldOf, saved } from './controls.ts'
import { refill } from './fill.ts'
import { showsNextTestDate } from './marks.ts'
import { addTypedPlace, PATaddNewOption } from './new-place.ts'
import { acceptProposal, notePress, saveNumber } from './number.ts'
import { clickPATinspectionRadio, PATpassAllInspectionSection, savePATDataField } from './save.ts'
import { chooseFound, fillPATsearchModal, openSearch, resetSearch } from './search.ts'
import { keepTyped } from './typed.ts'

function toggleNextTestDate(): Promise<void> {
  if (showsNextTestDate()) removeLocalStore('PAT_local_shownexttestdate')
  else void setStore('PAT_local_shownexttestdate', true)
  return refill()
}

/** Enter takes the number, and leads from one reading to the next; anywhere else it ends the typing. */
function goOn(input: HTMLElement): unknown {
  if (fieldOf(input) === 'assetNo') return saveNumber(input as Control)
  const readings = [...document.querySelectorAll<HTMLElement>('#sectionResults .value input')]
  const next = readings.includes(input) && readings[readings.indexOf(input) + 1]
  return next ? next.focus() : input.blur()
}

const texts = `:is(input, textarea).${saved}`

export const testPageEvents: readonly EventRow[] = [
  ['input', texts, (control) => keepTyped(control as Control)],
  ['change', `.${saved}`, (control) => savePATDataField(control as Control)],
  ['keydown', `input.${saved}`, onEnter(goOn)],
  ['change', '.rad3 input', (radio) => clickPATinspectionRadio(radio as HTMLInputElement)],
  ['click', '.patSectionPassAllbtn', PATpassAllInspectionSection],
  ['click', '#showSectionNextTestDate', toggleNextTestDate],

  ['pointerdown', 'body', (_body, event) => notePress(event)],
  ['focusout', `.${saved}[id*="*assetNo*"]`, (input, event) => acceptProposal(event, input as Control)],
  ['click', '.pat-search-assetno', openSearch],
  ['input', '#matching-PAT-focus', fillPATsearchModal],
  ['click', '#searchPATBtn', fillPATsearchModal],
  ['click', '#resetSearchPAT', resetSearch],
  ['click', '.pat-search-option', chooseFound],

  ['click', '.add-new-option', PATaddNewOption],
  ['click', '.pat-add-option-submit', addTypedPlace],
  ['keydown', '.pat-addnewoptioninput', onEnter(addTypedPlace)],

  ['click', '#addNewPATimg', () => document.getElementById('uploadPATImg')?.click()],
  ['change', '#uploadPATImg', (input) => handleFileUpload(input as HTMLInputElement, 'ast')],
]
