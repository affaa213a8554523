import type { Page } from 'playwright'

/** Settles when the worker that keeps the app's files is in charge of the page. */
export const filesAreKept = ({ page }: { page: Page }): Promise<void> =>
  page.evaluate(async () => {
    await navigator.serviceWorker.ready
    if (!navigator.serviceWorker.controller)
      await new Promise((done) => navigator.serviceWorker.addEventListener('controllerchange', done, { once: true }))
  })
