/** A company's user groups, as its own managers and support staff keep them. */
import { html, type Markup } from '#base'
import { htmlPage } from '#config'
import { fields, textField } from '#shell'
import { getLocalStore } from '#store'
import { csCompanyIDRequired, csdefaultGroup, csgroupNameRequired, htmlWords, phrases } from '#texts'
import { empty, typed } from '../controls.ts'
import { chosenIn, fillItemDDL, filterOutUserStatus, type Item } from '../lists.ts'
import { action, buttons, part } from '../markup.ts'
import type { EventRow } from '../page.ts'
import { isAllowed, ownCompany, runAjaxCall, tellError } from '../service.ts'
import { type Family, families, panesOf } from './families.ts'
import { fillFamily, getCompanyID } from './pairs.ts'
import { drawPanes, paneEvents, showMembersPane } from './panes.ts'

/**
 * Evaluated anew for every request, because the marked company can change between two clicks.
 * Outside the support page both ids are the same; on it `queryCompanyID` is null while no company
 * row is active.
 */
const companies = () => ({ companyID: ownCompany(), queryCompanyID: getCompanyID(families.userGroup) })

export const drawGroupManager = (): Markup =>
  html`${part(
    htmlWords.AddGroup,
    fields(textField('addGroupText', htmlWords.NewGroupName)),
    buttons(action(htmlWords.AddGroup, 'addGroup', 'addGroupButton')),
  )}${drawPanes(families.userGroup, buttons(action(htmlWords.DeleteGroup, 'deleteGroup')))}`

/** Fills the drop-downs of the families, with `groupID` chosen among the users' groups. False: a list did not come. */
export async function groupListBoxDataBind(shown: readonly Family[], groupID?: string): Promise<boolean> {
  const isSupport = getLocalStore('sPage') === htmlPage.csKorrantAdmin
  // The groups are asked for once and shared by all families. `Promise.all` keeps the order of its
  // calls, so `members[at]` belongs to `shown[at]`.
  const [groups, ...members] = await Promise.all([
    runAjaxCall<Item[]>('GetGroupList', isSupport ? companies() : { companyID: ownCompany() }),
    ...shown.map(({ member }) => runAjaxCall<Item[]>(`Get${member}List`, companies())),
  ])
  for (const [at, family] of shown.entries()) {
    const [ofGroup, ofMember] = panesOf(family)
    const ofUsers = family === families.userGroup
    const items = ofUsers ? filterOutUserStatus(members[at], 'D') : members[at]
    fillItemDDL(ofGroup.choice, groups, ofUsers ? groupID : undefined)
    fillItemDDL(ofMember.choice, items)
    // The choice is read before the list is refilled, so the summary keeps its user.
    if (ofUsers) fillItemDDL('userSummaryListBox', items, chosenIn('userSummaryListBox'))
    showMembersPane(family)
  }
  // Has to follow the loop: `fillFamily` reads what is chosen in the drop-downs that were just
  // filled.
  await Promise.all(shown.map(fillFamily))
  // A failed call leaves undefined, whereas an empty list is truthy: a company without groups
  // still counts as complete.
  return Boolean(groups) && members.every(Boolean)
}

async function addGroup(shown: readonly Family[]): Promise<void> {
  const groupName = typed('addGroupText').trim()
  if (!companies().queryCompanyID) return tellError(csCompanyIDRequired)
  if (!groupName) return tellError(phrases.EnterGroupName)
  // `runAjaxCall` has already told the user of a refusal, so the next line returns silently and
  // the typed name stays in its field.
  const groupID = await runAjaxCall('AddGroup', { groupName, ...companies() }, phrases.NameNotAdded)
  if (!groupID) return
  empty('addGroupText')
  await groupListBoxDataBind(shown, String(groupID))
}

async function deleteGroup(shown: readonly Family[]): Promise<void> {
  // `groupListBoxUser` is the `choice` that `panesOf` builds for the members pane of `userGroup`:
  // 'group' + 'ListBox' + 'User'. A change to that naming has to be made here too.
  const group = { groupID: chosenIn('groupListBoxUser'), ...companies() }
  if (!group.queryCompanyID) return tellError(csCompanyIDRequired)
  if (!group.groupID) return tellError(csgroupNameRequired)
  // The service is asked first whether the group may go; DeleteGroup is sent only after it agrees.
  if (!(await isAllowed([['DeleteGroupValidate', group, csdefaultGroup]]))) return
  if (await runAjaxCall('DeleteGroup', group)) await groupListBoxDataBind(shown)
}

/** Of a page that shows these families. */
export const groupEvents = (shown: readonly Family[]): EventRow[] => [
  ['click', '.addGroup', () => addGroup(shown)],
  ['click', '.deleteGroup', () => deleteGroup(shown)],
  ...shown.flatMap(paneEvents),
]
