import { controlId } from '#base'
import { ciControlRow, ciDataRow, ciNoUpdateRow, type TableIdent, tableIdent } from '#config'
import { isExtraField, recordFields } from '#records'
import type { Field } from './field.ts'
import { kindOf, kinds } from './kinds.ts'
import type { Form, Part } from './part.ts'

/** A field at its place in a block. */
export interface Control {
  field: Field
  name: string
  table: number
  sequence: number
  /** The binding between page and record: row type, table, field, entry type, block, sequence. */
  id: string
}

const recordOfTable: Partial<Record<TableIdent, keyof typeof recordFields>> = {
  [tableIdent.ciInspectionTable]: 'inspection',
  [tableIdent.ciInspectionJobDataTable]: 'inspectionJobData',
  [tableIdent.ciObservationTable]: 'observation',
  [tableIdent.ciBoardTable]: 'board',
  [tableIdent.ciCircuitTable]: 'circuit',
  [tableIdent.ciRCDTable]: 'rcd',
  [tableIdent.ciSupplyTable]: 'supply',
  [tableIdent.ciMasterPersonTable]: 'masterPerson',
  [tableIdent.ciMasterTestInstrumentTable]: 'masterTestInstrument',
  [tableIdent.ciCircuitMasterTable]: 'circuitMaster',
  [tableIdent.ciScheduleItemTable]: 'scheduleItem',
  [tableIdent.ciAssetTable]: 'asset',
  [tableIdent.ciTestTable]: 'test',
  [tableIdent.ciCompanyTestGroupTable]: 'masterCompanyTestGroup',
  [tableIdent.ciCompanyAtomicTestTable]: 'masterCompanyAtomicTest',
}

/** The first of the tables whose records have the field. */
export function tableOf(name: string, tables: readonly number[]): number {
  const table = tables.find((id) => {
    if (isExtraField(name)) return true
    const record = recordOfTable[id as TableIdent]
    return record !== undefined && name in recordFields[record]
  })
  if (table === undefined) throw new Error(`No record of tables ${tables.join(', ')} has a field ${name}`)
  return table
}

export const rowType = (field: Field): number => {
  if (field.unbound) return ciControlRow
  return 'image' in field || 'file' in field || 'shown' in field ? ciNoUpdateRow : ciDataRow
}

const hasPicker = (field: Field): boolean => 'image' in field || 'file' in field

/** Numbers the fields in the order of the list, around the places that are taken. */
export function numberer(places: Readonly<Record<string, number>> = {}): (name: string) => number {
  const taken = new Set(Object.values(places))
  let next = 0
  return (name) => {
    const place = places[name]
    if (place !== undefined) return place
    while (taken.has(next)) next++
    return next++
  }
}

/** The parts of a block, each with its fields at their places. Ids are the same for every job type. */
export function layout(block: number, form: Form): { part: Part; controls: Control[] }[] {
  const place = numberer(form.places)
  return form.parts().map((part) => ({
    part,
    controls: Object.entries(part.fields).flatMap(([name, field]) => {
      if (!field) return []
      const table = tableOf(name, field.table ? [field.table] : form.tables)
      // The file picker of a picture or document stands one place before the control that shows it.
      if (hasPicker(field)) place(`${name}*picker`)
      const sequence = place(name)
      const entry = field.int ? 1 : kinds[kindOf(field)].entry
      // The first box of a list of boxes stands for the whole list; its number gets a 0.
      const id = controlId({
        updateRow: rowType(field),
        table,
        field: name,
        entry,
        block,
        sequence: 'ticks' in field ? `${sequence}0` : sequence,
      })
      return [{ field, name, table, sequence, id }]
    }),
  }))
}
