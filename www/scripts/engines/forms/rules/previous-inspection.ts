import { decodeHTML } from '#base'
import { blockID, sinstallationType } from '#config'
import { jobTypeHas } from '#screens'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { valueIn } from '../entry-types.ts'

const newInstallation = 'New installation'
const section = (): HTMLElement | null => document.getElementById(`JsPlaceHolder${blockID.iPrevInspDetails}`)

/** A new installation has no previous inspection. */
export function ddlInstTypeChange(list: HTMLElement): void {
  section()?.classList.toggle('hide', valueIn(list) === newInstallation)
}

/** The kind of work may be chosen on another form than the one with the previous inspection. */
async function installationType(): Promise<string> {
  const list = document.getElementById(sinstallationType)
  if (list) return valueIn(list)
  const job = await getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID'))
  return decodeHTML(String(job?.installationType ?? ''))
}

export async function showHidePreviousInspection(): Promise<void> {
  if (!section()) return
  const isNew = jobTypeHas('bJobTypeInstallation') && (await installationType()) === newInstallation
  section()?.classList.toggle('hide', isNew)
}
