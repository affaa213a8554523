import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { field, footer, openApplianceJob } from './appliance-job.ts'
import { goTo } from './condition-report.ts'
import { faults } from './faults.ts'
import { createInsulationJob, leaveCellar, row, rows } from './insulation-job.ts'
import { arrive } from './new-job.ts'
import { choose, photo, sizeOf } from './pictures.ts'

const expectNames = (page: Page, names: string[]) =>
  expect.poll(() => rows(page).locator('.nameCell').allTextContents()).toEqual(names)
const yes = (page: Page) => page.getByRole('button', { name: 'Yes' }).click()

async function act(page: Page, name: string, entry: string): Promise<void> {
  await row(page, name).locator('[data-menu="actions"]').click()
  await row(page, name).getByRole('menuitem', { name: entry }).click()
}

async function search(page: Page, box: string, text: string): Promise<void> {
  await page.fill(box, text)
  if (text) await page.press(box, 'Enter')
}

/** The menus of a phone are folded. */
const follow = (page: Page, link: string) =>
  page.evaluate((selector) => document.querySelector<HTMLElement>(selector)?.click(), link)

async function openAssetDialog(page: Page): Promise<void> {
  await page.locator('.display-newlink-asset-modal').click()
  await page.fill('#assetOwner-focus', 'Wex & Sons')
  await page.locator('#asset-name-focus').focus()
}

async function typeOther(page: Page, list: string, text: string): Promise<void> {
  await page.selectOption(`#${list}-focus`, 'Other')
  await page.fill(`#${list}-other-focus`, text)
}

test.each([1440, 390])(
  'assets are added to a job in the cellar and kept in the register, at %i pixels',
  async (width) => {
    const { page, offline, screenshot, device, standin } = await openApp({
      user: 'owner',
      width,
      height: width > 900 ? 900 : 844,
    })
    const look = async (name: string) => {
      expect(await faults(page), name).toEqual([])
      await screenshot(`assets-${name}-${width}`)
    }
    const pump = "St Mary's <pump>"
    await createInsulationJob({ page, standin })
    await page.locator('.display-newlink-asset-modal').waitFor()
    await look('none')
    await offline(true)

    await openAssetDialog(page)
    await page.fill('#asset-name-focus', pump)
    await page.fill('#assetNo-focus', 'P-1')
    await page.selectOption('#assetType-focus', 'Motor')
    await typeOther(page, 'assetloc1', "King's Weir")
    await typeOther(page, 'assetloc2', 'Basement')
    await look('new')
    await page.dblclick('.new-asset-submit')
    await expectNames(page, [pump])

    // The places of the owner's first asset are offered for his second; a text that was put out of sight does not count.
    await openAssetDialog(page)
    await page.fill('#asset-name-focus', pump.toUpperCase())
    await typeOther(page, 'assetloc1', 'Mistake')
    await page.selectOption('#assetloc1-focus', "King's Weir")
    await page.selectOption('#assetloc2-focus', 'Basement')
    await look('second')
    await page.click('.newlink-asset-submit')
    await page.getByRole('button', { name: 'No', exact: true }).click()
    await page.fill('#asset-name-focus', 'Feeder')
    await page.click('.newlink-asset-submit')
    await expectNames(page, ['Feeder', pump])
    expect(await row(page, 'Feeder').textContent()).toContain("King's Weir, Basement")
    await look('job')

    await row(page, 'Feeder').locator('.nameCell').click()
    await page.locator('[id*="*assetName*"]').fill('Feeder cable')
    await page.locator('[id*="*serialNo*"]').fill('SN 77')
    await page.locator('#tleFormHeader', { hasText: 'Feeder cable' }).waitFor()
    await look('form')
    await page.locator('.backtoAssetsTable:visible').click()
    await row(page, 'SN 77').locator('.delete-button').click()
    await yes(page)
    await expectNames(page, [pump])

    await openAssetDialog(page)
    await page.check('#rad-chooseAsset')
    await page.selectOption('#assetsddl-focus', { label: `${pump} P-1` })
    await page.click('.newlink-asset-submit')
    await page.getByText('This asset is in the job already.').waitFor()
    await look('link')
    await page.selectOption('#assetsddl-focus', { label: 'Feeder cable' })
    await page.click('.newlink-asset-submit')
    await expectNames(page, ['Feeder cable', pump])

    await follow(page, '.changePageAAT')
    await page.locator('#JsPlaceHolder160 table').waitFor()
    await act(page, pump, 'Copy')
    await expectNames(page, ['Feeder cable', pump, `${pump} Copy`])
    await look('register')
    await search(page, '#AssetNameSearchInput', "mary's")
    await expectNames(page, [pump, `${pump} Copy`])
    await act(page, `${pump} Copy`, 'Delete')
    await yes(page)
    await expectNames(page, [pump])
    await act(page, pump, 'Archive')
    await page.getByText('Nothing matches').waitFor()
    await follow(page, '.changePageAATA')
    await expectNames(page, [pump])
    await row(page, pump).locator('.nameCell').click()
    await expect.poll(() => page.locator('[id*="*assetNo*"]').first().inputValue()).toBe('P-1')
    await look('archived')
    await page.locator('.backtoALLAssetsTable:visible').click()
    await act(page, pump, 'Restore')
    await expectNames(page, [])

    await leaveCellar(page, offline)
    const other = await device({ user: 'engineer' })
    await arrive(other.page)
    await other.page.getByText('Pump house').first().click()
    await goTo(other.page, 'Assets and Tests')
    await expectNames(other.page, ['Feeder cable', pump])
  },
)

test('an observation names an asset of the job and one of its tests', async () => {
  const { page, standin } = await openApp({ user: 'owner' })
  await createInsulationJob({ page, standin })
  for (const name of ['Motor 1', 'Motor 2']) {
    await openAssetDialog(page)
    await page.fill('#asset-name-focus', name)
    await page.click('.new-asset-submit, .newlink-asset-submit')
    await row(page, name).waitFor()
  }
  await row(page, 'Motor 2').locator('[id$="*Test"]').click()
  await page.locator('#JsPlaceHolder156 table').waitFor({ state: 'attached' })
  await page.click('.display-new-test-modal')
  await page.locator('.dialog input[type="text"]').first().fill('Winding U')
  await page.click('.new-test-submit')
  await page.locator('.dialog:not([hidden])').waitFor({ state: 'detached' })
  await goTo(page, 'All Observations')
  await page.locator('.addObs').first().click()
  await rows(page).locator('[id*="*obsBoardID*"]').click()
  await page.selectOption('.ddlObsAsset', { label: 'Motor 2' })
  await page.selectOption('.ddlObsTest', { label: 'Winding U' })
  await page.locator('.dialog .btn-blue:visible').click()
  await rows(page).getByText('Winding U').click()
  const offered = (list: string) => page.locator(`${list}:visible option`).allTextContents()
  const chosen = () =>
    page.locator('.ddlObsAsset:visible, .ddlObsTest:visible').locator('option:checked').allTextContents()
  await expect.poll(chosen).toEqual(['Motor 2', 'Winding U'])
  expect(await offered('.ddlObsAsset')).toEqual(['', 'Motor 1', 'Motor 2'])
  await page.locator('.dialog .btn-blue:visible').click()

  await rows(page).locator('.nameCell').click()
  await page.locator('#JsPlaceHolder60').waitFor()
  await page.reload()
  await expect.poll(chosen).toEqual(['Motor 2', 'Winding U'])
  await page.selectOption('.ddlObsAsset:visible', { label: 'Motor 1' })
  await expect.poll(() => offered('.ddlObsTest')).toEqual([''])
})

test.each([1440, 390])('appliances and test groups are searched, copied and deleted, at %i pixels', async (width) => {
  const { page, offline, screenshot, device } = await openApp({
    user: 'engineer',
    width,
    height: width > 900 ? 900 : 844,
    seeds: { appliances: 9 },
  })
  const look = async (name: string) => {
    await screenshot(`assets-${name}-${width}`)
    expect(await faults(page), name).toEqual([])
  }
  await openApplianceJob(page, 'School appliances')
  await footer(page, 'List')
  await expect.poll(() => rows(page).count()).toBe(9)
  await row(page, 'MG0002').locator('[data-menu="actions"]').click()
  await choose(page.getByRole('menuitem', { name: 'photo' }), await photo(page, 400, 300))
  await expect.poll(() => sizeOf(row(page, 'MG0002').locator('img'))).toBe('120 x 90')
  await look('appliances')
  await offline(true)
  await search(page, '#PATAssetNameSearchInput', "teacher's")
  await expectNames(page, ['MG0004', 'MG0009'])
  await search(page, '#PATAssetLocationSearchInput', 'staff')
  await act(page, 'MG0004', 'Copy')
  await expectNames(page, ['MG0004', 'MG0004 - Copy'])
  await act(page, 'MG0004 - Copy', 'Copy')
  await expectNames(page, ['MG0004', 'MG0004 - Copy', 'MG0004 - Copy - Copy'])
  expect(await rows(page).locator('.PATStatus').allTextContents()).toEqual(['Pass', '-', '-'])
  await look('copies')
  await act(page, 'MG0004', 'Delete')
  await yes(page)
  await expectNames(page, ['MG0004 - Copy', 'MG0004 - Copy - Copy'])

  await row(page, 'MG0004 - Copy').getByText("Teacher's projector").click()
  await expect.poll(() => field(page, 'assetNo').inputValue()).toBe('MG0004 - Copy')

  await follow(page, '.changePageTG')
  await expectNames(page, ['EL1', 'RCD', 'SC1', 'SC2'])
  await act(page, 'SC1', 'Copy')
  await act(page, 'RCD', 'Delete')
  await yes(page)
  await expectNames(page, ['EL1', 'SC1', 'SC1 - Copy', 'SC2'])
  await look('groups')
  await search(page, '#PATTGClassSearchInput', 'class ii')
  await expectNames(page, ['SC2'])
  await row(page, 'SC2').locator('.nameCell').click()
  await expect.poll(() => page.locator('input[id*="*testGroupShortname*"]').inputValue()).toBe('SC2')

  await leaveCellar(page, offline)
  const office = await device({ user: 'owner' })
  await openApplianceJob(office.page, 'School appliances')
  await footer(office.page, 'List')
  await search(office.page, '#PATAssetNameSearchInput', 'mg0004')
  await expectNames(office.page, ['MG0004 - Copy', 'MG0004 - Copy - Copy'])
  await follow(office.page, '.changePageTG')
  await expectNames(office.page, ['EL1', 'SC1', 'SC1 - Copy', 'SC2'])
})

test('a long list of appliances is worked by keyboard and comes back at the appliance that was left', async () => {
  const { page } = await openApp({ user: 'engineer', seeds: { appliances: 200 } })
  const isInSight = (name: string) =>
    row(page, name).evaluate((element) => {
      const { x, y, height } = element.getBoundingClientRect()
      return element.contains(document.elementFromPoint(x + 20, y + height / 2))
    })
  await openApplianceJob(page, 'School appliances')
  await footer(page, 'List')
  await row(page, 'MG0150').locator('td.sticky').focus()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expect.poll(() => field(page, 'assetNo').inputValue()).toBe('MG0151')
  await footer(page, 'List')
  await expect.poll(() => isInSight('MG0151')).toBe(true)
})
