import type { Plugin } from 'vite'

/** Stands in the document itself, as no other script may arrive. What a page fills is hidden until its scripts have run. */
function retryDeadPage(): void {
  /** In ms: what fails twice in this time waits for a better signal. */
  const pause = 10_000
  const retry = (): void => {
    const isRepeat = Date.now() - Number(sessionStorage.lastRetry) < pause
    setTimeout(
      () => {
        if (!document.querySelector('#hideBeforeTranslating[hidden]')) return
        sessionStorage.lastRetry = Date.now()
        location.reload()
      },
      isRepeat ? pause : 0,
    )
  }
  const needed = 'script, [rel=stylesheet]'
  addEventListener('error', ({ target }) => target instanceof Element && target.matches(needed) && retry(), true)
  addEventListener('vite:preloadError', retry)
}

/** Now and then Chromium aborts a script that the service worker hands out. The page would stay dead for good. */
export const secondTry = (): Plugin => ({
  name: 'second try',
  apply: 'build',
  transformIndexHtml: () => [{ tag: 'script', children: `(${retryDeadPage})()`, injectTo: 'head' }],
})
