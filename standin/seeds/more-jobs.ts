import { filterType, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { recordFields } from '#records'
import type { User } from '../accounts.ts'
import type { Books } from '../sync/books.ts'
import { certificateNumber } from '../sync/certificate-number.ts'
import { copyJob } from '../sync/copy-job.ts'
import { jobTable } from '../sync/tables.ts'
import { add, daysAgo, moment } from './add.ts'

const { iEICFilter, iEICRFilter, iELCCFilter, iPATFilter, iEVCICFilter, iFAICFilter } = filterType

interface Sketch {
  name: string
  address: string
  filterID: number
  status: 'O' | 'F' | 'C' | 'A'
  /** Holds the same boards and results as the worked-out job. */
  copied?: boolean
}

/** The rest of the jobs lists: enough to search, sort and change status. The newest stand first. */
const sketches: Sketch[] = [
  { name: '17 Orchard Close', address: '17 Orchard Close, Wexcombe', filterID: iEICFilter, status: 'O', copied: true },
  {
    name: 'Bellweather Farm, grain store',
    address: 'Long Drove, Fenwick St Mary',
    filterID: iEICRFilter,
    status: 'F',
    copied: true,
  },
  {
    name: 'Old Mill Surgery',
    address: '2 Mill Street, Marlow Green',
    filterID: iEICRFilter,
    status: 'C',
    copied: true,
  },
  { name: 'Harbour View, Flat 12', address: '12 Harbour View, Saltmere', filterID: iEICFilter, status: 'O' },
  { name: 'The Ropewalk, stairwell', address: 'The Ropewalk, Saltmere', filterID: iELCCFilter, status: 'O' },
  { name: 'Office appliances, Kestrel House', address: 'Kestrel House, Wexcombe', filterID: iPATFilter, status: 'O' },
  { name: '22 Beacon Rise', address: '22 Beacon Rise, Marlow Green', filterID: iEVCICFilter, status: 'O' },
  { name: 'Fenwick Village Hall', address: 'High Street, Fenwick St Mary', filterID: iFAICFilter, status: 'O' },
  { name: '5 Quarry Cottages', address: '5 Quarry Cottages, Wexcombe', filterID: iEICRFilter, status: 'A' },
]

export function seedMoreJobs(books: Books, source: Row, by: User): void {
  sketches.forEach(({ name, address, filterID, status, copied }, i) => {
    const [installationAddress1 = '', installationTown = ''] = address.split(', ')
    const inspectionID = copied
      ? copyJob(books, by, source, { name, filterID, withResults: true, reissue: false })
      : books.nextJob()
    const known = copied ? books.job(inspectionID) : undefined
    const details = { installationMaxZsScale: 1 }
    books.put(jobTable, {
      ...(known ?? {
        ...recordFields.inspection,
        inspectionID,
        inspectionName: name,
        inspectionUCN: certificateNumber(inspectionID, filterID),
        inspectionCreateUserID: by.userID,
        filterID,
        inspectionJobDataID: add(
          books,
          tableIdent.ciInspectionJobDataTable,
          recordFields.inspectionJobData,
          details,
          inspectionID,
        ),
      }),
      inspectionStatus: status,
      installationAddress1,
      installationTown,
      installationPostcode: null,
      inspectionDate: daysAgo(2 + i * 3),
      inspectionCreateDate: moment(2 + i * 3),
    })
  })
}
