/*
 * Builds the title, body, buttons and first focus of the dialogs that the jobs use, as a table of
 * functions keyed by dialog id. The caller passes ready markup to `openDialog` as `bodyTextSubs`;
 * it arrives here as the array `body` and is taken apart by position, so both sides must agree on
 * the order. Nothing here reacts to a click: the code of the dialogs finds its fields and buttons
 * by the ids and classes in this markup. Copy and re-issue share one builder and differ in title,
 * label and whether the ticks start set.
 */
import { html } from '#base'
import {
  button,
  cancel,
  type Dialog,
  type Dialogs,
  fields,
  listField,
  mainButton,
  radios,
  textField,
  tick,
} from '#shell'
import { buttonText, csFileLoadAnyMessage, csOKButton, modalText, phrases } from '#texts'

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

/**
 * The entries are functions, so a text is looked up when the entry is called and not when the
 * module loads; `copyDialog` takes title and label as functions with the same effect. Several
 * parts start hidden and are revealed by other code: `showStep` leads a new job from group to type
 * to name, and `showPrintOrder` removes the inline style once the stored order is ticked. Renaming
 * an id fails silently, as with `copy-test-results`: `isTicked` in copy.ts gives false for a
 * missing box, and the copy would go without results. `satisfies` checks the shape but keeps the
 * exact keys.
 */
export const dialogs = {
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
    close: 'cancel-copyjob-frombrdselect',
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
  // The service makes the job from the file.
  'import-job-modal': () => ({
    title: modalText.impJobTitle,
    body: html`<input type="file" id="import-name-focus" class="jsImportUpload" accept=".txt,text/plain" aria-label="${modalText.impJobTitle}">
      <p id="progressDisplayimp" aria-live="polite"></p>`,
    buttons: cancel(),
    focus: 'import-name-focus',
  }),
  'inspection-history-modal': ({ body: [rows] }) => ({
    title: modalText.inspHistoryTitle,
    body: html`<div class="history-list wide-dialog">${rows}</div>`,
    buttons: button(buttonText.close, { id: 'inspection-history-modal-focus', main: true, closes: true }),
    focus: 'inspection-history-modal-focus',
  }),
  'delete-files-progress-modal': () => ({
    title: modalText.deleteFilesTitle,
    body: html`<div class="modalSpinner imgProgressSpinner"></div><div id="deleteProgress" aria-live="polite"></div>`,
    buttons: button(csOKButton, { main: true, closes: true }),
  }),
  'change-obs-order': () => ({
    title: phrases.PrintOrderOfTheObservations,
    body: html`<div id="obsPrintOrderRadioButtonsContainer" style="display: none">${radios('obsOrder', '', [
      { value: 1, label: phrases.OutcomeBoardObsDesc },
      { value: 2, label: phrases.OutcomeObsDescBoard },
    ])}</div>`,
    buttons: html`${mainButton(buttonText.csSave, 'change-obs-order-submit')}${cancel()}`,
  }),
} satisfies Dialogs
