import { request } from './gateway.ts'
import { publicCall } from './kinds.ts'
import { shortTimeout } from './timeouts.ts'

/** The user waits for this answer, so a weak signal counts as none after a few seconds. `value` names the occasion. */
export async function isOnline(value: string): Promise<boolean> {
  const call = { kind: publicCall, method: 'IsConnectionAlive', params: { value }, timeout: shortTimeout, quiet: true }
  return (await request(call)).answer !== undefined
}
