import { csUserRoleCertificateSignOff, tableName } from '#config'
import type { Inspection } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import type { JobParts } from '../block-order.ts'
import { hasRole } from '../place.ts'

const fromKeys = () => ({
  chargingPoint: getLocalStore('jobHasEVBoard'),
  signsOff: hasRole(csUserRoleCertificateSignOff),
})

/** From the copies that the job's opening left in the key-value store: menus are drawn without waiting. */
export const keptJobParts = (): JobParts => ({
  ...fromKeys(),
  authoriser: getLocalStore('inspAddAuth'),
  singleSignature: getLocalStore('inspSingSig'),
  limitations: getLocalStore('inspAddLims'),
})

/** The open job's record; nothing when it has none. Rejects when no job is open or the database cannot be read. */
export const openJob = (): Promise<Inspection | undefined> =>
  getIDBStoreFromPrimaryKeyP(tableName.csInspectionTable, getLocalStore('inspectionID'))

export const jobPartsOf = (job: Inspection): JobParts => ({
  ...fromKeys(),
  authoriser: job.inspectionAddAuthoriser,
  singleSignature: job.inspectionSingleSignature,
  limitations: job.inspectionAddLimitations,
})
