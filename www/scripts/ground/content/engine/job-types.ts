/** Job types as the trade groups them; a field or part that only some certificates have names one of these lists. */
export type JobTypes = readonly number[]

export const conditionReports: JobTypes = [0, 20, 22, 24, 31]
export const installationCertificates: JobTypes = [2, 21, 23, 26, 32]
export const minorWorks: JobTypes = [1, 4, 16]
export const minorWorksOneCircuit: JobTypes = [4, 16]
export const evCharging: JobTypes = [20, 21]

export const applies = (to: { only?: JobTypes; except?: JobTypes }, jobType: number): boolean =>
  to.only ? to.only.includes(jobType) : !to.except?.includes(jobType)
