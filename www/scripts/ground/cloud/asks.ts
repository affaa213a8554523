import { late } from '#base'

/** What the gateway asks of the shell. Alerts are asked for through `storeAsks`. */
export const asks = {
  /** The app's silent login. "renewed": a fresh token is stored. "noCredentials": nothing was sent. "ended": it has told the user. */
  loginAuto: late<() => Promise<'renewed' | 'noCredentials' | 'ended'>>('loginAuto'),
  /** Ends the session and opens the login page. */
  ReturnToLogin: late<(reason: string) => unknown>('ReturnToLogin'),
  /** Forgets the credentials that the app keeps. */
  removeKeystore: late<(reason?: string) => unknown>('removeKeystore'),
  PageLoad: late<() => unknown>('PageLoad'),
  /** Ends the busy state. */
  setPageLoaded: late<() => void>('setPageLoaded'),
  onLoginPage: late<() => boolean>('onLoginPage'),
  /** The progress line of a table in the sync dialog. */
  updateParaOnModal:
    late<(syncIdentifier: string, countName: string, controlName: string, text: string) => unknown>(
      'updateParaOnModal',
    ),
}
