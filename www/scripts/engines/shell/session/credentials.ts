import { isApp } from '#platform'
import type { Credentials } from './post-login.ts'

/**
 * The app build keeps the last login in the platform's secure key store and nowhere else. In a browser the same
 * library writes to plain storage, so the browser build never comes here.
 */
async function keyStore() {
  const [{ SecureStorage }, { Device }] = await Promise.all([
    import('@aparajita/capacitor-secure-storage'),
    import('@capacitor/device'),
  ])
  const [{ platform, model }, { identifier }] = await Promise.all([Device.getInfo(), Device.getId()])
  return { SecureStorage, entry: `${platform}${model}${identifier}` }
}

/** A key store that refuses only means that the user types his password again next time. */
export async function keepCredentials({ userName, password }: Credentials): Promise<void> {
  try {
    const { SecureStorage, entry } = await keyStore()
    await SecureStorage.set(entry, { userName, password })
  } catch (error) {
    console.warn('The credentials could not be kept', error)
  }
}

/** Rejects when there are none or the key store fails. */
export async function readCredentials(): Promise<Credentials> {
  const { SecureStorage, entry } = await keyStore()
  const { userName, password } = ((await SecureStorage.get(entry)) ?? {}) as Partial<Credentials>
  if (!userName || !password) throw new Error('No credentials are kept on this device')
  return { userName, password }
}

/** A silent login with the old name or password would fail, and count against the user's account. */
export async function keepNewCredentials(changed: Partial<Credentials>): Promise<void> {
  const kept = isApp() && (await readCredentials().catch(() => undefined))
  if (kept) await keepCredentials({ ...kept, ...changed })
}

export async function forgetCredentials(): Promise<void> {
  try {
    const { SecureStorage, entry } = await keyStore()
    await SecureStorage.remove(entry)
  } catch (error) {
    console.warn('The credentials could not be removed', error)
  }
}
