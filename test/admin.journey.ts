import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { faults } from './faults.ts'
import { closeTips } from './tips.ts'

/**
 * Waits for `attached` and not for visibility, because the mask need not be visible when it is not
 * loading.
 */
const idle = (page: Page) => page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })

/** The menus of a phone are folded. */
async function follow(page: Page, entry: string): Promise<void> {
  // A dispatched event skips the checks for a visible, uncovered element that `click` makes, so an
  // entry in a folded menu answers too.
  await page.locator(entry).first().dispatchEvent('click')
}

/**
 * The code is the end of the entry's class, so 'CA' follows `.changePageCA`. The entry must exist
 * for the user who is logged in; an engineer has none of the three.
 */
async function openAdministration(page: Page, code: 'CA' | 'GA' | 'AA'): Promise<void> {
  await closeTips(page)
  await follow(page, `.changePage${code}`)
  await page.locator('.admin-menu.active').waitFor({ state: 'attached' })
}

/**
 * One number finds both the menu entry and its block: 64 gives `.adm64` and `#adm64`. The heading
 * must repeat the entry's text, and the open section must pass the accessibility check, so each
 * visit to a section tests both.
 */
async function section(page: Page, block: number): Promise<void> {
  await follow(page, `.adm${block}`)
  await page.locator(`#adm${block}`).waitFor()
  expect(await page.textContent('#tleFormHeader')).toBe(await page.textContent(`.adm${block}`))
  expect(await faults(page)).toEqual([])
}

/** Waits for a message or a question, and answers it. */
async function told(page: Page, text: string, answer = 'OK'): Promise<void> {
  // Successive messages share this one element. Waiting at the end until the text is no longer
  // visible keeps a following call from meeting the dialog that was just answered. `exact` keeps a
  // short answer such as 'No' from matching a longer button name.
  const dialog = page.locator('#empty-modal')
  await dialog.getByText(text).filter({ visible: true }).waitFor()
  await dialog.getByRole('button', { name: answer, exact: true }).click()
  await dialog.getByText(text).filter({ visible: true }).waitFor({ state: 'detached' })
}

/**
 * Returns the poll without a matcher; the caller adds one and has to await it. Polling is needed
 * because the lists are filled after the service has answered.
 */
const listed = (page: Page, id: string) => expect.poll(() => page.locator(`#${id} option`).allTextContents())

/**
 * Waits for the mask first, since a list that is still being loaded could replace its options and
 * lose the choice.
 */
async function choose(page: Page, id: string, label: string): Promise<void> {
  await idle(page)
  await page.selectOption(`#${id}`, { label })
}

/**
 * The keys are the ids of the input elements, so an object such as `newUser` can be passed as it
 * is.
 */
async function fillIn(page: Page, values: Record<string, string>): Promise<void> {
  for (const [id, value] of Object.entries(values)) await page.fill(`#${id}`, value)
}

/**
 * The blanks and the ampersand have to reach the service unchanged; the logins with this password
 * at the end of two tests prove that they do.
 */
const secret = 'volt & amp 7'
const newUser = { email: 'ida@larkspur.example', password: secret, confirmPassword: secret, lastName: 'Lund' }

test('an account manager adds a user on his phone, renames, deletes and restores her, and gives her a role', async () => {
  const { page, standin } = await openApp({ user: 'owner', width: 390, height: 844 })
  await openAdministration(page, 'CA')
  await section(page, 64)
  // Markup as a first name: the list has to show it letter by letter. If it were inserted as HTML,
  // the option's text would lack it and the next `listed` would fail.
  await fillIn(page, { ...newUser, firstName: '<img src=x>' })
  await page.press('#lastName', 'Enter')
  await told(page, 'User created')
  await listed(page, 'currentActiveUser').toContain('<img src=x> Lund')

  await section(page, 63)
  await choose(page, 'currentUser', '<img src=x> Lund')
  await expect.poll(() => page.inputValue('#currentUsernameSelectedUserLogin')).toBe(newUser.email)
  await expect.poll(() => page.isChecked('#personInspector')).toBe(true)
  await page.uncheck('#personInspector')
  await page.fill('#currentUsernameSelectedUserFName', 'Ida')
  await page.click('.updateUserDetails')
  await told(page, 'change the name?', 'Yes')
  await told(page, 'has been updated')
  await expect.poll(() => page.locator('#currentUser option:checked').textContent()).toBe('Ida Lund')
  // The box is read only after it can be used again, so that the value is the one shown after the
  // update and not one from the middle of it.
  await expect.poll(() => page.isEnabled('#personInspector')).toBe(true)
  expect(await page.isChecked('#personInspector')).toBe(false)
  await page.click('.deleteUserUserMan')
  await told(page, 'delete this user?', 'Yes')
  await told(page, 'has been deleted')

  await section(page, 64)
  await choose(page, 'currentDeletedUser', 'Ida Lund')
  await page.click('.restoreUser')
  await told(page, 'has been restored')

  await section(page, 66)
  await choose(page, 'usersInRoleListBox', 'Ellen Marsh')
  // Ellen Marsh is the only one in the role, so her removal is refused. The list two steps later
  // still has her beside the new member.
  await page.click('.deleteUsersInRole')
  await told(page, 'at least one Account Manager')
  await choose(page, 'usersNotInRoleListBox', 'Ida Lund')
  await page.click('.addUsersInRole')
  await listed(page, 'usersInRoleListBox').toEqual(['Ellen Marsh', 'Ida Lund'])
  // Asks the service itself, which shows that the password outlived the renaming, the deletion and
  // the restoring.
  expect((await standin.service.accounts.login(newUser.email, secret))?.user.roles).toContain('AccountManager')
})

test("the company's settings show only what the service has, and reach a second device", async () => {
  const { page, offline, standin, device } = await openApp({ user: 'owner' })
  await page.locator('#dismissHelpPopupBtn').waitFor()
  // As in a company that has not chosen a short name yet.
  const company = standin.service.accounts.company(1)
  if (company) company.companyShortName = '1'
  // The stored value is JSON, so the inner quotes belong to it. The page's copy now agrees with
  // the record changed above.
  await page.evaluate(() => localStorage.setItem('companyShortName', '"1"'))
  await openAdministration(page, 'CA')
  await section(page, 143)
  await page.locator('#mycp-hex').waitFor()

  // Without a connection the switch must fall back: it is on before the click, and afterwards both
  // the box and the stored scale of 1 are as they were.
  await offline(true)
  await page.click('#togBtnMaxZs')
  await told(page, 'You are offline')
  expect(await page.isChecked('#togBtnMaxZs')).toBe(true)
  expect(await page.evaluate(() => localStorage.MaxZsScale)).toBe('1')
  await offline(false)
  // The service answers false to this method once, so the choice of COP is undone and HSE stays
  // marked. Later calls are answered normally again.
  standin.switches?.rules.push({ method: 'UpdateCompanyDefaultPATRegCompliedWith', answer: false, times: 1 })
  await page.click('#defaultPAT_COP')
  await told(page, 'were not updated')
  expect(await page.isChecked('#defaultPAT_HSE')).toBe(true)

  await page.click('#togBtnMaxZs')
  await page.click('#togBtnStrictSig')
  await page.fill('#mycp-hex', '#0a5c91')
  await page.getByRole('button', { name: 'Set colour' }).click()
  await page.click('#btnChooseShortName')
  await page.fill('#newShortName', 'ovs')
  await page.click('#changeshortname-next')
  await page.getByRole('radio', { name: 'ovs2' }).check()
  await page.click('#changeshortname-submit')
  await told(page, 'cannot be changed later', 'Yes')
  await expect.poll(() => page.textContent('#companyShortName')).toBe('ovs2')
  // The hex digits are split into pairs: 0a is 10, 5c is 5 × 16 + 12 = 92, and 91 is 9 × 16 + 1 =
  // 145.
  await expect.poll(() => company?.colour).toEqual({ red: 10, green: 92, blue: 145 })
  await page.fill('#JsPlaceHolder143 [id*="*town*"]', 'Saltmere')
  // With no popup marked as seen, the tip of this section appears again after the reload, which
  // the wait for the 'Company Profile' dialog relies on. The reload also has to return to the same
  // section with the town kept, though no button was pressed to save it.
  await page.evaluate(() => localStorage.setItem('viewedPopups', '[]'))
  await page.reload()
  await expect.poll(() => page.inputValue('#JsPlaceHolder143 [id*="*town*"]')).toBe('Saltmere')
  expect(await page.isVisible('#adm143')).toBe(true)
  await page.getByRole('dialog', { name: 'Company Profile' }).waitFor()

  // A second browser has storage of its own, so these values can only have come through the
  // service. Storage holds strings, hence '0.8' and 'true'.
  const other = await device({ user: 'engineer' })
  await expect
    .poll(() => other.page.evaluate(() => [localStorage.MaxZsScale, localStorage.StrictSigning]))
    .toEqual(['0.8', 'true'])
})

test('a job moves into a new group, whose member then sees it alone', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  await openAdministration(page, 'GA')
  await listed(page, 'groupListBoxUser').toContain('Everyone')
  await page.fill('#addGroupText', 'North')
  await page.press('#addGroupText', 'Enter')
  // No group is chosen in between: the one just added has to be the selected group, or the member
  // list would not consist of Tom alone.
  await choose(page, 'usersNotInGroupListBox', 'Tom Okafor')
  await page.click('.addUsersInGroup')
  await listed(page, 'usersInGroupListBox').toEqual(['Tom Okafor'])

  await section(page, 78)
  await page.click('#chkGroupInspections')
  await section(page, 72)
  await page.click('.showGroupsForInspection')
  await choose(page, 'inspectionListBoxGroup', '17 Orchard Close')
  await choose(page, 'groupsForInspectionListBox', 'Everyone')
  // The first attempt must fail for want of a connection, the second because a job needs at least
  // one group. Only after North has been added can Everyone be removed.
  await offline(true)
  await page.click('.deleteGroupsForInspection')
  await told(page, 'You are offline')
  await offline(false)
  await page.click('.deleteGroupsForInspection')
  await told(page, 'last group of this job')
  await choose(page, 'groupsNotForInspectionListBox', 'North')
  await page.click('.addGroupsForInspection')
  await listed(page, 'groupsForInspectionListBox').toEqual(['Everyone', 'North'])
  await choose(page, 'groupsForInspectionListBox', 'Everyone')
  await page.click('.deleteGroupsForInspection')
  await listed(page, 'groupsForInspectionListBox').toEqual(['North'])

  await section(page, 77)
  await choose(page, 'userSummaryListBox', 'Tom Okafor')
  await listed(page, 'inspectionsForUserSummaryListBox').toContain('17 Orchard Close')
  await choose(page, 'userSummaryListBox', 'Ellen Marsh')
  // The list held this job for Tom a moment ago, so the poll cannot pass before the list has
  // changed.
  await listed(page, 'inspectionsForUserSummaryListBox').not.toContain('17 Orchard Close')

  await section(page, 78)
  await page.click('#chkGroupInspections')
  // Answering No has to put the box back, as the click has already changed it.
  await told(page, 'turn job grouping off?', 'No')
  await expect.poll(() => page.isChecked('#chkGroupInspections')).toBe(true)
})

test("support staff found a company and manage another company's users, roles and jobs", async () => {
  const { page, standin } = await openApp({ user: 'support' })
  const { accounts } = standin.service
  await openAdministration(page, 'AA')
  await section(page, 64)
  await fillIn(page, { ...newUser, firstName: 'Ida', companyName: '<b>Lund</b> & Co', companyNameAbbr: 'LUND' })
  await page.click('.createUser')
  await told(page, 'Company created')

  // The company of the last user is still marked when the next customer's first user is entered.
  await page.fill('#OVGsearchCompanyInputForCreateComp', 'larkspur')
  await page.keyboard.press('Enter')
  await page.locator('#OVGcompanyListTableForCreateComp').getByText('Larkspur').click()
  await fillIn(page, { email: 'kit@mill.example', companyName: 'Mill & Sons', companyNameAbbr: 'MILL' })
  await page.click('.createUser')
  await told(page, 'to the selected company (Larkspur Electrical Ltd)?', 'No')
  // A single look is enough, since `told` returns only after the question has gone. The refusal
  // must not have created the user anyway.
  expect(accounts.userNamed('kit@mill.example')).toBeUndefined()
  // Searching again clears the marked company. Only when no row is active does the next click
  // create a company without asking.
  await page.click('#OVGsearchCompanyBtnForCreateComp')
  await page.locator('#OVGcompanyListTableForCreateComp tr.active').waitFor({ state: 'detached' })
  await page.click('.createUser')
  await told(page, 'Company created')

  await section(page, 139)
  await page.click('#OVGsearchCompanyBtnSearchAll')
  await page.getByRole('link', { name: '<b>Lund</b> & Co' }).waitFor()
  await page.getByRole('link', { name: 'Larkspur Electrical Ltd' }).click()
  await page.getByRole('link', { name: 'Tom Okafor' }).click()
  await expect.poll(() => page.inputValue('#currentUsernameSelectedUserFName')).toBe('Tom')
  await section(page, 63)
  await page.check('[name="OVGuserSearchByForUserManagement"][value="email"]')
  await page.fill('#OVGsearchUserInputForUserManagement', 'larkspur')
  await page.keyboard.press('Enter')
  // The locator is evaluated at each use, so it also finds the rows that are drawn anew after the
  // deletion.
  const found = page.locator('#OVGuserListTableForUserManagement tbody tr')
  await found.getByText('Okafor').click()
  await page.click('.deleteUser')
  await told(page, 'delete this user?', 'Yes')
  await told(page, 'has been deleted')
  // A deleted user stays in the list: of the three rows exactly one now reads D in its fifth
  // column.
  await expect.poll(() => found.locator('td:nth-child(5)').allTextContents()).toEqual(['O', 'D', 'O'])
  // The block is named because the first test presses a button of the same class in section 64.
  await page.click('#adm63 .restoreUser')
  await told(page, 'has been restored')

  await section(page, 66)
  await page.fill('#addRoleText', 'Auditor')
  await page.click('.addRole')
  await choose(page, 'usersNotInRoleListBox', 'Tom Okafor')
  await page.click('.addUsersInRole')
  await expect.poll(() => accounts.userNamed('tom@larkspur.example')?.roles).toContain('Auditor')

  await section(page, 141)
  // The key is part of the ids, so 'From' and 'To' each have their own search box and table, and a
  // user must be picked in both before jobs can move.
  for (const [side, name] of Object.entries({ From: 'Tom', To: 'Ellen' })) {
    await page.fill(`#OVGsearchUserInputForUserMove${side}`, name)
    await page.keyboard.press('Enter')
    await page.locator(`#OVGuserListTableForUserMove${side} td`).last().click()
  }
  await page.click('.moveJobs')
  await told(page, 'have been moved')
})

test('an engineer changes his own password, which is kept nowhere, and gets no further', async () => {
  const { page, standin } = await openApp({ user: 'engineer' })
  const { userName = '', password = '' } = standin.logins[1] ?? {}
  const printed: Promise<unknown>[] = []
  // Listens before anything is typed. The arguments are read at once, while the page still holds
  // them; one that can no longer be read counts as empty text and does not fail the test.
  page.on('console', (line) => printed.push(...line.args().map((part) => part.jsonValue().catch(() => ''))))
  await closeTips(page)
  expect(await page.locator('.changePageCA, .changePageGA, .changePageAA').count()).toBe(0)
  await follow(page, '.changePageMA')
  await page.click('.show-myprofile-sections')
  expect(await faults(page)).toEqual([])
  expect(await page.isEditable('#JsPlaceHolder145 [id*="*town*"]')).toBe(false)

  await fillIn(page, { currentPassword: 'a guess', newPassword: secret, confirmNewPassword: secret })
  await page.click('.ChangePasswordPushButton')
  await told(page, 'could not be changed')
  // Only the current password is typed again, so the refusal must have left both fields of the new
  // one filled.
  await page.fill('#currentPassword', password)
  await page.click('.ChangePasswordPushButton')
  await told(page, 'has been changed')
  expect(await page.inputValue('#newPassword')).toBe('')
  expect(await standin.service.accounts.login(userName, secret)).toBeDefined()
  const kept = JSON.stringify([await Promise.all(printed), await page.context().storageState({ indexedDB: true })])
  // Proves that the collected text does cover the password change; without it, the search for the
  // passwords below could pass on an empty record.
  expect(kept).toContain('ChangePassword')
  for (const typed of [secret, password]) expect(kept).not.toContain(typed)

  // Hiding the menu entries is not enough, so the pages are also opened by address. They must give
  // the message and build no administration menu at all.
  for (const document of ['companyAdmin', 'groupAdmin', 'korrantAdmin']) {
    await page.goto(`/userAdmin/${document}.html`)
    await page.getByText('Your role does not include this page').waitFor()
    expect(await page.locator('.admin-menu').count()).toBe(0)
  }
  await page.click('#btnAlertOK')
  await page.waitForURL('**/users/main*')
})
