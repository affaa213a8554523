import { ciLogMonitor, consoleLogType, tableIdent } from '#config'
import { drawTicker } from './counters.ts'
import { readField } from './entries.ts'
import { CreateMessageLogLocal } from './log.ts'

const listeners = new Set<(iTable: number) => void>()

/** Tells of every record that was added or changed: the service does not have it yet. */
export const onStamped = (listener: (iTable: number) => void): void => void listeners.add(listener)

/** The ticker to stamp on a record that is added or changed now; -1 while its table is being synchronised. */
export function getsetCurrentTickCount(iTable: number): number {
  const { ticker, before } = drawTicker(iTable)
  if (iTable !== tableIdent.ciInspectionLogTable)
    CreateMessageLogLocal({
      iLogType: ciLogMonitor,
      iConsoleLogType: consoleLogType.ciLogInfo,
      bOnlyInConsoleLogs: true,
      iInspection: readField('inspectionID').value as number | null,
      sDetails: 'GetSetSynchinspectionTickCount',
      sDetails2: `Table: ${iTable} | currentbrowserTicker: ${before.browserTicker} | currentserverTicker: ${before.serverTicker} | synchInProgress: ${before.synchInProgress} | At synch: ${ticker}`,
    })
  for (const tell of listeners) tell(iTable)
  return ticker
}
