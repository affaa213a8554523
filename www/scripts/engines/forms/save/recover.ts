import { isIntegral, partOf } from '#base'
import { trace } from '#store'
import { storedText } from '../entry-types.ts'
import { allTyped, forgetStored, type TypedText } from '../typed.ts'
import { changeField } from './write.ts'

async function put({ id, target, text, isPlain }: TypedText): Promise<void> {
  if (!isPlain) return
  const isNumber = partOf(id, 'entry') === '1' && text !== ''
  if (isNumber && !isIntegral(text)) return
  try {
    const isKept = await changeField(target, isNumber ? Number(text) : storedText(text))
    // Another job may have taken the place of the record's.
    trace('recoverTyped', `${id} | ${isKept ? 'stored' : 'There is no such record any more'}`)
    forgetStored({ id, target, text })
  } catch (error) {
    trace('recoverTyped', `${id} | Error: ${error}`)
  }
}

let recovered: Promise<unknown> | undefined

/** The last letters that the page before this one could not put into their records. Done once, before records are read. */
export function recoverTyped(): Promise<unknown> {
  recovered ??= Promise.all(allTyped().map(put))
  return recovered
}
