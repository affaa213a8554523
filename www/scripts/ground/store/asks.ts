import { late } from '#base'

/** An alert of its own. Texts are markup: escape what comes from outside (`fill` does). */
interface AlertParams {
  sTitleSpn?: string
  sMessage: string
  sButton?: string
  sOKAlertFunction?: () => void
}

/** What the service answered to a request. */
export interface ServiceAnswer<T = unknown> {
  sType: 'WS'
  result: T
}

/** What the store asks of the rooms above it. */
export const asks = {
  displayAlertMessage: late<(params: AlertParams) => unknown>('displayAlertMessage'),
  /** Wipes the device after a database that cannot be opened. */
  clearAllLocalData: late<(params: { clearLS: boolean }) => unknown>('clearAllLocalData'),
  /** Another page has opened another job than this one shows: the user is told, and the page starts anew. */
  leaveJob: late<() => unknown>('leaveJob'),
  /** Always settles: a download that the gateway ends with an alert of its own is a failed one here. */
  downloadTable:
    late<(method: string, params: Record<string, unknown>, timeout: number) => Promise<ServiceAnswer>>('downloadTable'),
  /** Stores a download answer and gives the stored value, rows that the user made meanwhile included. */
  onReturnDetails: late<(answer: unknown, sStore: string) => unknown>('onReturnDetails'),
}
