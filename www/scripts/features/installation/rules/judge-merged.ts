import { defectIn, judgedFields } from '#content'
import { type Changed, formerValues, ringFaults, yielding } from '#records'

type Row = Readonly<Record<string, unknown>> & Changed

const isAlike = (a: unknown, b: unknown): boolean => String(a ?? '') === String(b ?? '')

/** Of two readings that two people have entered side by side, one that fails is not replaced by one that passes. */
export function judgeMergedReadings(online: Row, merged: Row, local: Row, seen?: Row): Row {
  const former = (local[formerValues] ?? {}) as Row
  let row = merged
  for (const field of judgedFields()) {
    const isNew = field in former && !isAlike(online[field], seen?.[field]) && !isAlike(online[field], row[field])
    if (isNew && !defectIn(field, row) && defectIn(field, { ...row, [field]: online[field] }))
      row = yielding(online, row, field)
  }
  // The mark of an open ring has a field beside the reading.
  for (const [reading, fault] of Object.entries(ringFaults))
    if (online[fault] && !seen?.[fault] && !row[fault]) row = yielding(online, yielding(online, row, reading), fault)
  return row
}
