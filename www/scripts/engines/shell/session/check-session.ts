import { appCall, defaultTimeout, isOnline, request } from '#cloud'
import { ciLogConnection } from '#config'
import { setStore, trace } from '#store'

/**
 * - offline: the service gives no answer that says anything about the session; work goes on with what is on the device.
 * - renewed: the service handed out a fresh token, which is stored.
 */
type Session = 'offline' | 'valid' | 'renewed'

/**
 * No page waits for this, so a slow line gets its time. Does not settle when the session has ended: the gateway opens
 * the login page or logs in again and starts the page anew. Nobody loses his session to a service that is down.
 */
export async function checkSession(word: string, tokenWord = word): Promise<Session> {
  if (!(await isOnline(word, defaultTimeout))) return 'offline'
  trace(word, 'IsTokenValid called', ciLogConnection)
  const outcome = await request<{ authenticationToken?: unknown } | null>({
    kind: appCall,
    method: 'IsTokenValid',
    params: { value: tokenWord },
    background: true,
  })
  if (outcome.failure) return outcome.told ? new Promise(() => {}) : 'offline'
  const token = outcome.answer.result?.authenticationToken
  if (token === 'OK' || typeof token !== 'string' || !token) return 'valid'
  await setStore('authToken', token)
  trace(word, 'New token acquired', ciLogConnection)
  return 'renewed'
}
