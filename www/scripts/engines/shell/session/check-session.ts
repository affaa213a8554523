import { getAjaxP, getAjaxPublicP, ServiceFailure } from '#cloud'
import { ciLogConnection } from '#config'
import { setStore } from '#store'
import { tell } from './log.ts'

/**
 * - offline: the service gives no answer or is in maintenance; work goes on with what is on the device.
 * - renewed: the service handed out a fresh token, which is stored.
 * - refused: the user has to log in again.
 */
export type Session = 'offline' | 'valid' | 'renewed' | 'refused'

/** `word` names the occasion to the service. */
export const isReachable = (word: string): Promise<boolean> =>
  getAjaxPublicP('IsConnectionAlive', { value: word }).then(
    () => true,
    () => false,
  )

/** Statuses of a signal that dropped between the two questions, or of a service that just closed. */
const noAnswer = [0, 408, 503]

export async function checkSession(word: string, tokenWord = word): Promise<Session> {
  if (!(await isReachable(word))) return 'offline'
  tell(ciLogConnection, word, 'IsTokenValid called')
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
  tell(ciLogConnection, word, 'New token acquired')
  return 'renewed'
}
