import { ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal, getLocalStore, setStore, storeAsks } from '#store'
import { csOKButton, errAlert, fill } from '#texts'
import { asks } from './asks.ts'
import { loggedBody, type ServiceFailure } from './failure.ts'
import { statusCases } from './statuses.ts'

const isRecord = (text: string): boolean => {
  if (!text.startsWith('{')) return false
  try {
    JSON.parse(text)
    return true
  } catch {
    return false
  }
}

/** A run of failed probes while offline is logged once. */
function isNews({ reply, WSmethod }: ServiceFailure): boolean {
  if (reply.statusText === 'timeout') return true
  if (reply.statusText !== 'error') return false
  if (WSmethod !== 'IsConnectionAlive') return true
  if (getLocalStore('userIsOnline') !== true) return false
  setStore('userIsOnline', false)
  return true
}

const textStatusOf = ({ reply, textStatus }: ServiceFailure): string =>
  isRecord(reply.responseText) ? 'error record' : textStatus

const describe = (failure: ServiceFailure): string =>
  `ex.detail: ${textStatusOf(failure)} | WS method: ${failure.WSmethod} | Status: ${failure.reply.status} | Status text: ${failure.reply.statusText} | Page: ${getLocalStore('sPage')}`

/** Logs that no answer came: the connection is gone or too weak. */
export function logConnectionFailure(failure: ServiceFailure): void {
  if (!isNews(failure)) return
  const { reply, WSmethod } = failure
  CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogWarn,
    sDetails: 'errorHandler',
    sDetails2: `ProxyFailure - ${describe(failure)}`,
    logObject: {
      reply: { ...reply, responseText: loggedBody(reply.responseText) },
      WSmethod,
      textStatus: textStatusOf(failure),
    },
  })
}

/**
 * Deals with a failed request by its status. Returns whether the caller is told: where not, the user has been
 * told or taken to another page.
 */
export async function errorHandler(failure: ServiceFailure, mayAlert = true): Promise<boolean> {
  const { reply, WSmethod } = failure
  const textStatus = textStatusOf(failure)
  logConnectionFailure(failure)
  const found = statusCases.find((one) => one.applies(failure, textStatus))
  if (!found) return true
  failure.logParams = {
    sDetails: `Proxy Failure: ${WSmethod}`,
    sDetails2: `${describe(failure)} | ex.message: ${failure.errorThrown} | Body: ${loggedBody(reply.responseText)}`,
    iInspection: getLocalStore('inspectionID'),
    ...(found.logType === undefined ? {} : { iLogType: found.logType }),
  }
  if (found.logged) CreateMessageLogLocal(failure.logParams)
  if (found.offline) setStore('userIsOnline', false)
  if (found.alert && mayAlert)
    storeAsks.displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleServerError,
      sMessage: fill(errAlert.csAlertServerError, found.alert(reply.status), WSmethod, textStatus),
      sButton: csOKButton,
    })
  if (found.alert || found.offline) asks.setPageLoaded()
  // Where nobody was told, the caller must learn of it.
  return found.act ? found.act(failure) : found.rejects || !mayAlert
}
