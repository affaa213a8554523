import { isApp } from './shell.ts'

/** A window of its own, as large as the page. A document that is opened again finds the window that it has. */
function openNamed(url: string, name: string): void {
  const view = window.open(url, name, `width=${innerWidth},height=${innerHeight},scrollbars=no`)
  if (!view) return
  view.opener = null
  view.focus()
}

/** Opens an address beside the app, which stays where it is. */
export async function openOutside(url: string, name?: string): Promise<void> {
  if (!isApp()) {
    if (name) openNamed(url, name)
    else window.open(url, '_blank', 'noopener')
    return
  }
  const { Browser } = await import('@capacitor/browser')
  await Browser.open({ url })
}
