import type { Page } from 'playwright'

/** Closes the welcome; other tips and the question for cookies have tests of their own. */
export async function arrive(page: Page): Promise<void> {
  await page.getByText('Welcome to Orvanta').waitFor()
  await page.evaluate(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: the page keeps its own consent this way
    document.cookie = 'cookieconsent=true;path=/'
    localStorage.setItem(
      'viewedPopups',
      JSON.stringify(['welcome', 'navmenu', 'boards', 'cct', 'myprofile', 'companyprofile']),
    )
  })
  await page.reload()
  await page.locator('tr[id^="inspection*"]').first().waitFor()
}

/** Opens the dialog for a new job and goes on to its name. A quick second click in the same place would be a slip. */
export async function chooseType(page: Page, type = '', group = ''): Promise<void> {
  await page.locator('.display-new-inspection-modal:visible').first().click()
  await page.locator('.btn-job-group-type', { hasText: group }).first().click()
  await page.locator('.btn-job-type', { hasText: type }).first().press('Space')
}

export async function create(page: Page, type: string, name: string, group = ''): Promise<void> {
  await chooseType(page, type, group)
  await page.fill('#inspection-name-focus', name)
  await page.keyboard.press('Enter')
  await page.locator('#JsPlaceHolder14').waitFor()
}
