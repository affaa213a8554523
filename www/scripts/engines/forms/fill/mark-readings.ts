/** Marks the readings of an open form that fail in their stored record, as the tables mark theirs. */
import { isFormId, partOf } from '#base'
import { tableLookup } from '#config'
import type { Change } from '#store'
import { phrases } from '#texts'
import { faultsOf } from '../cells/ring.ts'
import { failingBesideLimit } from '../rules/failing.ts'
import { storedRecord } from '../save/write.ts'
import { type Target, targetOf } from '../target.ts'

const selector = Object.keys(failingBesideLimit)
  .map((field) => `.control-group [id*="*${field}*"]`)
  .join()

export const failWord = (field: string): string =>
  field === 'circuitMaxZsPerm' ? phrases.BelowMeasuredZs : phrases.Fail

function mark(control: Element, field: string, fails: boolean): void {
  const group = control.closest('.control-group')
  if (!group || group.classList.contains('reading-fail') === fails) return
  group.classList.toggle('reading-fail', fails)
  group.querySelector('.fail-word')?.remove()
  if (!fails) return
  const textContent = failWord(field)
  group
    .querySelector('.controls')
    ?.append(Object.assign(document.createElement('b'), { className: 'fail-word', textContent }))
}

/** Without a record of its own a target keeps its mark. */
async function markBy(recordOf: (target: Target) => object | undefined | Promise<object | undefined>): Promise<void> {
  for (const control of document.querySelectorAll(selector)) {
    const field = partOf(control.id, 'field') ?? ''
    const fails = failingBesideLimit[field]
    const record = fails && isFormId(control.id) && (await recordOf(targetOf(control.id)))
    if (record) mark(control, field, fails({ ...record, ...faultsOf(record) }))
  }
}

export const markReadings = (): Promise<void> => markBy(storedRecord)

/** Whoever has written the records. */
export const markChanged = (changes: readonly Change[]): Promise<void> =>
  markBy(({ table, recordID }) => {
    const row = tableLookup.find(({ iTable }) => iTable === table)
    return changes.findLast(({ sStore, after }) => sStore === row?.sStore && after[row.sID] === recordID)?.after
  })
