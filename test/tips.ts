import type { Page } from 'playwright'

/** Closes the tip that greets the user. The others have tests of their own and count as seen. */
export async function closeTips(page: Page): Promise<void> {
  await page.locator('#dismissHelpPopupBtn').waitFor()
  await page.evaluate(() =>
    localStorage.setItem(
      'viewedPopups',
      JSON.stringify(['welcome', 'navmenu', 'boards', 'cct', 'myprofile', 'companyprofile']),
    ),
  )
  await page.click('#dismissHelpPopupBtn')
  // Until it has gone, it takes the phone's back key for itself.
  await page.locator('#help-popup-modal').waitFor({ state: 'hidden' })
}
