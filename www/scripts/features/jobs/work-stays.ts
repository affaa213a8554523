/** A job or a contact that one person deletes while another one works on it stays on the lists. */
import { stored } from '#base'
import { tableLookup } from '#config'
import { bringBack, isDeleted, isDeletedUnseen, isWrittenOn } from '#records'
import { setStatus } from '#shell'
import { type Change, getLocalStore, type Rule, savedFiles } from '#store'
import { syncAsks } from '#sync'
import { fill, phrases } from '#texts'

type Row = Change['after']

const isWanted = (change: Change): boolean => isWrittenOn(change) || isDeletedUnseen(change)

const contactStays: Rule = {
  tables: ['masterPerson'],
  settle(changes, tables) {
    const wanted = changes.filter((one) => one.sStore === 'masterPerson' && isWanted(one))
    return bringBack(
      'masterPerson',
      wanted.map(({ after }) => after),
      tables,
    )
  },
}

const isOpen = ({ inspectionID }: Row): boolean => Number(inspectionID) === getLocalStore('inspectionID')

/** Work that the service gets when the job is opened again. */
const isInFile = ({ inspectionID }: Row): boolean =>
  savedFiles()?.some((file) => file.inspectionID === inspectionID && file.jobFileHasUnsavedData && !file.isAside) ??
  false

const tablesOfJob = new Set<string>(
  tableLookup.flatMap(({ sStore, sTableType }) => (sTableType === 'inspection' ? sStore : [])),
)

/** What this device has changed in the open job, and the service has had only since this run. */
const isWork = ({ sStore, before, after, arrived, own = [] }: Change): boolean =>
  arrived === true &&
  before !== undefined &&
  tablesOfJob.has(sStore) &&
  (own.length > 0 || String(after.deviceID) === String(getLocalStore('deviceID')))

const jobStays: Rule = {
  tables: ['inspection'],
  async settle(changes, tables) {
    const jobs = changes.filter(({ sStore }) => sStore === 'inspection')
    const isLeft = ({ before, after, arrived }: Change): boolean =>
      Boolean(arrived && before && !isDeleted(before) && isDeleted(after) && isInFile(after))
    const wanted = new Map(
      jobs.filter((job) => isWanted(job) || isLeft(job)).map(({ after }) => [after.inspectionID, after]),
    )
    const openJob = getLocalStore('inspectionID')
    // Who deletes it himself may have worked on it before.
    const isOwnDeletion = jobs.some(({ before, after }) => isOpen(after) && before && isDeleted(before))
    if (openJob && !isOwnDeletion && changes.some(isWork)) {
      const job: Row | undefined = await tables.find('inspection', openJob)
      if (job && isDeleted(job)) wanted.set(openJob, job)
    }
    await bringBack('inspection', [...wanted.values()], tables)
  },
}

export const workStays: readonly Rule[] = [contactStays, jobStays]

/** In ms. A dialog would take the focus from what he types. */
const newsTime = 10_000

export function tellRestored(changes: readonly Change[]): void {
  for (const { sStore, before, after, followed } of changes) {
    const table = tableLookup.find((row) => row.sStore === sStore)
    const isKept = workStays.some(({ tables }) => tables.includes(sStore))
    if (!followed || !isKept || !table?.iTable || !before || !isDeleted(before) || isDeleted(after)) continue
    const name = stored(after.inspectionName || after.name || after.tradingTitle)
    setStatus(fill(phrases.KeptWhileWorkedOn, name), newsTime)
    syncAsks.tableChanged(table.iTable)
  }
}
