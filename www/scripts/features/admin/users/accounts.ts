/** Changes to one user's account. Each answers whether the service made it; the user has been told either way. */
import { ask, keepNewCredentials } from '#shell'
import { getLocalStore, setStore } from '#store'
import * as texts from '#texts'
import { typed } from '../controls.ts'
import { fillItemListBox, filterOutUserStatus, type Item } from '../lists.ts'
import type { CompanyID } from '../membership/requests.ts'
import { isFormValid, isSaved, ownCompany, runAjaxCall, tellError, tellSuccess } from '../service.ts'

export const isConfirmed = (question: string): Promise<boolean> => ask(texts.csUpdateConfirmTitle, question)

function succeeded(message: string): true {
  tellSuccess(message)
  return true
}

export function refused(message: string): false {
  tellError(message)
  return false
}

/** Fills the lists of a company's active and deleted users, and answers all of them. */
export async function userListBoxDataBind(companyID: CompanyID): Promise<Item[] | undefined> {
  const users = await runAjaxCall<Item[]>('GetUserList', { companyID })
  fillItemListBox('currentActiveUser', filterOutUserStatus(users, 'D'))
  fillItemListBox('currentDeletedUser', filterOutUserStatus(users, 'O'))
  return users
}

export async function EditUserDetails(selectedUserID: string, queryCompanyID: CompanyID): Promise<boolean> {
  const [userFName, userLName] = [typed('currentUsernameSelectedUserFName'), typed('currentUsernameSelectedUserLName')]
  if (!userFName) return refused(texts.csfirstNameRequired)
  if (!userLName) return refused(texts.cslastNameRequired)
  const change = { companyID: ownCompany(), queryCompanyID, selectedUserID, userFName, userLName }
  return (
    (await isConfirmed(texts.csConfirmEditUsr)) &&
    (await isSaved('EditUsername', change, texts.csUserNotEdited)) &&
    succeeded(texts.csUserEdited)
  )
}

export async function EditUserEmail(selectedUserID: string): Promise<boolean> {
  const userEmail = typed('currentUsernameSelectedUserLogin')
  const checkRequired = [{ value: userEmail, message: texts.csemailRequired }]
  const isChanged =
    (await isFormValid({ checkRequired }, [['EmailValidate', { email: userEmail }, texts.csemailNotUpdateInUse]])) &&
    (await isConfirmed(texts.csConfirmEditUsrEmail)) &&
    (await isSaved('EditUserEmail', { companyID: ownCompany(), selectedUserID, userEmail }, texts.csUserNotEdited))
  if (!isChanged) return false
  // The address is the name with which he logs in.
  if (selectedUserID === getLocalStore('userID')) {
    setStore('userName', userEmail)
    await keepNewCredentials({ userName: userEmail })
  }
  return succeeded(texts.csUserEmailEdited)
}

interface Deletion {
  authorised: boolean
  userIsAccountManager: boolean
  deleted: boolean
}

export async function deleteUser(deleteUserID: string): Promise<boolean> {
  const answer = await runAjaxCall<Deletion>('DeleteUserSoft', { deleteUserID }, texts.csUserNotDeleted)
  if (!answer) return false
  if (answer.authorised && answer.userIsAccountManager) return refused(texts.csUserNotDeletedIfAccRole)
  return answer.authorised && answer.deleted ? succeeded(texts.csUserDeleted) : refused(texts.csUserNotDeleted)
}

/** A company's manager cannot take his own account away. */
export const deleteUserChk = async (userID: string): Promise<boolean> =>
  userID === getLocalStore('userID') ? refused(texts.csUserNotDeletedIfAccRole) : deleteUser(userID)

export const restoreUser = async (restoreUserID: string): Promise<boolean> =>
  Boolean(await runAjaxCall('RestoreUser', { restoreUserID }, texts.csUserNotRestored)) &&
  succeeded(texts.csUserRestored)

export async function userUnlock(unlockUserID: string): Promise<void> {
  if (await runAjaxCall('UnlockUser', { unlockUserID }, texts.csUserNotUnlocked)) tellSuccess(texts.csUserUnlocked)
}

/** A button's handler: acts on the chosen user, and shows him anew when the action says that he has changed. */
export const onUser =
  (chosen: () => string | undefined, act: (userID: string) => Promise<unknown>, refill?: () => unknown) =>
  async (): Promise<void> => {
    const userID = chosen()
    if (!userID) return tellError(texts.csuserIDRequired)
    if (await act(userID)) await refill?.()
  }
