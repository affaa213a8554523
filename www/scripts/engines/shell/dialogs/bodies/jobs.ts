import { html } from '#base'
import { optionsOf } from '#content'
import { buttonText, csFileLoadAnyMessage, csOKButton, modalText, phrases } from '#texts'
import type { Dialog, Dialogs } from '../entry.ts'
import { blank, button, cancel, fields, listField, mainButton, textField, tick } from '../fields.ts'

/** A re-issue is the same certificate with its results, until the user says otherwise. */
const copyDialog =
  (title: () => string, label: () => string, checked: boolean): Dialog =>
  ({ body: [name, types] }) => ({
    title: title(),
    close: 'cancel-copy-job-button',
    body: html`${fields(textField('job-copy-name-focus', label(), { value: name }))}
      ${tick('copy-as-reissue', phrases.CopyAsAReIssueOfThisJob, { checked })}
      ${tick('copy-test-results', phrases.CopyTheTestResultsToo, { checked })}
      ${types}`,
    buttons: html`${mainButton(buttonText.create, 'copy-job-submit')}${cancel('cancel-copy-job-button')}`,
    focus: 'job-copy-name-focus',
  })

export const jobs: Dialogs = {
  'new-inspection-modal': ({ body: [groups] }) => ({
    title: phrases.NewJob,
    body: html`<div id="newJobModalSelectJobGroupTypeSection">${groups}</div>
      <div id="newJobModalSelectJobTypeSection" class="hide"><div id="newJobModalSelectJobTypeSectionLs"></div></div>
      <div id="newJobModalenterNameSection" class="hide">
        <p id="newJobModalSelectedJob"></p><span id="newJobModalSelectedJobID" class="hide"></span>
        ${fields(textField('inspection-name-focus', phrases.JobName))}
      </div>`,
    buttons: html`${mainButton(buttonText.create, 'new-inspection-submit hide')}
      ${button(buttonText.previous, { id: 'newInspectionPrevious1', class: 'hide' })}
      ${button(buttonText.previous, { id: 'newInspectionPrevious2', class: 'hide' })}
      ${cancel()}`,
  }),
  'copy-job-modal': copyDialog(
    () => phrases.CopyJob,
    () => phrases.NameOfTheCopy,
    false,
  ),
  'reissue-job-modal': copyDialog(
    () => phrases.ReIssueJob,
    () => phrases.NameOfTheReIssue,
    true,
  ),
  'change-job-type-modal': ({ body: [name, types] }) => ({
    title: phrases.ChangeJobType,
    body: html`<p><b>${name}</b></p>${types}`,
    buttons: html`${mainButton(buttonText.change, 'change-job-type-submit')}${cancel()}`,
  }),
  'choose-board-circuit-modal': () => ({
    title: modalText.chooseBrdCctChoose,
    body: fields(listField('board-id-focus', phrases.Board), listField('circuit-id-focus', phrases.Circuit)),
    buttons: html`${mainButton(buttonText.select, 'choose-board-button', { closes: true })}${cancel('cancel-copyjob-frombrdselect')}`,
    focus: 'board-id-focus',
  }),
  'import-local-job-modal': () => ({
    title: modalText.impJobLocalTitle,
    body: html`<p id="fileLoadMessage">${csFileLoadAnyMessage}</p>
      <input type="file" id="import-local-job-name" class="import-local-name-focus" accept=".txt,.json" aria-label="${modalText.impJobLocalTitle}">
      <div id="progressLocalDisplayimp" aria-live="polite"></div>`,
    buttons: cancel('', 'close-import-local-job-modal'),
    focus: 'import-local-job-name',
  }),
  'inspection-history-modal': () => ({
    title: modalText.inspHistoryTitle,
    body: html`<div id="inspection-history" class="wide-dialog"></div>`,
    buttons: button(buttonText.close, { id: 'inspection-history-modal-focus', main: true, closes: true }),
    focus: 'inspection-history-modal-focus',
  }),
  'checklist-not-chosen-warning-modal': () => ({
    title: modalText.regNotChosenWarningTitle,
    body: fields(
      listField('checklist-type', phrases.Checklist, [blank, ...optionsOf('checklists')], {
        class: 'jsChecklistTypeModal',
      }),
    ),
    buttons: mainButton(csOKButton, 'checklist-type-submit', { closes: true }),
    focus: 'checklist-type',
  }),
  'reg-not-chosen-warning-modal': () => ({
    title: modalText.regNotChosenWarningTitle,
    body: fields(
      listField('reg-complied-with', phrases.RegulationEdition, [blank, ...optionsOf('wiringEditions')], {
        class: 'jsRegCompliedWithModal',
      }),
    ),
    buttons: mainButton(csOKButton, 'reg-complied-with-submit', { closes: true }),
    focus: 'reg-complied-with',
  }),
  'delete-files-progress-modal': () => ({
    title: modalText.deleteFilesTitle,
    body: html`<div class="modalSpinner imgProgressSpinner"></div><div id="deleteProgress" aria-live="polite"></div>`,
    buttons: button(csOKButton, { main: true, closes: true }),
  }),
  'change-langauge-modal': ({ body: [languages] }) => ({
    title: modalText.changeLanguageTitle,
    body: languages,
    buttons: html`${mainButton(csOKButton, 'change-language-submit', { closes: true })}${cancel()}`,
  }),
}
