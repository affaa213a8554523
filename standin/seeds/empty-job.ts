import { tableIdent } from '#config'
import { type Inspection, recordFields } from '#records'
import type { User } from '../accounts.ts'
import type { Books } from '../sync/books.ts'
import { certificateNumber } from '../sync/certificate-number.ts'
import { jobTable } from '../sync/tables.ts'
import { add, daysAgo, moment } from './add.ts'

/** An open job of some days ago that holds nothing yet. Answers its id. */
export function addEmptyJob(
  books: Books,
  by: User,
  age: number,
  values: Partial<Inspection> & { filterID: number },
): number {
  const inspectionID = books.nextJob()
  const inspectionJobDataID = add(
    books,
    tableIdent.ciInspectionJobDataTable,
    recordFields.inspectionJobData,
    { installationMaxZsScale: 1 },
    inspectionID,
  )
  books.put(jobTable, {
    ...recordFields.inspection,
    inspectionID,
    inspectionJobDataID,
    inspectionUCN: certificateNumber(inspectionID, values.filterID),
    inspectionCreateUserID: by.userID,
    inspectionCreateDate: moment(age),
    inspectionDate: daysAgo(age),
    inspectionStatus: 'O',
    ...values,
  })
  return inspectionID
}
