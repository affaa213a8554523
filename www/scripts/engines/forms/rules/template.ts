import { tableName } from '#config'
import { ask, refreshBlock } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, traced } from '#store'
import {
  csChangeConfirmTitle,
  csConfirmChange,
  csConfirmReset,
  csConfirmUnset,
  csResetConfirmTitle,
  fill,
  inEnglish,
  insideSentence,
  thisOne,
  usefulPhrases,
} from '#texts'
import { asks } from '../asks.ts'
import { entryValue, selectedEntry } from '../lists/entry.ts'
import { performQuietly } from '../perform.ts'
import { markSaveComplete, release } from '../save/complete.ts'
import type { SaveJob } from '../save/control-save.ts'
import { showSaved } from '../save/titles.ts'
import { recordOr } from '../target.ts'

type Question = readonly [title: string, message: string]

/**
 * What to ask before a template is applied: nothing for a circuit that has none. An unset circuit holds an empty text,
 * which differs from none, so unsetting it again asks nothing either.
 */
export function templateQuestion(current: string | null, chosen: string | null, name: string): Question | undefined {
  const circuit = insideSentence(usefulPhrases.csCircuit)
  const template = insideSentence(usefulPhrases.csCircuitTemplate)
  if (current !== chosen) return current ? [csChangeConfirmTitle, fill(csConfirmChange, template)] : undefined
  if (!name)
    return [
      csResetConfirmTitle,
      fill(csConfirmUnset, inEnglish('circuit details', usefulPhrases.details), thisOne(circuit)),
    ]
  return [csResetConfirmTitle, fill(csConfirmReset, circuit, inEnglish('default', template), `'${name}'`)]
}

type Request = Parameters<typeof asks.setMasterDetailsLocal>[0]

/** Copies a template into a record and shows it. */
export async function setMasterRecord(request: Request, callback: () => void): Promise<void> {
  await asks.setMasterDetailsLocal(request)
  callback()
  showSaved()
}

function showOwnTemplate(): void {
  release()
  refreshBlock()
}

/** Applies the chosen template to the circuit; the blank entry takes it away. */
export async function chooseMasterRecordChange(job: SaveJob): Promise<boolean> {
  const { control } = job
  const entry = selectedEntry(control)
  const iMasterID = entryValue(entry) || null
  const iSlaveID = recordOr(control.id, 'circuitID')
  const circuit = iSlaveID
    ? await getIDBStoreFromPrimaryKeyP('circuit', iSlaveID).catch(traced('chooseMasterRecordChange'))
    : undefined
  const current = (circuit?.circuitMasterID ?? null) as string | null
  const question = templateQuestion(current, iMasterID, entry?.textContent?.trim() ?? '')
  if (question && !(await ask(...question))) {
    showOwnTemplate()
    return false
  }
  const { csCircuitTable } = tableName
  const request: Request = {
    iMasterID,
    sMasterTable: csCircuitTable,
    iSlaveID,
    slaveItem: circuit ?? {},
    sSlaveTable: csCircuitTable,
    iInspection: getLocalStore('inspectionID'),
  }
  const isApplied = await performQuietly('chooseMasterRecordChange', () =>
    setMasterRecord(request, () => markSaveComplete(job)),
  )
  if (!isApplied) showOwnTemplate()
  return isApplied
}
