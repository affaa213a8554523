import { type LogParams, maskedText } from '#store'
import type { Reply } from './transport.ts'

/** Why a request has no answer. Callers complete `logParams` with a type and log it. */
export class ServiceFailure extends Error {
  readonly WSmethod: string
  readonly reply: Reply
  /** "error", "timeout", "abort", "parsererror", "MaintenanceMode" or "Success Error: ..." */
  readonly textStatus: string
  readonly errorThrown: unknown
  logParams: LogParams = {}

  constructor(WSmethod: string, reply: Reply, textStatus: string, errorThrown: unknown) {
    super(`${WSmethod}: ${textStatus} ${reply.status}`)
    this.WSmethod = WSmethod
    this.reply = reply
    this.textStatus = textStatus
    this.errorThrown = errorThrown
  }
}

/** Characters of an error page that are worth keeping in the log. */
const bodyLimit = 2000
export const loggedBody = (text: string): string => maskedText(text.slice(0, bodyLimit))
