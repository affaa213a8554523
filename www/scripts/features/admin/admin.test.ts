import { expect, test } from 'vitest'
import { validate } from '#texts'
import { itemText } from './lists.ts'
import { families, type Pane, panesOf } from './membership/families.ts'
import { moveMethod, removalChecks } from './membership/requests.ts'
import { passwordFault } from './password.ts'

test.each<[string | null, string, string, keyof typeof validate | undefined]>([
  ['', '', '', 'cscurrentPasswordRequired'],
  [null, '', 'abcde', 'csnewPasswordRequired'],
  ['old', 'abcde', '', 'csconfirmNewPasswordRequired'],
  ['old', 'abc', 'abd', 'csnewPasswordMatchRequired'],
  ['old', 'abcd', 'abcd', 'cspasswordLengthRequired'],
  [null, '     ', '     ', undefined],
])('password %j to %j, repeated as %j: %s', (current, wanted, repeated, fault) => {
  expect(passwordFault(current, wanted, repeated)).toBe(fault && validate[fault].replace('{0}', '5'))
})

test('a stored name is listed as one line of text', () => {
  expect(itemText('Smith &amp; Son<br />2.5 mm<sup>2</sup><br/>&lt;b&gt;')).toBe('Smith & Son, 2.5 mm2, <b>')
})

test.each<[keyof typeof families, 0 | 1, Record<string, unknown>, string]>([
  [
    'userRole',
    0,
    {
      RolesForUserValidate: { roleUserID: 'a', numSelected: 1 },
      RolesForUserAMValidate: { role: 'g', numSelected: 2 },
    },
    'DeleteMembersFromRole',
  ],
  ['userGroup', 0, { UserInEveryoneValidate: { groupID: 'g' } }, 'DeleteMembersFromGroupGuid'],
  ['userGroup', 1, { GroupEveryoneValidate: { groupIDList: ['g'] } }, 'DeleteMembersFromGroupGuid'],
  [
    'inspectionGroup',
    0,
    { MembersInGroupValidateInt: { groupMemberID: 'a', tableID: 34 } },
    'DeleteMembersFromGroupInt',
  ],
  [
    'masterPersonGroup',
    1,
    { GroupsForMemberValidateGuid: { groupMemberID: 'a', groupIDList: ['g'], tableID: 38 } },
    'DeleteMembersFromGroupGuid',
  ],
])('the service is asked before a removal: %s, pane %i', (name, side, questions, method) => {
  const pane: Pane = panesOf(families[name])[side]
  expect(Object.fromEntries(removalChecks(pane, ['a', 'b'], ['g']))).toEqual(questions)
  expect(moveMethod(pane.family, false)).toBe(method)
})
