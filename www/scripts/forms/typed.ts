import { keyValue } from '../platform/index.ts'
import { type Target, targetOf } from './control-id.ts'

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
}

const key = 'typedNotSaved'
let texts: readonly TypedText[] | undefined

export function allTyped(): readonly TypedText[] {
  if (texts) return texts
  try {
    texts = JSON.parse(keyValue.get(key) ?? '[]') as TypedText[]
  } catch {
    texts = []
  }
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
}

const without = (id: string): TypedText[] => allTyped().filter((typed) => typed.id !== id)

export const keepTyped = (id: string, text: string, isPlain = false): void =>
  write([...without(id), { id, target: targetOf(id), text, isPlain }])

/** With a text only when nothing was typed after it. */
export function forgetTyped(id: string, text?: string): void {
  if (allTyped().some((typed) => typed.id === id && (text === undefined || typed.text === text))) write(without(id))
}

/** The text that was typed into the control for the record that it shows now. */
export const typedText = (id: string): string | undefined =>
  allTyped().find((typed) => typed.id === id && typed.target.recordID === targetOf(id).recordID)?.text

/** A dialog that closes without saving drops what was typed in it. */
export function forgetTypedInDialogs(): void {
  const others = allTyped().filter(({ id }) => !/\*(mod|other)$/.test(id))
  if (others.length !== allTyped().length) write(others)
}
