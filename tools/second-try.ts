import type { Plugin } from 'vite'

/** Stands in the document itself, as no other script may arrive. The pages behind the login are hidden until theirs have run. */
function retryBlankPage(): void {
  const retry = (): void => {
    // In ms: what fails twice in this time will not be mended by a third load.
    const isRepeat = Date.now() - Number(sessionStorage.secondTryAt) < 10_000
    if (isRepeat || !document.body?.hidden) return
    sessionStorage.secondTryAt = Date.now()
    location.reload()
  }
  addEventListener('error', ({ target }) => target instanceof HTMLScriptElement && retry(), true)
  addEventListener('vite:preloadError', retry)
}

/** Now and then Chromium aborts a script that the service worker hands out. The page would stay blank for good. */
export const secondTry = (): Plugin => ({
  name: 'second try',
  apply: 'build',
  transformIndexHtml: () => [{ tag: 'script', children: `(${retryBlankPage})()`, injectTo: 'head' }],
})
