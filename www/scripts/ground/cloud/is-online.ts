import { asks } from './asks.ts'
import { logConnectionFailure } from './error-handler.ts'
import { request } from './gateway.ts'
import { publicCall } from './kinds.ts'
import { shortTimeout } from './timeouts.ts'

/**
 * Whether the service can be reached now. Always settles and never alerts. The user waits for this answer, so a weak
 * signal counts as none after a few seconds; where he cannot go on without the service, pass a longer time-out.
 * `value` tells the service the occasion.
 */
export async function isOnline(value: string, timeout = shortTimeout): Promise<boolean> {
  const call = { kind: publicCall, method: 'IsConnectionAlive', params: { value }, timeout, quiet: true }
  const { failure } = await request(call)
  // The login itself reports a maintenance, so it must not be taken for a lost connection where the user logs in.
  if (!failure || (failure.textStatus === 'MaintenanceMode' && asks.onLoginPage())) return true
  logConnectionFailure(failure)
  return false
}
