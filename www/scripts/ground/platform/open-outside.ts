import { isApp } from './shell.ts'

/** Opens an address beside the app, which stays where it is. */
export async function openOutside(url: string): Promise<void> {
  if (!isApp()) {
    window.open(url, '_blank', 'noopener')
    return
  }
  const { Browser } = await import('@capacitor/browser')
  await Browser.open({ url })
}
