/** Letters of a job's `inspectionStatus`, known to the service. "J" is no status: it navigates back into the open job. */
export const inspStatus = {
  csOpeninspection: 'O',
  csForApprovalinspection: 'F',
  csCompleteinspection: 'C',
  csArchivedinspection: 'A',
  csDeletedinspection: 'D',
  csBackToJob: 'J',
} as const
/** An approved certificate stays as it was signed, in the archive too. */
export const approvedStatuses: readonly unknown[] = [inspStatus.csCompleteinspection, inspStatus.csArchivedinspection]
export type InspStatus = (typeof inspStatus)[keyof typeof inspStatus]

/** Letters of a test instrument's `statusCode`. An archived one is "P" for previous, not "A". */
export const TIStatus = { csActive: 'A', csArchived: 'P', csDeleted: 'D' } as const

/** `statusCode` of a soft-deleted record of any kind. */
export const csDeleted = 'D'
/** `statusCode` that the schedule rules write on an outcome or observation that they set or change. */
export const csAmended = 'A'

/** Kind of tester link, kept under "versionKZR". */
export const bluetoothModes = { BTmodeClasssic: 'BT_CLASSIC', BTmodeLowEnergy: 'BT_LE' } as const

/** Values of "OV_VERSION": which of the two main pages is open. */
export const csOrvantaV = 'ORVANTA'
export const csOrvantaPATV = 'OV_PAT'

/** Companies with report types and phrases of their own. */
export const customCompanies = { ciPellmar: 1600 } as const
