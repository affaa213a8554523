/** Who or what belongs to a role or group: six kinds of membership that differ only in these values. */
import { tableIdent } from '#config'
import type { PhraseKey, WordKey } from '#texts'

/** Heading, button that leads here, drop-down, list of what belongs, list of the rest, remove button, add button. */
type PaneWords = readonly [WordKey, WordKey, WordKey, WordKey, WordKey, WordKey, WordKey]

export interface Family {
  /** The two sides as element ids and service methods name them. */
  member: 'User' | 'Inspection' | 'MasterTestInstrument' | 'CircuitMaster' | 'MasterPerson'
  group: 'Role' | 'Group'
  linkTable: number
  /** Asks the user to select a member. */
  required: PhraseKey
  /** One member, in a sentence. */
  word: PhraseKey
  /** Of the pane that shows the members of a group, and of the one that shows the groups of a member. */
  words: { members: PaneWords; groups: PaneWords }
}

const ofUsers = {
  member: 'User',
  linkTable: tableIdent.ciUserGroupTable,
  required: 'PleaseSelectAUser',
  word: 'User',
} as const

// biome-ignore format: a pane to a line
export const families = {
  userRole: {
    ...ofUsers, group: 'Role',
    words: {
      members: ['RolesUsers', 'SwitchToShowingRolesUsers', 'SelectRole', 'UsersInTheSelectedR', 'OtherUsers', 'DeleteUserFromRole', 'AddUserToRole'],
      groups: ['UsersRole', 'SwitchToShowingUse', 'SelectUser', 'RolesForSelectedUser', 'OtherRoles', 'DeleteRoleFromUser', 'AddRoleToUser'],
    },
  },
  userGroup: {
    ...ofUsers, group: 'Group',
    words: {
      members: ['GroupsUsers', 'SwitchToShowingGr', 'SelectCompanyGroup', 'UsersInSelectedGroup', 'OtherUsers', 'DeleteUserFromGroup', 'AddUserToGroup'],
      groups: ['UsersGroups', 'SwitchingToUsersG', 'SelectUser', 'GroupsForTheSelected', 'OtherGroups', 'DeleteGroupFromUser', 'AddGroupToUser'],
    },
  },
  inspectionGroup: {
    member: 'Inspection', group: 'Group', linkTable: tableIdent.ciInspectionGroupTable,
    required: 'JobIsRequired', word: 'Job',
    words: {
      members: ['GroupsJobs', 'SwitchToShowingGroupsJ', 'SelectCompanyGroup', 'JobsInSelectedGroup', 'AvailableJobs', 'DeleteJobFromGroup', 'AddJobToGroup'],
      groups: ['JobsGroups', 'SwitchToSHowingJobsGr', 'SelectJob', 'GroupsForSelectedJob', 'OtherGroups', 'DeleteGroupFromJob', 'AddGroupToJob'],
    },
  },
  masterTestInstrumentGroup: {
    member: 'MasterTestInstrument', group: 'Group', linkTable: tableIdent.ciMasterTestInstrumentGroupTable,
    required: 'TestInstrumentIsRequ', word: 'TestInstrumemt',
    words: {
      members: ['GroupsTestInstruments', 'SwitchToShowingGroupsT', 'SelectCompanyGroup', 'TestInstrumentsInSelect', 'OtherTestIntruments', 'DeleteTestIntrumentsInG', 'AddTestIntrumentToGroup'],
      groups: ['TestInstrumentsGroups', 'SwitchToShowingTestIn', 'SelectTestInstruments', 'GroupsForSelectedTest', 'OtherGroups', 'DeleteGroupFromTestIntrum', 'AddGroupToTestInstrume'],
    },
  },
  circuitMasterGroup: {
    member: 'CircuitMaster', group: 'Group', linkTable: tableIdent.ciCircuitMasterGroupTable,
    required: 'CircuitTemplateIsReq', word: 'CircuitTemplate',
    words: {
      members: ['GroupsCircuitTemps', 'SwitchToShowingGroupsCir', 'SelectCompanyGroup', 'CircuitTemplatesInSelectedGr', 'OtherCircuitTemplates', 'DeleteCircuitTemplateFromGr', 'AddCircuitTemplateToGrou'],
      groups: ['CircuitTemplatesGroups', 'SwitchToShowingCircuitsGroups', 'SelectCircuitTemplate', 'GroupsForSelectedCircuit', 'OtherGroups', 'DeleteGroupFromCircuit', 'AddGroupToCircuit'],
    },
  },
  masterPersonGroup: {
    member: 'MasterPerson', group: 'Group', linkTable: tableIdent.ciMasterPersonGroupTable,
    required: 'ContactIsRequired', word: 'Contact_2',
    words: {
      members: ['GroupsContacts', 'SwitchToShowingGroupsContacts', 'SelectCompanyGroup', 'ContactsInSelectedGroup', 'OtherContacts', 'DeleteContactFromGroup', 'AddContactToGroup'],
      groups: ['ContactsGroups', 'SwitchToContactsGroups', 'SelectContact', 'GroupsForSelectContact', 'OtherGroups', 'DeleteGroupFromContact', 'AddGroupToContact'],
    },
  },
} as const satisfies Record<string, Family>

/** One way to look at a family, with the ids of its elements. */
export interface Pane {
  family: Family
  /** What its two lists hold. */
  lists: 'members' | 'groups'
  panel: string
  /** The drop-down that says whose members or groups they are. */
  choice: string
  inBox: string
  notInBox: string
  /** End of the names of its buttons "show", "add" and "delete". */
  name: string
}

export const small = (word: string): string => word.charAt(0).toLowerCase() + word.slice(1)

export function panesOf(family: Family): [members: Pane, groups: Pane] {
  const pane = (lists: Pane['lists'], listed: string, joint: string, chosen: string): Pane => ({
    family,
    lists,
    name: `${listed}s${joint}${chosen}`,
    panel: `Show${listed}s${joint}${chosen}Panel`,
    choice: `${small(chosen)}ListBox${listed}`,
    inBox: `${small(listed)}s${joint}${chosen}ListBox`,
    notInBox: `${small(listed)}sNot${joint}${chosen}ListBox`,
  })
  return [pane('members', family.member, 'In', family.group), pane('groups', family.group, 'For', family.member)]
}
