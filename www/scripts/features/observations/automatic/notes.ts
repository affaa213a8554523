/** Notes that the inspector writes himself: about a circuit, or about the installation's protective conductors. */
import { html, htmlEscape, setMarkup } from '#base'
import { iObservationAInfoCct, iObservationCPCInst, iSICPCInst, type ModalID, modalIDs, outcomeTypeID } from '#config'
import { automaticItem } from '#content'
import { recordOr } from '#forms'
import { closeEmptyModal, displayAlertMessage, openDialog, setPageLoaded } from '#shell'
import { getLocalStore } from '#store'
import { errAlert, fill, phrases } from '#texts'
import { addObservation, type NewObservation } from '../records/observations.ts'
import { itemOfEdition } from '../schedule/item-of-edition.ts'
import { findAutomatic } from './scopes.ts'
import { onCPCObsDeleted } from './tell.ts'

interface Note {
  dialog: ModalID
  /** Element of the dialog that takes the text area. */
  place: string
  of: (controlID: string) => Partial<NewObservation>
}

const notes = {
  circuit: (): Note => ({
    dialog: modalIDs.newAInfoModal,
    place: 'divAInfoInput',
    of: (controlID) => ({
      boardID: getLocalStore('boardID'),
      circuitID: recordOr(controlID, 'circuitID'),
      ischeduleItem: automaticItem('iSIAInfoCct'),
      iObservationMark: iObservationAInfoCct,
    }),
  }),
  installation: (): Note => ({
    dialog: modalIDs.newCPCModal,
    place: 'divCPCInput',
    of: () => ({ ischeduleItem: itemOfEdition(iSICPCInst), iObservationMark: iObservationCPCInst }),
  }),
} satisfies Record<string, () => Note>
type Subject = keyof typeof notes

const textID = 'note-text'

/** A control in a table's row writes about the circuit of that row, any other about the open one. */
export function writeNote(subject: Subject, controlID = ''): void {
  const { dialog, place } = notes[subject]()
  void openDialog(dialog, {
    callback: () => {
      const holder = document.getElementById(place)
      if (!holder) return
      setMarkup(
        holder,
        html`<div class="fields"><div class="control-group w12"><label class="control-label" for="${textID}">${phrases.Description}</label>
          <div class="controls"><textarea id="${textID}" rows="2" required data-control="${controlID}"></textarea></div></div></div>`,
      )
      document.getElementById(textID)?.focus()
    },
  })
}

/** Keeps the note as an observation that passes. A refused one stays in its dialog. */
export async function saveNote(subject: Subject): Promise<void> {
  const box = document.getElementById(textID)
  if (!(box instanceof HTMLTextAreaElement)) return
  const text = box.value.trim()
  if (!text) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertBlank, phrases.Description),
      sOKAlertFunction: () => box.focus(),
    })
    return
  }
  const { stored } = addObservation({
    iInspection: getLocalStore('inspectionID'),
    iOutcome: outcomeTypeID.ciOutcomePass,
    sobservationText: htmlEscape(text),
    ...notes[subject]().of(box.dataset.control ?? ''),
  })
  await stored.then(
    () => closeEmptyModal(setPageLoaded),
    // The store has told the user.
    () => undefined,
  )
}

const nowhere = { inspectionID: null, boardID: null, circuitID: null, rcdName: '' }

const checkForinstallationObservationLocal = (): boolean =>
  findAutomatic('job', iObservationCPCInst, { ...nowhere, inspectionID: getLocalStore('inspectionID') }).length > 0

export const checkForcircuitObservationLocal = (circuitID: string): boolean =>
  findAutomatic('circuit', iObservationAInfoCct, { ...nowhere, circuitID }).length > 0

const box = (): HTMLInputElement | null => document.querySelector<HTMLInputElement>('.jsCPC')

export function showInstallationNote(): void {
  const tick = box()
  if (tick) tick.checked = checkForinstallationObservationLocal()
}

/** A ticked box asks for the note. */
export function onInstallationNote(tick: HTMLInputElement): void {
  if (tick.checked) {
    writeNote('installation')
    // A dialog that was cancelled leaves no tick behind.
    document.getElementById('empty-modal')?.addEventListener('dialoghidden', showInstallationNote, { once: true })
  } else if (checkForinstallationObservationLocal()) onCPCObsDeleted()
}
