import { errAlert } from '#texts'

/** What the service said to a login. `status` 0: no answer at all; `answer` is absent when it was no JSON. */
export interface LoginReply {
  status: number
  statusText: string
  answer?: unknown
}

type LoginFailure = 'maintenance' | 'notAuthenticated' | 'failed'
type LoginOutcome =
  | { kind: 'loggedIn'; token: string; userID: string }
  /** The account waits for its owner to confirm the e-mail address. */
  | { kind: 'verify' }
  | { kind: 'noAnswer' }
  | { kind: LoginFailure }

const failures: Record<number, LoginFailure> = { 401: 'notAuthenticated', 404: 'notAuthenticated', 500: 'maintenance' }

export function loginOutcome({ status, answer }: LoginReply): LoginOutcome {
  if (status === 0) return { kind: 'noAnswer' }
  if (status < 200 || status > 299) return { kind: failures[status] ?? 'failed' }
  const { authenticationToken: token, user } = (answer ?? {}) as {
    authenticationToken?: unknown
    user?: { userID?: string }
  }
  if (token === 'Verify') return { kind: 'verify' }
  if (typeof token !== 'string' || !token || !user?.userID) return { kind: 'failed' }
  return { kind: 'loggedIn', token, userID: user.userID }
}

/** How each refusal is logged and told. */
export const loginFailures: Record<LoginFailure, { log: string; title: () => string; text: () => string }> = {
  maintenance: {
    log: 'Maintenance Mode: ',
    title: () => errAlert.csMaintenanceModeLoginTitle,
    text: () => errAlert.csMaintenanceModeMessage,
  },
  notAuthenticated: {
    log: 'Failed to authenticate: ',
    title: () => errAlert.csAlertTitleLogin,
    text: () => errAlert.csLoginNotAuthenticated,
  },
  failed: {
    log: 'Failed to authenticate: ',
    title: () => errAlert.csAlertTitleError,
    text: () => errAlert.csLoginFailed,
  },
}
