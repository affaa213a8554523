/** What the service is asked about memberships. */
import { cseveryoneGroup, cslastAccountManager, cslastGroup, cslastRole, fill, insideSentence, phrases } from '#texts'
import type { Params, Question } from '../service.ts'
import { type Family, type Pane, small } from './families.ts'

export type CompanyID = string | number | null

const noMember = {
  groupUserID: null,
  inspectionID: null,
  masterTestInstrumentID: null,
  circuitMasterID: null,
  masterPersonID: null,
}

/** For the two lists of a pane. `companyID` is the company looked at, `own` that of the user who asks. */
export function pairRequest(pane: Pane, chosen: string, companyID: CompanyID, own: CompanyID): [string, Params] {
  const { member, group } = pane.family
  if (pane.lists === 'members') {
    if (group === 'Role') return ['GetUserYesNoList', { groupID: null, role: chosen, companyID }]
    return [`Get${member}YesNoList`, { groupID: chosen, ...(member === 'User' && { role: null }), companyID }]
  }
  if (group === 'Role') return ['GetRoleYesNoList', { roleUserID: chosen, companyID }]
  if (member !== 'User') return ['GetGroupYesNoList', { ...noMember, [`${small(member)}ID`]: chosen, companyID }]
  return ['GetGroupYesNoList', { ...noMember, groupUserID: chosen, companyID: own, queryCompanyID: companyID }]
}

/** Jobs are numbered; all other members have a GUID. */
const idKind = ({ member }: Family): string => (member === 'Inspection' ? 'Int' : 'Guid')

export const moveMethod = (family: Family, joins: boolean): string =>
  `${joins ? 'AddMembersTo' : 'DeleteMembersFrom'}${family.group === 'Role' ? 'Role' : `Group${idKind(family)}`}`

/** Nobody is left without a role or a group, and no company without an account manager. */
export function removalChecks({ family, lists }: Pane, members: string[], groups: string[]): Question[] {
  const [[first], [firstGroup]] = [members, groups]
  if (family.group === 'Role')
    return [
      ['RolesForUserValidate', { roleUserID: first, numSelected: groups.length }, cslastRole],
      ['RolesForUserAMValidate', { role: firstGroup, numSelected: members.length }, cslastAccountManager],
    ]
  if (family.member === 'User')
    return lists === 'members'
      ? [['UserInEveryoneValidate', { groupID: firstGroup }, cseveryoneGroup]]
      : [['GroupEveryoneValidate', { groupIDList: groups }, cseveryoneGroup]]
  const member = { groupMemberID: first, tableID: family.linkTable }
  const refusal = fill(cslastGroup, insideSentence(phrases[family.word]))
  return lists === 'members'
    ? [[`MembersInGroupValidate${idKind(family)}`, member, refusal]]
    : [[`GroupsForMemberValidate${idKind(family)}`, { ...member, groupIDList: groups }, refusal]]
}
