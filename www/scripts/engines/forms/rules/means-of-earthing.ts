import { type TableName, tableIdent } from '#config'
import { clearMarker, editinspectionJobDataLocal, editSupplyLocal } from '#records'
import { jobTypeHas } from '#screens'
import { ifJoined, setPageLoaded } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, traced } from '#store'
import { asks } from '../asks.ts'
import { valueIn } from '../entry-types.ts'
import { targetOf } from '../target.ts'

/** Told by the stored text, which is the same in every language. */
export const meansOf = (value: string): 'electrode' | 'supplier' | undefined =>
  value.includes('electrode') ? 'electrode' : value.includes('Supplier') ? 'supplier' : undefined

function showElectrode(isShown: boolean): void {
  const sections = [
    document.getElementById('JsPlaceHolder54'),
    ...[...document.querySelectorAll('.JsPlaceHolder54')].map((control) => control.parentElement?.parentElement),
  ]
  for (const section of sections) section?.classList.toggle('hide', !isShown)
}

const electrode = ['EarthElectrodeType', 'EarthElectrodeLocation', 'EarthElectrRes', 'EarthElectrMOM']

/** The job's details describe its main supply, supply records the others: each has an electrode of its own. */
const sources = {
  [tableIdent.ciInspectionJobDataTable]: {
    store: 'inspectionJobData' as const,
    fields: electrode.map((field) => `installation${field}`),
    edit: editinspectionJobDataLocal,
  },
  [tableIdent.ciSupplyTable]: {
    store: 'supply' as const,
    fields: electrode.map((field) => `supply${field}`),
    edit: editSupplyLocal,
  },
}

async function clearElectrode(listID: string): Promise<void> {
  const { table, recordID } = targetOf(listID)
  const source = sources[table as keyof typeof sources]
  if (!source || !recordID) return
  const record = await getIDBStoreFromPrimaryKeyP<TableName>(source.store, recordID)
  // The form asks at every drawing; a record without anything to clear must not count as changed.
  if (source.fields.some((field) => record?.[field]))
    await source.edit(recordID, Object.fromEntries(source.fields.map((field) => [field, clearMarker])))
}

/** The details of an earth electrode belong to a supply that has one; else they are hidden and emptied. */
export async function ddlMeansOfEarthingChange(): Promise<void> {
  const list = [...document.querySelectorAll<HTMLElement>('.ddlMeansEarthing')].at(-1)
  if (!list) return
  const means = meansOf(valueIn(list))
  showElectrode(means === 'electrode')
  if (!means) return
  // The job's schedule speaks of its main supply.
  const isMain = targetOf(list.id).table !== tableIdent.ciSupplyTable || jobTypeHas('bJobTypeOnlyUsesSupplyTable')
  const iInspection = getLocalStore('inspectionID')
  if (isMain) ifJoined(asks.setscheduleItem32Local, { iInspection, bSet: means === 'supplier' })
  if (means === 'electrode') setPageLoaded()
  else await clearElectrode(list.id).catch(traced('ddlMeansOfEarthingChange'))
}
