/** Marks the readings of an open form that fail in their stored record, as the tables mark theirs. */
import { isFormId, partOf } from '#base'
import { tableLookup } from '#config'
import type { Change } from '#store'
import { phrases } from '#texts'
import { faultsOf } from '../cells/ring.ts'
import { failing, zsFails } from '../rules/failing.ts'
import { storedRecord } from '../save/write.ts'
import { type Target, targetOf } from '../target.ts'

/** On a form the limit stands far from the reading: who corrects the device above it sees the fail there. */
const marked: typeof failing = { ...failing, circuitMaxZsPerm: zsFails }
const words: Readonly<Record<string, () => string>> = { circuitMaxZsPerm: () => phrases.BelowMeasuredZs }

const selector = Object.keys(marked)
  .map((field) => `.control-group [id*="*${field}*"]`)
  .join()

function mark(control: Element, field: string, fails: boolean): void {
  const group = control.closest('.control-group')
  if (!group || group.classList.contains('reading-fail') === fails) return
  group.classList.toggle('reading-fail', fails)
  group.querySelector('.fail-word')?.remove()
  if (!fails) return
  const textContent = words[field]?.() ?? phrases.Fail
  group
    .querySelector('.controls')
    ?.append(Object.assign(document.createElement('b'), { className: 'fail-word', textContent }))
}

/** Without a record of its own a target keeps its mark. */
async function markBy(recordOf: (target: Target) => object | undefined | Promise<object | undefined>): Promise<void> {
  for (const control of document.querySelectorAll(selector)) {
    const field = partOf(control.id, 'field') ?? ''
    const fails = marked[field]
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
