import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import type { User } from '../accounts.ts'
import { ownContact } from '../own-contact.ts'
import type { Call, Method, Methods } from '../service.ts'
import { groupsOf, sightOf } from '../sync/members.ts'
import { isLive, tableOf } from '../sync/tables.ts'
import { rolesOf } from './roles.ts'

interface Item {
  keyValue: unknown
  keyName: unknown
  keyStatus?: string
}

const userItem = ({ userID, forename, lastname, status }: User): Item => ({
  keyValue: userID,
  keyName: `${forename} ${lastname}`.trim(),
  keyStatus: status,
})
const roleItem = (role: string): Item => ({ keyValue: role, keyName: role })

const users = ({ service, subject }: Call): Item[] => service.accounts.usersOf(subject.companyID).map(userItem)
const groups = ({ subject }: Call): Item[] =>
  subject.groups.map(({ groupID, groupName }) => ({ keyValue: groupID, keyName: groupName }))

const byName = (one: Item, other: Item): number => String(one.keyName).localeCompare(String(other.keyName))

const items = (call: Call, id: number, seen: (row: Row) => boolean = () => true): Item[] => {
  const table = tableOf(id)
  return [...call.subjectBooks.shelf(table).rows.values()]
    .filter((row) => isLive(row) && seen(row))
    .map((row) => ({ keyValue: row[table.sID], keyName: row[table.sName] }))
    .sort(byName)
}

const halves = (all: Item[], isIn: (item: Item) => boolean) => ({
  yesList: all.filter(isIn),
  noList: all.filter((item) => !isIn(item)),
})

/** The four kinds of items that groups share, by the word that their methods and fields carry. */
const kinds = {
  Inspection: tableIdent.ciInspectionTable,
  MasterTestInstrument: tableIdent.ciMasterTestInstrumentTable,
  CircuitMaster: tableIdent.ciCircuitMasterTable,
  MasterPerson: tableIdent.ciMasterPersonTable,
}
const small = (word: string): string => word.charAt(0).toLowerCase() + word.slice(1)

const itemLists = Object.fromEntries(
  Object.entries(kinds).flatMap(([word, id]): [string, Method][] => [
    [`Get${word}List`, (call) => items(call, id)],
    [
      `Get${word}YesNoList`,
      (call) =>
        halves(items(call, id), ({ keyValue }) =>
          groupsOf(call.subjectBooks, tableOf(id), keyValue).includes(call.text('groupID')),
        ),
    ],
  ]),
)

export const listMethods: Methods = {
  ...itemLists,
  GetUserList: users,
  GetRoleList: (call) => rolesOf(call).map(roleItem),
  GetGroupList: groups,

  GetUserYesNoList: (call) => {
    const open = call.service.accounts.usersOf(call.subject.companyID).filter(({ status }) => status === 'O')
    const [role, groupID] = [call.text('role'), call.text('groupID')]
    const members = new Set(
      open
        .filter((user) => (role ? user.roles.includes(role) : user.groups.includes(groupID)))
        .map((user) => user.userID),
    )
    return halves(open.map(userItem), ({ keyValue }) => members.has(String(keyValue)))
  },
  GetRoleYesNoList: (call) => {
    const own = call.managed('roleUserID')?.roles ?? []
    return halves(rolesOf(call).map(roleItem), ({ keyValue }) => own.includes(String(keyValue)))
  },
  GetGroupYesNoList: (call) => {
    const word = (Object.keys(kinds) as (keyof typeof kinds)[]).find((kind) => call.text(`${small(kind)}ID`))
    const own = word
      ? groupsOf(call.subjectBooks, tableOf(kinds[word]), call.text(`${small(word)}ID`))
      : (call.member('groupUserID')?.groups ?? [])
    return halves(groups(call), ({ keyValue }) => own.includes(String(keyValue)))
  },

  GetGroupUsernames: (call) => {
    const user = call.managed('selectedUserID')
    return user && { keyName: user.userName, keyName2: user.forename, keyName3: user.lastname }
  },
  GetUserSignature: (call) => {
    const user = call.managed('selectedUserID')
    const contact = user && ownContact(call.service.books(user.companyID), 'privateUserID', user.userID)
    return contact?.sigImageFile || 'NA'
  },

  /** What one user sees. */
  GetSummaryLists: (call) => {
    const user = call.member('listUserID')
    const seen = (id: number): Item[] => (user ? items(call, id, sightOf(call.subjectBooks, tableOf(id), user)) : [])
    return {
      groupList: groups(call).filter(({ keyValue }) => user?.groups.includes(String(keyValue))),
      inspectionList: seen(kinds.Inspection),
      masterTestInstrumentList: seen(kinds.MasterTestInstrument),
      circuitMasterList: seen(kinds.CircuitMaster),
      masterPersonList: call.flag('bHideAddressElements') ? [] : seen(kinds.MasterPerson),
    }
  },
}
