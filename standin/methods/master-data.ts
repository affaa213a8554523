import { htmlEscape } from '#base'
import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import type { Call, Methods } from '../service.ts'
import { isLive, jobTables, tableOf } from '../sync/tables.ts'
import { jobsSeen } from './jobs.ts'

/** Jobs whose own row, or one of whose records, names an id. */
const jobsNaming = (call: Call, id: string): Row[] =>
  jobsSeen(call).filter((job) =>
    [job, ...jobTables.flatMap((table) => [...call.books.shelf(table, Number(job.inspectionID)).rows.values()])]
      .filter(isLive)
      .some((row) => Object.values(row).includes(id)),
  )

const namesOf = (jobs: Row[]): string => jobs.map((job) => String(job.inspectionName)).join(', ')

/** Empty: the item may go. "NotFound": the service does not hold it. Anything else tells where it is used. */
function use(call: Call, table: number, id: string): string {
  if (!call.books.shelf(tableOf(table)).rows.has(id)) return 'NotFound'
  const jobs = jobsNaming(call, id)
  return jobs.length ? htmlEscape(`It is used in: ${namesOf(jobs)}`) : ''
}

export const masterDataMethods: Methods = {
  CheckDeleteMasterPerson: (call) => {
    const keyValue = call.text('personID')
    return { keyValue, keyOther: use(call, tableIdent.ciMasterPersonTable, keyValue) }
  },
  ListJobs: (call) => ({
    personID: call.text('personID'),
    jobList: jobsNaming(call, call.text('personID')).map((job) => ({ keyName: job.inspectionName, keyOther: 'Psn' })),
  }),
  CheckDeleteMasterTestInstrument: (call) => {
    const keyValue = call.text('testInstrumentID')
    const instrument = call.books.shelf(tableOf(tableIdent.ciMasterTestInstrumentTable)).rows.get(keyValue)
    return {
      keyValue,
      keyName: instrument?.timodel ?? '',
      keyOther: use(call, tableIdent.ciMasterTestInstrumentTable, keyValue),
    }
  },
  CheckDeletecircuitMaster: (call) => {
    const keyValue = call.text('circuitMasterID')
    return { keyValue, keyOther: use(call, tableIdent.ciCircuitMasterTable, keyValue) }
  },
}
