import { type Content, html } from '#base'
import type { ModalID } from '#config'
import type { Dialog } from './entry.ts'
import { families } from './families.ts'
import { displayEmptyModal, type ModalButton, type ModalParams } from './modal.ts'
import { footer, head } from './parts.ts'

export interface DialogRequest {
  modalID: ModalID
  titleTextSubs?: readonly Content[]
  bodyTextSubs?: readonly Content[]
  btnList?: ModalButton[]
  callback?: () => void
}

const hooks = new Map<ModalID, () => void>()

/** What a feature does each time its dialog was shown: fill lists, preselect. It replaces the opener's function. */
export function onDialogShown(id: ModalID, hook: () => void): void {
  hooks.set(id, hook)
}

async function find(id: ModalID): Promise<Dialog> {
  for (const { ids, load } of families) {
    const dialog = ids.includes(id) && (await load())[id]
    if (dialog) return dialog
  }
  throw new Error(`There is no dialog ${id}`)
}

/** The parts of a dialog, for an opener that adjusts them before it shows them. */
export async function generateModalHTML2(request: DialogRequest): Promise<ModalParams> {
  const dialog = await find(request.modalID)
  const parts = dialog({ title: request.titleTextSubs ?? [], body: request.bodyTextSubs ?? [] })
  return {
    sTitle: head(parts.title, parts.close),
    sBody: html`${parts.body}`,
    sFooter: footer(parts.buttons),
    btnList: [...(request.btnList ?? [])],
    cntFocusID: parts.focus,
    callback: hooks.get(request.modalID) ?? parts.onShow ?? request.callback,
  }
}

/** Settles when the dialog is shown. */
export async function openDialog(modalID: ModalID, request: Omit<DialogRequest, 'modalID'> = {}): Promise<void> {
  displayEmptyModal(await generateModalHTML2({ modalID, ...request }))
}
