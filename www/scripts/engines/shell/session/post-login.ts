import { defaultTimeout } from '#cloud'
import { gcs_backEnd } from '#config'
import type { LoginReply } from './login-outcomes.ts'

export interface Credentials {
  userName: string
  password: string
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** The one request that does not pass the gateway: a refusal here must not start another login. */
export async function postLogin(credentials: Credentials): Promise<LoginReply> {
  try {
    const response = await fetch(`${gcs_backEnd}.auth/customAuth/login`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json; charset=UTF-8', 'ZUMO-API-VERSION': '2.0.0' },
      body: JSON.stringify(credentials),
      cache: 'no-store',
      signal: AbortSignal.timeout(defaultTimeout),
    })
    const { status, statusText } = response
    return { status, statusText, answer: parsed(await response.text()) }
  } catch {
    return { status: 0, statusText: '' }
  }
}
