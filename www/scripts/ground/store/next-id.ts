import { ciLogMonitor } from '#config'
import { readEntry, writeEntry } from './entries.ts'
import { CreateMessageLogLocal } from './log.ts'

const firstID = -2

/**
 * The id for the next job made on this device. It counts down and stays until the caller has used it
 * and stores the next one.
 */
export function getNextID(sFunction: string): number {
  const stored = readEntry('nextID')
  if (typeof stored === 'number' && stored) return stored
  writeEntry('nextID', firstID)
  CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    sDetails: 'getNextID',
    sDetails2: `Set nextID to ${firstID} || Called by: ${sFunction}`,
  })
  return firstID
}
