/**
 * The dialogs of all rooms. A room registers its own in its `join.ts`, as it does its hooks and row clicks:
 *
 *     registerDialogs(['new-supply-modal', 'change-supply-modal'], () => import('./dialog-bodies.ts'))
 *
 * `dialog-bodies.ts` exports `dialogs`: one function per id that returns the title, body and buttons, built from the
 * parts that `#shell` exports (`textField`, `mainButton`, `cancel`). It is loaded after the scripts of the
 * page, so it holds markup only: what it imports from its room is split off the script of every page. What fills a
 * dialog is the `callback` of `openDialog`; clicks on its buttons are bound in `join.ts` with `on`. A new id is added
 * to `dialog-ids.ts` in `#config`.
 */
import { type Content, html } from '#base'
import type { ModalID } from '#config'
import type { Dialog } from './entry.ts'
import { displayEmptyModal, type ModalButton, type ModalParams } from './modal.ts'
import { footer, head } from './parts.ts'

interface DialogRequest {
  modalID: ModalID
  titleTextSubs?: readonly Content[]
  bodyTextSubs?: readonly Content[]
  btnList?: ModalButton[]
  /** Runs when the dialog is shown: fills lists, preselects. */
  callback?: () => void
}

type Load = () => Promise<{ dialogs: { readonly [id in ModalID]?: Dialog } }>

const registered = new Map<ModalID, Load>()

export function registerDialogs<ID extends ModalID>(
  ids: readonly ID[],
  load: () => Promise<{ dialogs: Readonly<Record<NoInfer<ID>, Dialog>> }>,
): void {
  for (const id of ids) registered.set(id, load as Load)
}

export const registeredDialogs = (): readonly ModalID[] => [...registered.keys()]

const loaded = new Map<Load, Awaited<ReturnType<Load>>>()

/** Even a module that is there takes its time to import: what is typed right after a click would find no dialog yet. */
async function dialogsOf(load: Load): Promise<Awaited<ReturnType<Load>>> {
  const room = loaded.get(load) ?? (await load())
  loaded.set(load, room)
  return room
}

/** Until the browser keeps the app's files, a dialog that was never loaded would need a signal. */
export const loadDialogs = (): Promise<unknown> => Promise.allSettled([...new Set(registered.values())].map(dialogsOf))

async function find(id: ModalID): Promise<Dialog> {
  const load = registered.get(id)
  const dialog = load && (await dialogsOf(load)).dialogs[id]
  if (!dialog) throw new Error(`There is no dialog ${id}`)
  return dialog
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
    callback: request.callback,
  }
}

/** Settles when the dialog is shown. */
export async function openDialog(modalID: ModalID, request: Omit<DialogRequest, 'modalID'> = {}): Promise<void> {
  displayEmptyModal(await generateModalHTML2({ modalID, ...request }))
}
