/** Marks the readings of an open form that fail in their stored record, as the tables mark theirs. */
import { isFormId, partOf } from '#base'
import { tableLookup } from '#config'
import { type Defect, defectIn, defectWord, judgedFields, zsFails } from '#content'
import type { Change } from '#store'
import { storedRecord } from '../save/write.ts'
import { type Target, targetOf } from '../target.ts'

const limit = 'circuitMaxZsPerm'

/** On a form and in the editor the limit stands far from the reading: who corrects the limit sees the fail there. */
export const defectBesideLimit: typeof defectIn = (field, record) =>
  defectIn(field, record) ?? (field === limit && zsFails(record) ? 'fails' : undefined)

function mark(control: Element, field: string, defect: Defect | undefined): void {
  const group = control.closest('.control-group')
  const controls = group?.querySelector('.controls')
  if (!group || !controls) return
  const word = defectWord(field, defect)
  group.classList.toggle('reading-fail', word !== '')
  const chosen = control instanceof HTMLSelectElement ? control.selectedOptions[0]?.text : ''
  // "Fail" need not be said twice.
  const textContent = word === chosen ? '' : word
  const shown = group.querySelector('.fail-word')
  if ((shown?.textContent ?? '') === textContent) return
  shown?.remove()
  if (textContent) controls.append(Object.assign(document.createElement('b'), { className: 'fail-word', textContent }))
}

/** Without a record of its own a target keeps its mark. */
async function markBy(recordOf: (target: Target) => object | undefined | Promise<object | undefined>): Promise<void> {
  const judged = new Set([...judgedFields(), limit])
  const records = new Map<string, ReturnType<typeof recordOf>>()
  for (const control of document.querySelectorAll('.control-group :is(input, select)[id]')) {
    const field = partOf(control.id, 'field') ?? ''
    if (!judged.has(field) || !isFormId(control.id)) continue
    const target = targetOf(control.id)
    const key = `${target.table}*${target.recordID}`
    if (!records.has(key)) records.set(key, recordOf(target))
    const record = await records.get(key)
    if (record) mark(control, field, defectBesideLimit(field, { ...record }))
  }
}

export const markReadings = (): Promise<void> => markBy(storedRecord)

/** Whoever has written the records. */
export const markChanged = (changes: readonly Change[]): Promise<void> =>
  markBy(({ table, recordID }) => {
    const row = tableLookup.find(({ iTable }) => iTable === table)
    return changes.findLast(({ sStore, after }) => sStore === row?.sStore && after[row.sID] === recordID)?.after
  })
