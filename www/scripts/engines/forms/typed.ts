import { withoutEnd } from '#base'
import { keyValue } from '#platform'
import { hasLostJob } from '#store'
import { valueOfCell } from './cells/value.ts'
import { isSameRecord, type Target, targetOf } from './target.ts'

/**
 * Texts that were typed and are not yet known to be in their records. The record database answers a moment later than
 * a page can go, so every letter stands here first; a name that needs a question, the editor of a table cell and a
 * value that the device refused stay longer.
 */
export interface TypedText {
  id: string
  target: Target
  text: string
  /** Belongs into its record as it is; anything else is for its control, which has rules. */
  isPlain: boolean
  /** What the cell or the record held whose dialog it was typed in. */
  over?: string | undefined
}

const key = 'typedNotSaved'
let texts: readonly TypedText[] = []
/** Of these, what stood in a dialog when the app went and has not been shown since. */
let left: readonly TypedText[] = []
/** What was stored when this page looked last. Another one may have saved some of them since. */
let known: string | null = null

/** A form has the same controls for every record. */
const isFor =
  (id: string, target: Target) =>
  (typed: Pick<TypedText, 'id' | 'target'>): boolean =>
    typed.id === id && isSameRecord(typed.target, target)

export function allTyped(): readonly TypedText[] {
  const stored = keyValue.get(key)
  if (stored === known) return texts
  known = stored
  const own = texts.filter((typed) => !left.includes(typed))
  try {
    texts = JSON.parse(stored ?? '[]') as TypedText[]
  } catch {
    texts = []
  }
  left = texts.filter((typed) => isOfDialog(typed) && !own.some(isFor(typed.id, typed.target)))
  return texts
}

function write(changed: readonly TypedText[]): void {
  texts = changed
  try {
    if (changed.length === 0) keyValue.remove(key)
    else keyValue.set(key, JSON.stringify(changed))
  } catch {
    // On a full device they last as long as the page.
  }
  known = keyValue.get(key)
}

function replace(id: string, target: Target, ...by: TypedText[]): void {
  const isSame = isFor(id, target)
  write([...allTyped().filter((typed) => !isSame(typed)), ...by])
}

/** The value of the cell that an editor belongs to. */
const shownBehind = (id: string): string | undefined => {
  const cell = id.endsWith('*mod') && document.getElementById(withoutEnd(id))
  return cell ? valueOfCell(cell) : undefined
}

export function keepTyped(typed: TypedText): void {
  // The next page would put it into the job that has taken the place of this one.
  if (!hasLostJob()) replace(typed.id, typed.target, { over: shownBehind(typed.id), ...typed })
}

/** What the record has of the plain text that was typed last: its field may still have the cursor. */
let written: Pick<TypedText, 'id' | 'target' | 'text'> | undefined

/** Whether the text in the field came from the record or is there by now: another device may have changed it since. */
export const isWritten = (id: string, target: Target, text: string): boolean =>
  written?.text === text && isFor(id, target)(written) && typedText(id) === undefined

/** The field shows what has come for its record. */
export function noteShown(id: string, text: string): void {
  if (written?.id === id) written = { id, target: targetOf(id), text }
}

/** With the text that the record has now. */
export function forgetTyped(id: string, target = targetOf(id), text?: string): void {
  const kept = allTyped().find(isFor(id, target))
  written = kept?.isPlain && text !== undefined ? { id, target, text } : undefined
  if (kept) replace(id, target)
}

/** The record has the text now. What was typed after it stays. */
export function forgetStored({ id, target, text }: Pick<TypedText, 'id' | 'target' | 'text'>): void {
  if (allTyped().find(isFor(id, target))?.text === text) forgetTyped(id, target, text)
  else if (written?.text !== text) written = undefined
}

/** The text that was typed into the control for the record that it shows now, unless another value has come since. */
export function typedText(id: string, shown = shownBehind(id)): string | undefined {
  const typed = allTyped().find(isFor(id, targetOf(id)))
  left = left.filter((other) => other !== typed)
  return typed?.over === undefined || shown === undefined || typed.over === shown ? typed?.text : undefined
}

/** Whether the user is typing a value for this field, in a form or in the editor of a table cell. */
export const isBeingTyped = (target: Target): boolean =>
  allTyped().some(
    (typed) =>
      typed.text !== '' &&
      !left.includes(typed) &&
      typed.target.table === target.table &&
      typed.target.field === target.field &&
      isSameRecord(typed.target, target),
  )

/** The page's own controls have no such end. */
export const isOfDialog = ({ id }: { id: string }): boolean => /\*(mod|other)$/.test(id)

/** Dialogs that their user has not closed go with the page: what stands in them waits for them, as after a reload. */
export function leaveTypedInDialogs(): void {
  left = allTyped().filter(isOfDialog)
}

/** A dialog that closes without saving drops what was typed in it, but not what waits for another one. */
export function forgetTypedInDialogs(): void {
  const others = allTyped().filter((typed) => !isOfDialog(typed) || left.includes(typed))
  if (others.length !== allTyped().length) write(others)
}
