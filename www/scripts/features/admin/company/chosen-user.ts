/** The user who is chosen in the company's list: his names, his signature, and whether he inspects. */
import { byId } from '#base'
import { userContact } from '#contacts'
import { perform } from '#forms'
import { editMasterPersonLocal } from '#records'
import { getLocalStore, setStore } from '#store'
import { empty, setValues } from '../controls.ts'
import { chosenIn } from '../lists.ts'
import { runAjaxCall } from '../service.ts'
import { aboutUser, fillSelectedUserSignature } from '../users/signature.ts'

export const chosenUser = (): string | undefined => chosenIn('currentUser')

/** The fields are emptied first: what stood there would be saved as the next user's. */
async function fillNames(list: string, fields: readonly string[]): Promise<void> {
  empty(...fields)
  const userID = chosenIn(list)
  const names = userID && (await runAjaxCall<Record<string, string | null>>('GetGroupUsernames', aboutUser(userID)))
  if (!names || chosenIn(list) !== userID) return
  const values = [names.keyName, names.keyName2, names.keyName3]
  setValues(Object.fromEntries(fields.map((id, at) => [id, values[at]])))
}

/** The login of the user whose roles are shown tells two users of one name apart. */
export const fillUsernameSection = (): Promise<void> => fillNames('userListBoxRole', ['currentUsernameSelected'])

/** The tick can be set only for a user whose own contact is on this device. */
async function userTypeCheckBoxDataBind(): Promise<void> {
  const [box, userID] = [byId('personInspector'), chosenUser()]
  if (!box) return
  setStore('privateUserID', undefined)
  Object.assign(box, { checked: false, disabled: true })
  const contact = userID && (await userContact(userID).catch(() => undefined))
  if (!contact || chosenUser() !== userID) return
  setStore('privateUserID', contact.personID)
  Object.assign(box, { checked: contact.personInspector === true, disabled: false })
}

export async function setUserType(box: HTMLInputElement): Promise<void> {
  const { id, checked } = box
  const change = () => editMasterPersonLocal(getLocalStore('privateUserID'), { [id]: checked })
  if (!(await perform('setUserType', change))) box.checked = !checked
}

export function showChosenUser(): Promise<unknown> {
  empty('newPassword', 'confirmNewPassword')
  const fields = ['Login', 'FName', 'LName'].map((part) => `currentUsernameSelectedUser${part}`)
  return Promise.all([
    fillNames('currentUser', fields),
    fillSelectedUserSignature(chosenUser),
    userTypeCheckBoxDataBind(),
  ])
}
