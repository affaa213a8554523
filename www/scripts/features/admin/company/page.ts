/*
 * Puts together the page on which a company's account managers work: the markup of its sections,
 * the table of its events, and a function that fills it. The fill finds its controls by id, so the
 * markup has to be in the document first. It shows what the local store holds, then asks the
 * service for the profile, users, owner and signing rule side by side. Handlers that change a user
 * lead back to fillUsers, so that lists and forms agree again; those for settings and short name
 * redraw from the store.
 */
import { html } from '#base'
import { blockID, csUserRoleAccountManager } from '#config'
import { setBlockHooks } from '#content'
import { fields, listField, textField, tick } from '#shell'
import { removeLocalStore } from '#store'
import { csConfirmDeleteUser, htmlWords } from '#texts'
import { chosenIn, fillItemDDL, filterOutUserStatus } from '../lists.ts'
import { action, buttons, mainAction, part } from '../markup.ts'
import { families } from '../membership/families.ts'
import { drawPanes, paneEvents } from '../membership/panes.ts'
import { roleListBoxDataBind } from '../membership/roles.ts'
import type { AdminPage, EventRow, Section } from '../page.ts'
import { changePassword } from '../password.ts'
import { ownCompany } from '../service.ts'
import {
  deleteUserChk,
  EditUserDetails,
  EditUserEmail,
  isConfirmed,
  onUser,
  restoreUser,
  userListBoxDataBind,
  userUnlock,
} from '../users/accounts.ts'
import { createUserInternal } from '../users/create.ts'
import { newUserFields, userAccess, userAllocation, userDetails, userPassword } from '../users/forms.ts'
import { userSignature } from '../users/signature.ts'
import { chosenUser, fillUsernameSection, setUserType, showChosenUser } from './chosen-user.ts'
import { drawImports, keepImportOptions } from './imports.ts'
import { drawOwner, EditAccountHolderDetails, fillCompanyAccountHolderDetails } from './owner.ts'
import { fillCompanyProfile } from './profile.ts'
import {
  chooseRegulation,
  drawSettings,
  GetStrictSignature,
  SetStrictSignature,
  showSettings,
  UpdateMaxZsScale,
} from './settings.ts'
import { drawShortName, shortNameEvents, showShortName } from './short-name.ts'

/**
 * A function and not a constant, because drawImports and drawSettings read the local store while
 * they draw. The id JsPlaceHolder143 has to equal the one that fillCompanyProfile builds from
 * blockID.iCompanyProfileDetails; until that replaces the content, the place says that the details
 * are not available.
 */
const sections = (): Section[] => [
  [blockID.iCompanyAccountHolderDetails, htmlWords.AccountOwner, drawOwner()],
  [
    blockID.iCreateUser,
    htmlWords.AddRemoveUsers,
    [
      part(htmlWords.CreateANewUserForY, newUserFields(), buttons(mainAction(htmlWords.CreateUser, 'createUser'))),
      userAllocation('restoreUser'),
    ],
  ],
  [
    blockID.iUserLogin,
    htmlWords.UserManagement,
    [
      fields(listField('currentUser', htmlWords.SelectUser)),
      userDetails(),
      userPassword(),
      userSignature(),
      part(
        htmlWords.SelectInspectorsFor,
        fields(
          html`<div class="control-group w12">${tick('personInspector', htmlWords.Inspector, { class: 'setUserType' })}</div>`,
        ),
      ),
      userAccess(action(htmlWords.DeleteUser, 'deleteUserUserMan')),
    ],
  ],
  [
    blockID.iRoleManager,
    htmlWords.RoleManager,
    drawPanes(
      families.userRole,
      html`<p id="roleDescription" class="well" aria-live="polite"></p>`,
      fields(textField('currentUsernameSelected', htmlWords.LoginEmail, { readonly: true })),
    ),
  ],
  [
    blockID.iCompanyProfileDetails,
    htmlWords.CompanyProfile,
    [
      html`<div id="JsPlaceHolder143"><p class="well">${htmlWords.CompDetailsNotAvailable}</p></div>`,
      drawShortName(),
      part(
        htmlWords.ChooseYourCompanyCo,
        html`<p class="setting">${htmlWords.CurrentCompanyColour} <span id="txtSelectedColor"></span></p><div id="mycp"></div>`,
      ),
      drawSettings(),
    ],
  ],
  [blockID.iCompanyCustomisation, htmlWords.ImportData, drawImports()],
]

/** Every list of users, after one of them has changed. Who was chosen stays so. */
async function fillUsers(): Promise<boolean> {
  // Neither list depends on the other, so both are asked for at once.
  const [users, roles] = await Promise.all([
    userListBoxDataBind(ownCompany()),
    roleListBoxDataBind(csUserRoleAccountManager),
  ])
  // chosenUser() is evaluated as an argument, before fillItemDDL replaces the entries, and so
  // still tells the earlier choice. If that user is now deleted, status D keeps him out of the
  // list and the first entry, which stands for nobody, is selected.
  fillItemDDL('currentUser', filterOutUserStatus(users, 'D'), chosenUser())
  // Selecting an entry from code fires no change event, so the forms that belong to the chosen
  // user have to be brought up to date by this call.
  await showChosenUser()
  return Boolean(users) && roles
}

/**
 * Reads what is on the device and sends no request, so it can run at load and again whenever the
 * block's hook calls it.
 */
function showProfile(): void {
  showShortName()
  showSettings()
}

async function pageLoadCompanyAdmin(): Promise<boolean> {
  removeLocalStore('heapLastRefreshed')
  // Stores the options as they are first drawn. The change event alone would not do: an upload
  // with untouched options would find old values or none.
  keepImportOptions()
  showProfile()
  // The service may tell of other settings while the page is open.
  setBlockHooks({ [blockID.iCompanyProfileDetails]: { fPageFillFunction: showProfile } })
  // All four calls start as the array is built, and none waits for another. One that resolves to
  // false does not stop the rest, but makes the whole fill report false.
  const parts = [fillCompanyProfile(), fillUsers(), fillCompanyAccountHolderDetails(), GetStrictSignature()]
  return (await Promise.all(parts)).every(Boolean)
}

const input = (element: HTMLElement) => element as HTMLInputElement
const editName = (userID: string) => EditUserDetails(userID, ownCompany())
/**
 * A refused question gives false and deleteUserChk is not called.
 */
const askAndDelete = async (userID: string) => (await isConfirmed(csConfirmDeleteUser)) && deleteUserChk(userID)

/**
 * Each row holds event, selector and handler. Buttons made by action and mainAction carry their
 * name as class, which is why most selectors start with a dot. fillUsers stands third in the
 * onUser rows whose action can change what the lists show; password and unlocking leave the lists
 * as they are. For a new user it runs only if createUserInternal gives a truthy result.
 */
const events = (): EventRow[] => [
  ['click', '#updateAccHolderDetails', EditAccountHolderDetails],

  ['click', '.createUser', async () => (await createUserInternal()) && fillUsers()],
  ['click', '.deleteUserCompAdmin', onUser(() => chosenIn('currentActiveUser'), deleteUserChk, fillUsers)],
  ['click', '.restoreUser', onUser(() => chosenIn('currentDeletedUser'), restoreUser, fillUsers)],

  ['change', '#currentUser', showChosenUser],
  ['click', '.updateUserDetails', onUser(chosenUser, editName, fillUsers)],
  ['click', '.updateUserEmail', onUser(chosenUser, EditUserEmail, fillUsers)],
  ['click', '.deleteUserUserMan', onUser(chosenUser, askAndDelete, fillUsers)],
  ['click', '.changePassword', onUser(chosenUser, changePassword)],
  ['click', '.unlockUser', onUser(chosenUser, userUnlock)],
  ['change', '.setUserType', (box) => setUserType(input(box))],

  ...paneEvents(families.userRole),
  ['change', '#userListBoxRole, #roleListBoxUser', fillUsernameSection],

  ...shortNameEvents,
  ['change', '#togBtnMaxZs', (box) => UpdateMaxZsScale(input(box).checked)],
  ['change', '#togBtnStrictSig', (box) => SetStrictSignature(input(box).checked)],
  ['change', '[name="Default_PAT"]', (radio) => chooseRegulation(input(radio).value)],
  ['change', '.xml-option', keepImportOptions],
]

/** Where a company's account managers look after its users, its profile and its settings. */
export const companyPage = (): AdminPage => ({
  code: 'CA',
  sections: sections(),
  events: events(),
  fill: pageLoadCompanyAdmin,
})
