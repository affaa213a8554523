import { keyValue } from '../platform/index.ts'
import { targetOf } from './control-id.ts'

/**
 * Texts that were typed and are in no record yet: a name that may need a question first, the editor of a table cell,
 * a value that the device refused. They outlive the page, should the app or the device go off.
 */
interface TypedText {
  id: string
  recordID: string | number | null
  text: string
}

const key = 'typedNotSaved'
let texts: TypedText[] | undefined

function all(): TypedText[] {
  if (texts) return texts
  try {
    texts = JSON.parse(keyValue.get(key) ?? '[]') as TypedText[]
  } catch {
    texts = []
  }
  return texts
}

function write(changed: TypedText[]): void {
  texts = changed
  try {
    if (changed.length === 0) keyValue.remove(key)
    else keyValue.set(key, JSON.stringify(changed))
  } catch {
    // A full device still has them until the page goes.
  }
}

const without = (id: string): TypedText[] => all().filter((typed) => typed.id !== id)

export const keepTyped = (id: string, text: string): void =>
  write([...without(id), { id, recordID: targetOf(id).recordID, text }])

export function forgetTyped(id: string): void {
  if (all().some((typed) => typed.id === id)) write(without(id))
}

/** The text that was typed into the control for the record that it shows now. */
export const typedText = (id: string): string | undefined =>
  all().find((typed) => typed.id === id && typed.recordID === targetOf(id).recordID)?.text

/** A dialog that closes without saving drops what was typed in it. */
export function forgetTypedInDialogs(): void {
  const others = all().filter(({ id }) => !/\*(mod|other)$/.test(id))
  if (others.length !== all().length) write(others)
}
