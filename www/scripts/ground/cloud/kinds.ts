/** The three families of calls and what each adds to a request. */
import { gcs_connection, gcs_mobileConnection, gcs_reportConnection } from '#config'
import { GetConnectionInfo } from '#platform'
import { getLocalStore } from '#store'
import { asks } from './asks.ts'
import { defaultTimeout, reportTimeout } from './timeouts.ts'

type Params = Record<string, unknown>

export interface Kind {
  /** The operation's name in the log. */
  name: string
  prefix: string
  /** Carries the session token. */
  session: boolean
  added(method: string): Params
  timeout(wanted: number | undefined): number
}

// A user id that is not stored is left out of the JSON text.
const userID = (): unknown => getLocalStore('userID') ?? undefined
const device = (): Params => ({ gDevice: getLocalStore('deviceID'), userID: userID() })

export const publicCall: Kind = {
  name: 'getAjaxPublicP',
  prefix: gcs_connection,
  session: false,
  // The service decides by the user whether it is closed for him.
  added: (method) =>
    method === 'IsConnectionAlive' && !asks.onLoginPage() ? { gDevice: null, userID: userID() } : { gDevice: null },
  timeout: (wanted) => wanted || defaultTimeout,
}

export const appCall: Kind = {
  name: 'getAjaxP',
  prefix: gcs_mobileConnection,
  session: true,
  added: () => ({ ...device(), connInfo: GetConnectionInfo() }),
  timeout: (wanted) => wanted || defaultTimeout,
}

export const reportCall: Kind = {
  name: 'getAjaxReportP',
  prefix: gcs_reportConnection,
  session: true,
  added: device,
  timeout: () => reportTimeout,
}
