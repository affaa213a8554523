import { customCompanies, reportType } from '#config'
import { isLive } from '#records'
import { getLocalStore } from '#store'

/** One firm works with its own variants of two certificates and with its own phrases. */
export const isPellmarLogin = (): boolean => getLocalStore('companyID') === customCompanies.ciPellmar

const own: Record<number, number> = {
  [reportType.iEICRReport]: reportType.iPellmarEICR,
  [reportType.iEICReport]: reportType.iPellmarEIC,
}

export const findReportTypeForCompany = (report: number): number => (isPellmarLogin() && own[report]) || report

export const checkShowPhrase = (phrase: { statusCode?: string | null; groupID?: number | null }): boolean =>
  isLive(phrase) && !(isPellmarLogin() && phrase.groupID === 0)
