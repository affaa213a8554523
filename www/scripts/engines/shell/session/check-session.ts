import { appCall, defaultTimeout, isOnline, request } from '#cloud'
import { ciLogConnection } from '#config'
import { setStore, trace } from '#store'

/**
 * - offline: the service gives no answer that says anything about the session; work goes on with what is on the device.
 * - renewed: the service handed out a fresh token, which is stored.
 * - refused: the user has to log in again.
 */
type Session = 'offline' | 'valid' | 'renewed' | 'refused'

/** Nobody loses his session, and the page he works on, to a weak signal or a service that is down. */
const refusals = [400, 403]

/**
 * No page waits for this, so a slow line gets its time. Does not settle when the gateway has opened the login page or
 * started the page anew.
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
  if (outcome.failure) {
    if (outcome.told) return new Promise(() => {})
    return refusals.includes(outcome.failure.reply.status) ? 'refused' : 'offline'
  }
  const token = outcome.answer.result?.authenticationToken
  if (token === 'OK' || typeof token !== 'string' || !token) return 'valid'
  await setStore('authToken', token)
  trace(word, 'New token acquired', ciLogConnection)
  return 'renewed'
}
