/** A result that fails changes a certificate which was approved without it: who may sign hears of it. */
import { stored } from '#base'
import { approvedStatuses, csUserRoleCertificateSignOff } from '#config'
import { defectsOf } from '#content'
import { asSeen, changeinspection, isLive, isNumbered } from '#records'
import { hasRole } from '#screens'
import { newsTime, setStatus } from '#shell'
import { type Change, getLocalStore, type Rule } from '#store'
import { fill, phrases } from '#texts'
import { isWork } from './work-stays.ts'

/** One that failed before is no news. */
const hasNewFail =
  (jobType: number) =>
  ({ before, after }: Change): boolean => {
    const known = isNumbered(before) ? defectsOf(asSeen(before), jobType).map(({ field }) => field) : []
    return isLive(after) && defectsOf(after, jobType).some(({ field }) => !known.includes(field))
  }

/** Who signs may have another job open by now: the record of this one, which every device gets, tells him. */
export const lateFailsAreNoted: Rule = {
  tables: ['inspection'],
  async settle(changes, { find, change }) {
    const [work, openJob] = [changes.filter(isWork), getLocalStore('inspectionID')]
    const job = openJob && work.length > 0 ? await find('inspection', openJob) : undefined
    if (!job || !approvedStatuses.includes(job.inspectionStatus) || !work.some(hasNewFail(Number(job.filterID)))) return
    const note: object = { extraFailedLate: new Date().toISOString() }
    await change('inspection', [job], (one) => changeinspection(one, note))
  },
}

const isNews = ({ sStore, before, after, arrived }: Change): boolean =>
  arrived === true &&
  sStore === 'inspection' &&
  before !== undefined &&
  Boolean(after.extraFailedLate) &&
  after.extraFailedLate !== before.extraFailedLate

export function tellLateFails(changes: readonly Change[]): void {
  if (!hasRole(csUserRoleCertificateSignOff)) return
  for (const { after } of changes.filter(isNews))
    setStatus(fill(phrases.FailedSinceApproval, stored(after.inspectionName)), newsTime)
}
