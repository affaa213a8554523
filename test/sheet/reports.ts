/*
 * Logs in with the first of the given logins, has the service make a report for one job after the
 * other and writes each PDF into the folder. The token of that login goes with the report
 * requests, not with the fetch of the PDF. A job whose type has no report is passed over.
 */
import { writeFileSync } from 'node:fs'
import { requestReport } from '../../standin/report/request.ts'
import type { Standin } from '../../standin/server.ts'
import type { FilledJob } from './jobs.ts'

/** The first report of every job, as a PDF named after the job's type. */
export async function saveReports({ address, logins }: Standin, jobs: readonly FilledJob[], folder: string) {
  // The login itself goes out with an empty token, as it is what brings the real one.
  const post = async (path: string, body: unknown, token = ''): Promise<unknown> => {
    const headers = { 'x-zumo-auth': token }
    return (await fetch(`${address}/${path}`, { method: 'POST', body: JSON.stringify(body), headers })).json()
  }
  const { authenticationToken } = (await post('.auth/customAuth/login', logins[0])) as { authenticationToken: string }
  for (const { type, inspectionID, keys } of jobs) {
    const [report] = type.reportTypes
    if (!report) continue
    const ask = (method: string, body: object) => post(`api/ReportRouter/${method}`, body, authenticationToken)
    const name = await requestReport(ask, report.reportType, inspectionID, { gSupplyID: keys.supplyID })
    const file = await fetch(`${address}/blob/reports/${name.toLowerCase()}.pdf`)
    writeFileSync(`${folder}/${type.jobAbbrShort}.pdf`, Buffer.from(await file.arrayBuffer()))
  }
}
