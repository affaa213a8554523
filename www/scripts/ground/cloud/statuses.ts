/** What each kind of failure leads to: the first row that applies decides. */
import { ciLogError, ciLogMonitor } from '#config'
import type { ServiceFailure } from './failure.ts'
import { leaveForLogin } from './session.ts'

interface StatusCase {
  name: string
  applies(failure: ServiceFailure, textStatus: string): boolean
  logType?: number
  /** The gateway logs the failure itself. Otherwise the caller may, with `logParams`. */
  logged?: boolean
  /** For the server-error alert, which also ends the busy state. */
  alert?(status: number): string
  offline?: boolean
  /** Silent login, or the way to the login page. Answers true when the caller shall get the rejection after all. */
  act?(failure: ServiceFailure): Promise<boolean>
  /** Whether the caller learns of it. Where not, the user has been told or taken elsewhere, and the caller's chain ends. */
  rejects: boolean
}

const status =
  (wanted: number) =>
  ({ reply }: ServiceFailure): boolean =>
    reply.status === wanted

export const statusCases: readonly StatusCase[] = [
  {
    name: 'no answer',
    applies: ({ reply }) => (reply.status === 0 && !reply.responseText) || reply.status === 408 || reply.status === 403,
    rejects: true,
  },
  { name: 'bad request', applies: status(400), logType: ciLogMonitor, logged: true, rejects: true },
  {
    name: 'unauthorised',
    applies: status(401),
    logType: ciLogMonitor,
    logged: true,
    act: leaveForLogin,
    rejects: false,
  },
  {
    name: 'failure reported in an answer',
    applies: (_, textStatus) => textStatus.startsWith('Success'),
    logType: ciLogError,
    logged: true,
    rejects: true,
  },
  {
    name: 'not found',
    applies: status(404),
    logType: ciLogError,
    logged: true,
    alert: () => 'Requested page not found - Error 404',
    rejects: false,
  },
  {
    name: 'server error',
    applies: status(500),
    logType: ciLogError,
    logged: true,
    alert: () => 'Internal Server Error 500',
    rejects: false,
  },
  { name: 'maintenance', applies: status(503), logType: ciLogError, offline: true, rejects: true },
  {
    name: 'no JSON',
    applies: (_, textStatus) => textStatus === 'parsererror',
    logType: ciLogError,
    logged: true,
    alert: () => 'Requested JSON parse failed',
    rejects: false,
  },
  {
    name: 'anything else',
    applies: () => true,
    logType: ciLogError,
    logged: true,
    alert: (code) => `Uncaught Error (${code})`,
    rejects: false,
  },
]
