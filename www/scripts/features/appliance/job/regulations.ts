/** The standard by which a job's appliances are tested. The job keeps its name, the company its key. */
import { decodeHTML } from '#base'
import { editinspectionLocal } from '#records'
import { ChangePATRegs } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { PATRegs } from '#texts'

const keyOf = (name: unknown): string | undefined => Object.entries(PATRegs).find(([, text]) => text === name)?.[0]

export const GetSelectedPATRegCompliedWith = (): string | undefined =>
  keyOf(document.querySelector<HTMLSelectElement>('.jsRegCompliedWith')?.value)

export async function MakeThisPATRegsMyCompanySetting(): Promise<void> {
  const key = GetSelectedPATRegCompliedWith()
  if (key) await ChangePATRegs(key)
}

/** The reports that a job offers depend on its standard, so one without a known standard is given one. */
export async function checkJobRegulations(): Promise<void> {
  const job = await getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID'))
  if (!job || keyOf(decodeHTML(String(job.regCompliedWith)))) return
  const regCompliedWith = (getLocalStore('DefaultPATRegCompliedWith') || 'HSE') === 'HSE' ? PATRegs.HSE : PATRegs.COP
  await editinspectionLocal(job.inspectionID, { regCompliedWith })
  await setStore('regCompliedWith', regCompliedWith)
}
