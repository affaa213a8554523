import type { Browser } from 'playwright'
import { expect, inject, test } from 'vitest'
import { openApp } from './app.ts'
import { measures } from './measures.ts'
import { openUnwatched } from './unwatched-page.ts'

// Other than the speeds they do not depend on the machine. The login page gets every text of the app as soon as one file
// takes the imported texts apart, as in `const { fill } = texts`; `texts.fill` brings one.
test.each(measures.filter(({ unit }) => unit === 'kB'))('$what: at most $promised kB', async ({ run, promised }) => {
  const size = await run({ open: openApp, app: inject('appFolder'), slowdown: 1 })
  expect(size).toBeLessThanOrEqual(promised)
})

test('no page of a measurement is left open to slow down the next one', async () => {
  const { context, standin } = await openApp()
  const session = await (context.browser() as Browser).newBrowserCDPSession()
  const pages = async () => {
    const { targetInfos } = await session.send('Target.getTargets')
    return targetInfos.filter(({ type }) => type === 'page').length
  }
  await openUnwatched(context, standin, { slowdown: 1 })
  expect(await pages()).toBe(2)
  await context.close()
  await expect.poll(pages).toBe(0)
})
