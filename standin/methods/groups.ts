import { tableIdent } from '#config'
import type { Call, Methods } from '../service.ts'
import type { Books } from '../sync/books.ts'
import { groupsOf, isViewer, setLink } from '../sync/members.ts'
import { isLive, linkTableOf, type Table, tableOf } from '../sync/tables.ts'

/** Records that a company may share by user group. */
const groupable = [
  tableIdent.ciInspectionTable,
  tableIdent.ciMasterTestInstrumentTable,
  tableIdent.ciCircuitMasterTable,
  tableIdent.ciMasterPersonTable,
]

export const groupedTables = (books: Books): { dbTableID: number; useGroups: boolean }[] =>
  groupable.map((dbTableID) => ({ dbTableID, useGroups: books.isGrouped(tableOf(dbTableID)) }))

/** The items of a link table; nothing for the table that puts users into groups. */
const itemsOf = (call: Call, field: string): Table | undefined =>
  call.id(field) === tableIdent.ciUserGroupTable ? undefined : tableOf(tableOf(call.value(field)).iItemStore)

const everyone = (call: Call): string | undefined => call.subject.groups[0]?.groupID

/** Of any company: the questions before a move do not say which. */
const isEveryone = ({ service }: Call, groupID: string): boolean =>
  service.accounts.companies.some(({ groups }) => groups[0]?.groupID === groupID)

/** Puts each chosen user or item into each chosen group, or takes it out. */
const move = (join: boolean) => (call: Call) => {
  const items = itemsOf(call, 'iTable')
  if (items && isViewer(call.user)) return false
  const own = new Set(call.subject.groups.map(({ groupID }) => groupID))
  const groups = call.list('parentSelected').filter((groupID) => own.has(groupID))
  const members = call.list('childSelected')
  const losesLast = (id: string): boolean =>
    items
      ? groupsOf(call.subjectBooks, items, id).every((groupID) => groups.includes(groupID))
      : groups.some((groupID) => isEveryone(call, groupID))
  if (groups.length === 0 || (!join && members.some(losesLast))) return false
  for (const id of members)
    for (const groupID of groups) {
      if (items) {
        const item = call.subjectBooks.shelf(items).rows.get(id)
        if (item) setLink(call.subjectBooks, items, item[items.sID], groupID, join, call.user)
        continue
      }
      const user = call.service.accounts.user(id)
      if (user?.companyID !== call.subject.companyID) continue
      user.groups = user.groups.filter((known) => known !== groupID)
      if (join) user.groups.push(groupID)
    }
  call.service.accounts.save()
  return true
}

const groupsLeft = (call: Call, leaving: number): boolean => {
  const items = itemsOf(call, 'tableID')
  return items !== undefined && groupsOf(call.subjectBooks, items, call.text('groupMemberID')).length > leaving
}
const keepsOne = (call: Call): boolean => groupsLeft(call, 1)
const keepsAnother = (call: Call): boolean => groupsLeft(call, call.list('groupIDList').length)

export const groupMethods: Methods = {
  GroupTickBoxesBind: ({ subjectBooks }) => ({ companyGroups: groupedTables(subjectBooks) }),

  ToggleGrouping: (call) => {
    const table = tableOf(call.value('iTable'))
    if (!groupable.some((id) => id === table.iTable)) return false
    call.subjectBooks.group(table, call.flag('bSet'))
    const first = everyone(call)
    if (!call.flag('bSet') || !first) return true
    // An item without a group would disappear from every device.
    const links = linkTableOf(table)
    const linked = new Set(
      links && [...call.subjectBooks.shelf(links).rows.values()].filter(isLive).map((link) => link[links.sID]),
    )
    for (const row of call.subjectBooks.shelf(table).rows.values())
      if (!linked.has(row[table.sID])) setLink(call.subjectBooks, table, row[table.sID], first, true, call.user)
    return true
  },

  AddGroup: (call) => {
    const groupName = call.text('groupName').trim()
    if (!groupName || call.subject.groups.some((group) => group.groupName === groupName)) return null
    const groupID = crypto.randomUUID()
    call.subject.groups.push({ groupID, groupName })
    call.service.accounts.save()
    return groupID
  },
  DeleteGroupValidate: (call) => call.text('groupID') !== everyone(call),
  DeleteGroup: (call) => {
    const groupID = call.text('groupID')
    const { groups } = call.subject
    if (groupID === everyone(call) || !groups.some((group) => group.groupID === groupID)) return false
    call.subject.groups = groups.filter((group) => group.groupID !== groupID)
    for (const user of call.service.accounts.usersOf(call.subject.companyID))
      user.groups = user.groups.filter((known) => known !== groupID)
    call.service.accounts.save()
    for (const id of groupable) {
      const items = tableOf(id)
      const links = linkTableOf(items)
      if (!links) continue
      for (const link of [...call.subjectBooks.shelf(links).rows.values()]) {
        if (link.groupID !== groupID || !isLive(link)) continue
        const itemID = link[links.sID]
        const only = groupsOf(call.subjectBooks, items, itemID).length < 2
        setLink(call.subjectBooks, items, itemID, groupID, false, call.user)
        if (only) setLink(call.subjectBooks, items, itemID, everyone(call) as string, true, call.user)
      }
    }
    return true
  },

  AddMembersToGroupGuid: move(true),
  AddMembersToGroupInt: move(true),
  DeleteMembersFromGroupGuid: move(false),
  DeleteMembersFromGroupInt: move(false),

  UserInEveryoneValidate: (call) => !isEveryone(call, call.text('groupID')),
  GroupEveryoneValidate: (call) => !call.list('groupIDList').some((groupID) => isEveryone(call, groupID)),
  MembersInGroupValidateGuid: keepsOne,
  MembersInGroupValidateInt: keepsOne,
  GroupsForMemberValidateGuid: keepsAnother,
  GroupsForMemberValidateInt: keepsAnother,
}
