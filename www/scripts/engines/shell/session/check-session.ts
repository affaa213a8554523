import { defaultTimeout, getAjaxP, isOnline, ServiceFailure } from '#cloud'
import { ciLogConnection } from '#config'
import { setStore, trace } from '#store'

/**
 * - offline: the service gives no answer or is in maintenance; work goes on with what is on the device.
 * - renewed: the service handed out a fresh token, which is stored.
 * - refused: the user has to log in again.
 */
export type Session = 'offline' | 'valid' | 'renewed' | 'refused'

/** Statuses of a signal that dropped between the two questions, or of a service that just closed. */
const noAnswer = [0, 408, 503]

export async function checkSession(word: string, tokenWord = word): Promise<Session> {
  if (!(await isOnline(word, defaultTimeout))) return 'offline'
  trace(word, 'IsTokenValid called', ciLogConnection)
  let token: unknown
  try {
    const { result } = await getAjaxP('IsTokenValid', { value: tokenWord })
    token = (result as { authenticationToken?: unknown } | null)?.authenticationToken
  } catch (failure) {
    // Nobody loses his session, and the page he works on, to a weak signal.
    return failure instanceof ServiceFailure && noAnswer.includes(failure.reply.status) ? 'offline' : 'refused'
  }
  if (token === 'OK' || typeof token !== 'string' || !token) return 'valid'
  await setStore('authToken', token)
  trace(word, 'New token acquired', ciLogConnection)
  return 'renewed'
}
