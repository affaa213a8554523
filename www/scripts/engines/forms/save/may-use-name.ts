import { stored } from '#base'
import { ask } from '#shell'
import { csConfirmDuplicate, csDuplicateConfirmTitle, errAlert, fill } from '#texts'
import { checkDupNameLocal, type NameAnswer, type NameRequest } from './duplicates.ts'

/** How the question ends, and its title. */
interface Words {
  same: string
  title: string
}

/** Whether the name is free, or the user wants it all the same. */
function onCheckDup(
  { keyName, keyOther }: NameAnswer,
  called: string,
  { same, title }: Words,
): boolean | Promise<boolean> {
  if (!keyOther.startsWith('Dup')) return true
  const name = typeof keyName === 'string' ? stored(keyName) : keyName
  return ask(title, fill(csConfirmDuplicate, called, name, same))
}

/** Asks before a second record gets a name that is taken. `called` introduces the name: "a board called". */
export const mayUseName = async (
  request: NameRequest,
  called: string,
  words: Words = { same: errAlert.csAlertWithTheSameName, title: csDuplicateConfirmTitle },
): Promise<boolean> => onCheckDup(await checkDupNameLocal(request), called, words)
