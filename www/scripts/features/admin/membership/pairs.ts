/** The lists "in" and "not in" of a pane: filled from the service, and changed by moves between them. */
import { byId } from '#base'
import { htmlPage } from '#config'
import { getLocalStore } from '#store'
import {
  csgroupNameRequired,
  csroleNameRequired,
  csUserRoleAccountManagerDesc,
  csUserRoleAddressManagerDesc,
  csUserRoleCertificateSignOffDesc,
  csUserRoleGroupManagerDesc,
  csUserRolePATDesc,
  csUserRoleUserDesc,
  csUserRoleViewerOnlyDesc,
  phrases,
} from '#texts'
import { setValues } from '../controls.ts'
import { chosenIn, fillItemListBox, type Item, nothing, selectedIn } from '../lists.ts'
import { isAllowed, ownCompany, runAjaxCall, tellError } from '../service.ts'
import { activeRow } from '../support/tables.ts'
import { type Family, type Pane, panesOf } from './families.ts'
import { type CompanyID, moveMethod, pairRequest, removalChecks } from './requests.ts'

/** Support staff choose the company in a table above the panes; everybody else manages his own. */
export function getCompanyID({ group }: Family): CompanyID {
  if (getLocalStore('sPage') !== htmlPage.csKorrantAdmin) return ownCompany()
  return activeRow(group === 'Role' ? 'OVGcompanyListTableForRoleMan' : 'OVGcompanyListTableForGroups')?.id ?? null
}

function fillRoleDescription(role = ''): void {
  const descriptions = new Map([
    ['AccountManager', csUserRoleAccountManagerDesc],
    ['AddressManager', csUserRoleAddressManagerDesc],
    ['CertificateSignOff', csUserRoleCertificateSignOffDesc],
    ['GroupManager', csUserRoleGroupManagerDesc],
    ['PAT', csUserRolePATDesc],
    ['User', csUserRoleUserDesc],
    ['ViewerOnly', csUserRoleViewerOnlyDesc],
  ])
  byId('roleDescription')?.replaceChildren(descriptions.get(role) ?? '')
}

/** Without an answer both lists are empty: they never show the members of what was chosen before. */
export async function fillYesNoBoxes(pane: Pane): Promise<void> {
  const [chosen, company] = [chosenIn(pane.choice), getCompanyID(pane.family)]
  const lists =
    chosen && company
      ? await runAjaxCall<{ yesList: Item[]; noList: Item[] }>(...pairRequest(pane, chosen, company, ownCompany()))
      : undefined
  if (chosenIn(pane.choice) !== chosen) return
  fillItemListBox(pane.inBox, lists?.yesList)
  fillItemListBox(pane.notInBox, lists?.noList)
  if (pane.choice === 'roleListBoxUser') fillRoleDescription(chosen)
}

export const fillFamily = (family: Family): Promise<unknown> => Promise.all(panesOf(family).map(fillYesNoBoxes))

/** Nothing is chosen in either pane, and all four lists are empty. */
export function clearBoxes(family: Family): void {
  for (const { choice } of panesOf(family)) setValues({ [choice]: nothing })
  void fillFamily(family)
}

/** Adds the entries selected in "not in", or removes those selected in "in". */
export async function switchItems(pane: Pane, joins: boolean): Promise<void> {
  const { family } = pane
  const [selected, chosen] = [selectedIn(joins ? pane.notInBox : pane.inBox), selectedIn(pane.choice)]
  const [childSelected, parentSelected] = pane.lists === 'members' ? [selected, chosen] : [chosen, selected]
  if (parentSelected.length === 0) return tellError(family.group === 'Role' ? csroleNameRequired : csgroupNameRequired)
  if (childSelected.length === 0) return tellError(phrases[family.required])
  if (!joins && !(await isAllowed(removalChecks(pane, childSelected, parentSelected)))) return
  const move = { childSelected, parentSelected, iTable: family.linkTable }
  // The other pane shows the same memberships from their other side.
  if (await runAjaxCall(moveMethod(family, joins), move)) await fillFamily(family)
}
