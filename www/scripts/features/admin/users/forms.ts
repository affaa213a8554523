/** The forms for user accounts that a company's managers and support staff have in common. */
import { type Content, html, type Markup } from '#base'
import { fields, textField } from '#shell'
import { words } from '#texts'
import { action, buttons, listBox, note, part, transfer } from '../markup.ts'

export const newUserFields = (): Markup =>
  fields(
    textField('firstName', words.FirstName, { width: 6, limit: 50 }),
    textField('lastName', words.LastName, { width: 6, limit: 50 }),
    textField('email', words.Email, { width: 6, limit: 100, type: 'email' }),
    textField('phoneNo', words.PhoneNumber, { width: 6, limit: 25, type: 'tel' }),
    textField('password', words.Password, { width: 6, type: 'password' }),
    textField('confirmPassword', words.ConfirmPassword, { width: 6, type: 'password' }),
  )

export const userAllocation = (restoreButton: string): Markup =>
  part(
    words.UserAllocation,
    note(words.YouCanDeleteAndRest),
    transfer(
      { list: listBox('currentActiveUser', words.ActiveUsers), move: [words.DeleteUser, 'deleteUserCompAdmin'] },
      { list: listBox('currentDeletedUser', words.DeletedUsers), move: [words.RestoreUser, restoreButton] },
    ),
  )

export const userDetails = (): Markup =>
  part(
    words.EditUserDetails,
    fields(
      textField('currentUsernameSelectedUserFName', words.FirstName, { width: 6, limit: 150 }),
      textField('currentUsernameSelectedUserLName', words.LastName, { width: 6, limit: 150 }),
    ),
    buttons(action(words.UpdateName, 'updateUserDetails', 'UpdateUser')),
    fields(textField('currentUsernameSelectedUserLogin', words.LoginEmail, { limit: 100, type: 'email' })),
    buttons(action(words.UpdateEmail, 'updateUserEmail', 'UpdateUserEmail')),
  )

export const userPassword = (): Markup =>
  html`<section class="password-group">${part(
    words.ChangeUsersPassword,
    fields(
      textField('newPassword', words.NewPassword, { width: 6, type: 'password' }),
      textField('confirmNewPassword', words.ConfirmNewPassword, { width: 6, type: 'password' }),
    ),
    buttons(action(words.ChangePassword, 'changePassword')),
  )}</section>`

export const userAccess = (...more: Content[]): Markup =>
  part(words.UserAccount, buttons(action(words.UnlockUser, 'unlockUser', 'UnlockUser'), more))
