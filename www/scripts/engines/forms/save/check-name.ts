import { htmlEscape, isCellId, partOf } from '#base'
import type { Mark } from '#config'
import { refreshBlock } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { called, usefulPhrases } from '#texts'
import { valueIn } from '../entry-types.ts'
import { getcircuitName } from '../lists/circuit-name.ts'
import { recordOr } from '../target.ts'
import { forgetTyped } from '../typed.ts'
import type { NameKind } from './duplicates.ts'
import { mayUseName } from './may-use-name.ts'

/** Controls that hold a name: the kind, and the keys of the record and of what it must be unique in. */
const named = [
  { mark: 'dupJobName', kind: 'job', noun: usefulPhrases.csJob, own: 'inspectionID' },
  { mark: 'dupBoardName', kind: 'board', noun: usefulPhrases.csBoard, own: 'boardID' },
  { mark: 'dupCircuitName', kind: 'circuit', noun: usefulPhrases.csCircuit, own: 'circuitID', parent: 'boardID' },
  { mark: 'dupRcdName', kind: 'RCD', noun: usefulPhrases.csRCD, own: 'rcdid', parent: 'boardID' },
  { mark: 'dupTIName', kind: 'test instrument', noun: usefulPhrases.csTestInstrument, own: 'testInstrumentID' },
  {
    mark: 'dupcircuitDefName',
    kind: 'circuit template',
    noun: usefulPhrases.csCircuitTemplate,
    own: 'circuitMasterID',
  },
] as const satisfies readonly { mark: Mark; kind: NameKind; noun: string; own: string; parent?: string }[]
type Named = (typeof named)[number]

export const nameKindOf = (control: HTMLElement): Named | undefined =>
  named.find(({ mark }) => control.classList.contains(mark))

/** A circuit is named by two controls; in a table the other half is in the record. */
async function circuitName(control: HTMLElement): Promise<string> {
  const isNumber = partOf(control.id, 'field') === 'circuitNo'
  if (isCellId(control.id)) {
    const record = await getIDBStoreFromPrimaryKeyP('circuit', recordOr(control.id, 'circuitID'))
    const value = valueIn(control)
    return isNumber
      ? getcircuitName(value, record?.circuitPhase as string | null)
      : getcircuitName(record?.circuitNo as string | null, value)
  }
  const last = (field: string): string => {
    const half = [...document.querySelectorAll<HTMLElement>('.dupCircuitName')].findLast(({ id }) => id.includes(field))
    return half ? valueIn(half) : ''
  }
  return getcircuitName(last('circuitNo'), last('circuitPhase'))
}

/** Asks when another record has the name already. False: the user wants another name, and sees the stored one again. */
export async function chkDupName(control: HTMLElement, kind: Named): Promise<boolean> {
  const value = valueIn(control)
  if (!value) return true
  const name = kind.kind === 'circuit' ? await circuitName(control).catch(() => value) : value
  const request = {
    dupName: htmlEscape(name),
    sTable: kind.kind,
    iID: recordOr(control.id, kind.own),
    iParent: 'parent' in kind ? getLocalStore(kind.parent) : null,
  }
  if (await mayUseName(request, called(kind.noun))) return true
  forgetTyped(control.id)
  refreshBlock()
  return false
}
