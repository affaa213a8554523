import { stored } from '../../base/index.ts'
import { ask } from '../../shell/index.ts'
import { csConfirmDuplicate, csDuplicateConfirmTitle, errAlert, fill } from '../../texts/index.ts'
import { checkDupNameLocal, type NameRequest } from './duplicates.ts'

/**
 * Asks before a second record gets a name that is taken. `called` introduces the name: "a board called", English in
 * every language. Inside an open dialog a No leads back to it, and the promise stays open.
 */
export async function mayUseName(request: NameRequest, called: string): Promise<boolean> {
  const { keyName, keyOther } = await checkDupNameLocal(request)
  if (!keyOther.startsWith('Dup')) return true
  const name = typeof keyName === 'string' ? stored(keyName) : keyName
  return ask(csDuplicateConfirmTitle, fill(csConfirmDuplicate, called, name, errAlert.csAlertWithTheSameName))
}
