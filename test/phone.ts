import type { BrowserContext, Page } from 'playwright'

/** Makes the pages believe that they run in the app's web view, with a key store that only the "phone" can read. */
export async function insertIntoPhone(context: BrowserContext): Promise<Map<string, string>> {
  const keyStore = new Map<string, string>()
  await context.exposeFunction('phoneKeyStore', (method: string, options: { prefixedKey: string; data?: string }) => {
    const { prefixedKey, data } = options
    if (method === 'internalSetItem') keyStore.set(prefixedKey, data as string)
    if (method === 'internalRemoveItem') return { success: keyStore.delete(prefixedKey) }
    return { data: keyStore.get(prefixedKey) ?? null }
  })
  await context.addInitScript(() => {
    const methods = ['internalGetItem', 'internalSetItem', 'internalRemoveItem'].map((name) => ({
      name,
      rtype: 'promise',
    }))
    Object.assign(window, {
      CapacitorCustomPlatform: { name: 'android', plugins: {} },
      Capacitor: {
        getPlatform: () => 'android',
        PluginHeaders: [
          { name: 'SecureStorage', methods },
          { name: 'App', methods: [{ name: 'addListener', rtype: 'callback' }] },
        ],
        nativeCallback: (_plugin: string, _method: string, { eventName }: { eventName: string }, act: () => void) =>
          addEventListener(`phone ${eventName}`, act),
        nativePromise: (_plugin: string, method: string, options: unknown) =>
          (window as unknown as { phoneKeyStore: (...args: unknown[]) => unknown }).phoneKeyStore(method, options),
      },
    })
  })
  return keyStore
}

/** The phone's own key, which no page shows. */
export const pressBack = (page: Page): Promise<unknown> =>
  page.evaluate(() => dispatchEvent(new Event('phone backButton')))

/** The screen goes dark, as for a call, and the app comes back. In ms: by then a fast device has drawn its page again. */
export async function lockAndUnlock(page: Page, drawn = 1000): Promise<void> {
  await page.evaluate(() => ['pause', 'resume'].map((name) => dispatchEvent(new Event(`phone ${name}`))))
  await page.waitForTimeout(drawn)
}
