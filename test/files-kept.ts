import type { Page } from 'playwright'

/** In ms, on a busy machine. */
const patience = 45_000

/** Whether the worker that keeps the app's files is in charge of the page. */
const isKept = (page: Page): Promise<boolean> =>
  page.evaluate(async (patience) => {
    const { serviceWorker } = navigator
    const inCharge = async () => {
      await serviceWorker.ready
      if (!serviceWorker.controller)
        await new Promise((done) => serviceWorker.addEventListener('controllerchange', done, { once: true }))
      return true
    }
    return Promise.race([inCharge(), new Promise<boolean>((done) => setTimeout(done, patience, false))])
  }, patience)

/** Settles when the device keeps the app's files. What a busy first visit did not finish, the next one does. */
export async function filesAreKept({ page }: { page: Page }): Promise<void> {
  if (await isKept(page)) return
  console.error('The first visit has not kept the files of the app')
  await page.reload()
  if (!(await isKept(page))) throw new Error('The device does not keep the files of the app')
}
