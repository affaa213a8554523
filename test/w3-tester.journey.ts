import type { BrowserContext } from 'playwright'
import { expect, test } from 'vitest'
import { tableIdent } from '#config'
import { within } from '../standin/disk.ts'
import { tableOf } from '../standin/sync/tables.ts'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { insertIntoPhone } from './phone.ts'

/** In the cellar the tester is near, the service is not. The pages themselves are on the device. */
const setSignal = (context: BrowserContext, isThere: boolean) =>
  isThere
    ? context.unroute('**')
    : context.route('**', (route, request) =>
        request.method() === 'POST' && !request.url().includes('/testers/') ? route.abort() : route.continue(),
      )

test('a board is tested without a signal, the tester is lost and regained, readings and log reach the service', async () => {
  const app = await openApp({ width: 390, height: 844, hasTesters: true })
  const { page, context, standin } = app
  const tester = standin.testers.w3
  tester.switchOn()
  await insertIntoPhone(context)
  await context.clock.install()
  // The page was opened before the clock was installed; loading it again starts its scripts under
  // that clock.
  await page.reload()
  await app.login('owner')
  await openReport(page)
  await goTo(page, 'Boards')
  await page.locator('.cell-link[id$="*Circuit"]').last().tap()

  const menu = page.locator('#KZRbtnBrowserSmall')
  const isLinked = (word: string) => expect.poll(() => menu.textContent()).toBe(`KZR ${word}`)
  await menu.tap()
  await page.getByText(tester.name).tap()
  await page.getByText('KZR found').waitFor()
  await page.clock.runFor(9000)
  await isLinked('connected')
  await setSignal(context, false)

  /** The circuits have readings of the last inspection. */
  const measure = async (circuit: string, phase: string, ohms: string) => {
    tester.settings.Circuit.value = circuit
    tester.settings.Phase.value = phase
    tester.settings.Value.value = `${ohms} Ω`
    tester.keys.Test()
    await page.tap('#announced button')
    await page.getByText('Would you like to save the changes?').waitFor()
    await page.getByRole('button', { name: 'Yes' }).tap()
    // The row's text runs circuit and phase together: circuit 2 on phase L3 is sought as 2L3.
    const row = page.locator('#JsPlaceHolder131 tbody tr', { hasText: `${circuit}${phase}` })
    await expect.poll(() => row.locator('[id*="*circuitMaxMeasEarthFaultLoopImp*"]').textContent()).toBe(ohms)
  }
  await measure('1', 'L1', '0.31')
  tester.switchOff()
  await isLinked('disconnected')
  // Nobody taps the menu in this stretch: the link has to come back by itself.
  await page.clock.runFor(60_000)
  tester.switchOn()
  await page.clock.runFor(30_000)
  await isLinked('connected')
  await measure('2', 'L3', '0.42')

  const { service } = standin
  // Keeps just the two values measured here, so readings of the last inspection do not count.
  const sent = () =>
    [...service.books(1).shelf(tableOf(tableIdent.ciCircuitTable), 1001).rows.values()].flatMap(
      ({ circuitMaxMeasEarthFaultLoopImp: reading }) => (['0.31', '0.42'].includes(String(reading)) ? [reading] : []),
    )
  const log = () => (within(service.disk, 'company 1').read('tester results') as unknown[] | undefined)?.length ?? 0
  // Nothing may have arrived yet, or the later arrival would prove nothing about the returned
  // signal.
  expect([sent(), log()]).toEqual([[], 0])
  await setSignal(context, true)
  await page.bringToFront()
  await page.clock.fastForward(60_000)
  await expect.poll(() => sent().sort()).toEqual(['0.31', '0.42'])
  await menu.tap()
  await page.getByText('Show result history').tap()
  await page.getByRole('button', { name: 'Back-up result logs to cloud' }).tap()
  await expect.poll(log).toBe(2)
})
