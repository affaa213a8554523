/*
 * Builds the support page: its sections, and the event rows that connect them to the service. The
 * sections work through search tables. The id given to `drawSearch` is the one used by
 * `searchEvents`, and often by `activeRow` to learn which user or company is meant, so these ids
 * must stay the same throughout. Marking a company fills the role or group panes, and a new search
 * empties them again. Moving jobs and creating users read the marked rows only at the moment the
 * button is pressed.
 */
import { html } from '#base'
import { blockID, csUserRoleWebmaster } from '#config'
import { hasRole } from '#screens'
import { ask, fields, textField } from '#shell'
import * as texts from '#texts'
import { typed } from '../controls.ts'
import { chosenIn, fillItemDDL } from '../lists.ts'
import { action, buttons, mainAction, part } from '../markup.ts'
import { type Family, families, panesOf } from '../membership/families.ts'
import { drawGroupManager, groupEvents, groupListBoxDataBind } from '../membership/groups.ts'
import { clearBoxes } from '../membership/pairs.ts'
import { drawPanes, paneEvents } from '../membership/panes.ts'
import { addRole, deleteRole, roleListBoxDataBind } from '../membership/roles.ts'
import type { AdminPage, EventRow, Section } from '../page.ts'
import { changePassword } from '../password.ts'
import { answerTo, tellError, tellSuccess } from '../service.ts'
import {
  deleteUser,
  EditUserDetails,
  EditUserEmail,
  isConfirmed,
  onUser,
  restoreUser,
  userUnlock,
} from '../users/accounts.ts'
import { createCompanyKorrant, createUserKorrant } from '../users/create.ts'
import { newUserFields, userAccess, userAllocation, userDetails, userPassword } from '../users/forms.ts'
import { userSignature } from '../users/signature.ts'
import { drawSearch, processSearchForOVGadminTable, searchEvents } from './search.ts'
import { activeRow, activeText, chooseRow, markRow } from './tables.ts'
import {
  buildOVGCompanyDetailsPageFromSearch,
  chosenUser,
  clickUserFromCompanyDetailsPage,
  clickUserSearchTableLink,
  companyOfChosenUser,
  listUsersAnew,
  showCompanyView,
  showUsersAnew,
} from './views.ts'

/**
 * The order here is the order of the side menu. `hasRole` is asked while the sections are built,
 * so the password form is drawn for a webmaster only.
 */
function sections(): Section[] {
  const words = texts.htmlWords
  const byName = words.EnterCompanyNameorEmail
  return [
    [
      blockID.iUserLogin,
      words.UserManagement,
      [
        drawSearch('OVGuserListTableForUserManagement', words.SearchUser),
        userDetails(),
        hasRole(csUserRoleWebmaster) && userPassword(),
        userSignature(),
        userAccess(action(words.RestoreUser, 'restoreUser'), action(words.DeleteUser, 'deleteUser')),
      ],
    ],
    [
      blockID.iCreateUser,
      words.CreateUser,
      [
        part(words.CreateANewAccount, newUserFields()),
        part(
          words.EitherCreateANewCompany,
          fields(
            textField('companyName', words.CompanyName, { width: 8, limit: 50 }),
            textField('companyNameAbbr', words.CompanyNameAbbreviation, { width: 4, limit: 10 }),
          ),
        ),
        part(words.OrAddTheUserToAnExistingCompan, drawSearch('OVGcompanyListTableForCreateComp', byName)),
        buttons(mainAction(words.CreateUser, 'createUser')),
      ],
    ],
    [
      blockID.iUserJobManage,
      words.UserJobManage,
      [
        part(words.UserToMoveJobsF, drawSearch('OVGuserListTableForUserMoveFrom', words.SearchUser)),
        part(words.UserToMoveJobsTo, drawSearch('OVGuserListTableForUserMoveTo', words.SearchUser)),
        buttons(mainAction(words.MoveJobs, 'moveJobs')),
      ],
    ],
    [
      blockID.iRoleManager,
      words.RoleManager,
      [
        part(words.SelectCompany, drawSearch('OVGcompanyListTableForRoleMan', byName)),
        part(
          words.AddRole,
          fields(textField('addRoleText', words.NewRoleName)),
          buttons(action(words.AddRole, 'addRole', 'addRoleButton')),
        ),
        drawPanes(families.userRole, buttons(action(words.DeleteRole, 'deleteRole'))),
      ],
    ],
    [
      blockID.iGroupManager,
      words.GroupManager,
      [part(words.SelectCompany, drawSearch('OVGcompanyListTableForGroups', byName)), drawGroupManager()],
    ],
    [
      blockID.iViewCompanyDetails,
      texts.phrases.ViewCompanyDetails,
      html`<div id="OVGcompanySearchSection">${drawSearch('OVGcompanyListTable', byName, action(words.ReturnAllCompanies, 'OVGsearchCompanyBtnSearchAll'))}</div>
        <div id="OVGcompanySearchResultsSection" class="hide">
          <div class="pane-head"><h3 id="OVGcompanyDetailsHeader"></h3>${action(html`<i class="icon-back"></i>${words.GoBack}`, 'OVGcompanySearchResultsSectionBtn')}</div>
          <div id="OVGcompanyDetailsTable" class="found"></div>
          ${part(words.UserDetails, html`<div id="OVGuserDetailsTable" class="found"></div>`)}${userAllocation('restoreUserCompAdmin')}
        </div>`,
    ],
  ]
}

/** The service answers nothing when the jobs have moved, and otherwise why they have not. */
async function moveJobs(): Promise<void> {
  // Each of the two tables keeps an active row of its own, so both users can be marked at the same
  // time.
  const userFromID = activeRow('OVGuserListTableForUserMoveFrom')?.id
  const userToID = activeRow('OVGuserListTableForUserMoveTo')?.id
  if (!userFromID) return tellError(texts.csuserIDFromRequired)
  if (!userToID) return tellError(texts.csuserIDToRequired)
  // `runAjaxCall` would not do here, as it reports an empty result as a refusal, and for this
  // method an empty result is success.
  const answer = await answerTo<string | false | null>('MoveJobs', { userFromID, userToID }, texts.csJobsNotMoved)
  // Three outcomes are told apart: a text is shown as the reason, false gives the general message,
  // and any other result, such as null, means the jobs have moved. Without an answer nothing
  // happens here, because `answerTo` has already told the user.
  if (answer?.result) tellError(html`${answer.result}`)
  else if (answer?.result === false) tellError(texts.csJobsNotMoved)
  else if (answer) {
    await listUsersAnew()
    tellSuccess(texts.csJobsMoved)
  }
}

/** The row of the last user's company is still marked: whoever names another one may not want the next user there. */
async function isCompanyMeant(): Promise<boolean> {
  const marked = activeText('OVGcompanyListTableForCreateComp', 'company-name-rolestable')
  // With 'Alfa' marked, an empty field or 'Alfa ' passes at once, while 'Beta' leads to the
  // question. The comparison is exact, so 'alfa' is asked about too.
  if (['', marked].includes(typed('companyName').trim())) return true
  const question = texts.fill(texts.phrases.AddUserToSelectedCompany, marked)
  return ask(texts.csUpdateConfirmTitle, question, { bNoAsDefault: true })
}

async function createUser(): Promise<void> {
  // A marked row decides the path: without one a new company is created along with the user, with
  // one the user joins that company once `isCompanyMeant` agrees.
  const company = activeRow('OVGcompanyListTableForCreateComp')
  if (!company) return createCompanyKorrant()
  if (await isCompanyMeant()) await createUserKorrant(company.id)
}

/** No company is chosen, so there are no roles, groups or users to choose from. */
function forget(family: Family): void {
  // The drop-downs lose their entries first; `clearBoxes` then resets the choice in both panes and
  // empties the four lists.
  for (const { choice } of panesOf(family)) fillItemDDL(choice)
  clearBoxes(family)
}

/**
 * The company is looked up when the edit is made, not when the event rows are built.
 */
const editName = (userID: string) => EditUserDetails(userID, companyOfChosenUser())
/**
 * Gives false when the user says no, and nothing is sent to the service then.
 */
const askAndDelete = async (userID: string) => (await isConfirmed(texts.csConfirmDeleteUser)) && deleteUser(userID)
/**
 * Clicks on a link or label, or on something inside one such as an icon, are left to that element.
 * Clicks elsewhere in the row choose the row.
 */
const beside = (event: Event): boolean => !(event.target as Element).closest('a, label')

/**
 * The two `DataBind` calls are wrapped so that the clicked element is not taken for their first
 * argument. `groupEvents` already brings the pane events of its families, whereas those of the
 * roles are added here; listing a family's pane events twice would run each move twice. The
 * `chosenIn` calls are wrapped as well, so that the drop-down is read at the click.
 */
const events = (): EventRow[] => [
  ['click', '.found tr', (row, event) => beside(event) && chooseRow(row)],
  ['change', '.found tr', markRow],

  ...searchEvents('OVGuserListTableForUserManagement', clickUserSearchTableLink),
  ['change', '.user-search-link-usrman', clickUserSearchTableLink],
  ['click', '.updateUserDetails', onUser(chosenUser, editName, showUsersAnew)],
  ['click', '.updateUserEmail', onUser(chosenUser, EditUserEmail, showUsersAnew)],
  ['click', '.deleteUser', onUser(chosenUser, askAndDelete, showUsersAnew)],
  ['click', '.restoreUser', onUser(chosenUser, restoreUser, showUsersAnew)],
  ['click', '.changePassword', onUser(chosenUser, changePassword)],
  ['click', '.unlockUser', onUser(chosenUser, userUnlock)],

  ...searchEvents('OVGcompanyListTableForCreateComp'),
  ['click', '.createUser', createUser],

  ...searchEvents('OVGuserListTableForUserMoveFrom'),
  ...searchEvents('OVGuserListTableForUserMoveTo'),
  ['click', '.moveJobs', moveJobs],

  ...searchEvents('OVGcompanyListTableForRoleMan', () => forget(families.userRole)),
  ['change', '.company-list-role-row', () => roleListBoxDataBind()],
  ['click', '.addRole', addRole],
  ['click', '.deleteRole', deleteRole],
  ...paneEvents(families.userRole),

  ...searchEvents('OVGcompanyListTableForGroups', () => forget(families.userGroup)),
  ['change', '.company-list-group-row', () => groupListBoxDataBind([families.userGroup])],
  ...groupEvents([families.userGroup]),

  ...searchEvents('OVGcompanyListTable'),
  ['click', '#OVGsearchCompanyBtnSearchAll', () => processSearchForOVGadminTable('OVGcompanyListTable', true)],
  ['click', '.OVGcompDetailsLink, .OVGuserCompanyLink', buildOVGCompanyDetailsPageFromSearch],
  ['click', '.OVGuserDetailsLink', clickUserFromCompanyDetailsPage],
  ['click', '#OVGcompanySearchResultsSectionBtn', () => showCompanyView(false)],
  ['click', '.deleteUserCompAdmin', onUser(() => chosenIn('currentActiveUser'), askAndDelete, showUsersAnew)],
  ['click', '.restoreUserCompAdmin', onUser(() => chosenIn('currentDeletedUser'), restoreUser, showUsersAnew)],
]

/** Where the operator's support staff look after every company. It shows nothing until they search. */
export const supportPage = (): AdminPage => ({ code: 'AA', sections: sections(), events: events() })
