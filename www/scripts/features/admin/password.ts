/*
 * Checks a new password in the browser, sends it to the service and keeps the stored sign-in in
 * step. `changePassword` reads the fields, stops at the first fault that `passwordFault` finds,
 * and empties the fields only once the service has accepted the change.
 */
import { byId } from '#base'
import { keepNewCredentials } from '#shell'
import { getLocalStore } from '#store'
import { csPasswordChanged, csPasswordNotChanged, fill, validate } from '#texts'
import { empty, typed } from './controls.ts'
import { runAjaxCall, tellError, tellSuccess } from './service.ts'

const shortest = 5

/** `current` is null where a manager sets another user's password. Blanks count as characters. */
export function passwordFault(current: string | null, wanted: string, repeated: string): string | undefined {
  // Only an empty string is a fault here; null passes, as there is no current password to ask for.
  if (current === '') return validate.cscurrentPasswordRequired
  if (!wanted) return validate.csnewPasswordRequired
  if (!repeated) return validate.csconfirmNewPasswordRequired
  if (wanted !== repeated) return validate.csnewPasswordMatchRequired
  // Five characters pass: 'abcd' is refused and 'abcde' accepted.
  return wanted.length < shortest ? fill(validate.cspasswordLengthRequired, shortest) : undefined
}

export async function changePassword(passwordUserID: string | null): Promise<void> {
  // A form without this field yields null, which `passwordFault` tells apart from a field left
  // empty.
  const [currentPassword, newPassword] = [
    byId<HTMLInputElement>('currentPassword')?.value ?? null,
    typed('newPassword'),
  ]
  const fault = passwordFault(currentPassword, newPassword, typed('confirmNewPassword'))
  if (fault) return tellError(fault)
  const change = { currentPassword, newPassword, passwordUserID }
  if (!(await runAjaxCall('ChangePassword', change, csPasswordNotChanged))) return
  empty('currentPassword', 'newPassword', 'confirmNewPassword')
  // Changing somebody else's password must leave the credentials of the signed-in user alone.
  if (passwordUserID === getLocalStore('userID')) await keepNewCredentials({ password: newPassword })
  tellSuccess(csPasswordChanged)
}
