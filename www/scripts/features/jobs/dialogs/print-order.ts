/** The order in which reports print the job's observations: chosen in a dialog, stored with the job. */
import { modalIDs } from '#config'
import { editinspectionJobDataLocal } from '#records'
import { closeEmptyModal, openDialog } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, removeLocalStore, setStore } from '#store'

const jobDataID = (): string | null => getLocalStore('inspectionJobDataID')

/** Shows the order that the job has, and keeps the one that the user picks for the save. */
async function showPrintOrder(): Promise<void> {
  // An earlier choice, never saved, may be for another job.
  removeLocalStore('obsPrintOrder')
  const job = await getIDBStoreFromPrimaryKeyP('inspectionJobData', jobDataID()).catch(() => undefined)
  const order = Number(job?.inspectionObsPrintOrder) === 2 ? 2 : 1
  for (const radio of document.querySelectorAll<HTMLInputElement>('[name="obsOrder"]')) {
    radio.checked = Number(radio.value) === order
    radio.addEventListener('change', () => void setStore('obsPrintOrder', radio.value))
  }
  document.getElementById('obsPrintOrderRadioButtonsContainer')?.removeAttribute('style')
}

export const openPrintOrder = (): Promise<void> => openDialog(modalIDs.changeObsOrder, { callback: showPrintOrder })

export async function savePrintOrder(): Promise<void> {
  const inspectionObsPrintOrder = getLocalStore('obsPrintOrder')
  if (inspectionObsPrintOrder) await editinspectionJobDataLocal(jobDataID(), { inspectionObsPrintOrder })
  await closeEmptyModal()
}
