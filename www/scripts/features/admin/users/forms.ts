/** The forms for user accounts that a company's managers and support staff have in common. */
import { type Content, html, type Markup } from '#base'
import { fields, textField } from '#shell'
import { htmlWords } from '#texts'
import { action, buttons, listBox, note, part, transfer } from '../markup.ts'

export const newUserFields = (): Markup =>
  fields(
    textField('firstName', htmlWords.FirstName, { width: 6, limit: 50 }),
    textField('lastName', htmlWords.LastName, { width: 6, limit: 50 }),
    textField('email', htmlWords.Email, { width: 6, limit: 100, type: 'email' }),
    textField('phoneNo', htmlWords.PhoneNumber, { width: 6, limit: 25, type: 'tel' }),
    textField('password', htmlWords.Password, { width: 6, type: 'password' }),
    textField('confirmPassword', htmlWords.ConfirmPassword, { width: 6, type: 'password' }),
  )

export const userAllocation = (restoreButton: string): Markup =>
  part(
    htmlWords.UserAllocation,
    note(htmlWords.YouCanDeleteAndRest),
    transfer(
      {
        list: listBox('currentActiveUser', htmlWords.ActiveUsers),
        move: [htmlWords.DeleteUser, 'deleteUserCompAdmin'],
      },
      { list: listBox('currentDeletedUser', htmlWords.DeletedUsers), move: [htmlWords.RestoreUser, restoreButton] },
    ),
  )

export const userDetails = (): Markup =>
  part(
    htmlWords.EditUserDetails,
    fields(
      textField('currentUsernameSelectedUserFName', htmlWords.FirstName, { width: 6, limit: 150 }),
      textField('currentUsernameSelectedUserLName', htmlWords.LastName, { width: 6, limit: 150 }),
    ),
    buttons(action(htmlWords.UpdateName, 'updateUserDetails', 'UpdateUser')),
    fields(textField('currentUsernameSelectedUserLogin', htmlWords.LoginEmail, { limit: 100, type: 'email' })),
    buttons(action(htmlWords.UpdateEmail, 'updateUserEmail', 'UpdateUserEmail')),
  )

export const userPassword = (): Markup =>
  html`<section class="password-group">${part(
    htmlWords.ChangeUsersPassword,
    fields(
      textField('newPassword', htmlWords.NewPassword, { width: 6, type: 'password' }),
      textField('confirmNewPassword', htmlWords.ConfirmNewPassword, { width: 6, type: 'password' }),
    ),
    buttons(action(htmlWords.ChangePassword, 'changePassword')),
  )}</section>`

export const userAccess = (...more: Content[]): Markup =>
  part(htmlWords.UserAccount, buttons(action(htmlWords.UnlockUser, 'unlockUser', 'UnlockUser'), more))
