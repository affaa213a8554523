/** A job or a contact that one person deletes while another one works on it stays on the lists. */
import { stored } from '#base'
import { inspStatus, tableLookup } from '#config'
import { bringBack, editinspectionLocal, isDeleted, isDeletedUnseen, isOwn, isWrittenOn } from '#records'
import { newsTime, setStatus } from '#shell'
import { type Change, getIDBStoreFromPrimaryKeyP, getLocalStore, type Rule, savedFiles } from '#store'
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

/** Who has deleted a job himself may have worked on it before. */
const isTaken = (job: Row | undefined): job is Row => job !== undefined && isDeleted(job) && !isOwn(job)

/** Work that the service gets when the job is opened again. */
const isInFile = ({ inspectionID }: Row): boolean =>
  savedFiles()?.some((file) => file.inspectionID === inspectionID && file.jobFileHasUnsavedData && !file.isAside) ??
  false

const tablesOfJob = new Set<string>(
  tableLookup.flatMap(({ sStore, sTableType }) => (sTableType === 'inspection' ? sStore : [])),
)

/** What this device has changed in the open job, and the service has had only since this run. */
export const isWork = ({ sStore, before, after, arrived, own = [] }: Change): boolean =>
  arrived === true && before !== undefined && tablesOfJob.has(sStore) && (own.length > 0 || isOwn(after))

const jobStays: Rule = {
  tables: ['inspection'],
  async settle(changes, tables) {
    const jobs = changes.filter(({ sStore }) => sStore === 'inspection')
    const isLeft = ({ after, arrived }: Change): boolean => arrived === true && isTaken(after) && isInFile(after)
    const wanted = jobs.filter((job) => isWanted(job) || isLeft(job)).map(({ after }) => after)
    const openJob = getLocalStore('inspectionID')
    if (openJob && !wanted.some(isOpen) && changes.some(isWork)) {
      const job: Row | undefined = await tables.find('inspection', openJob)
      if (isTaken(job)) wanted.push(job)
    }
    await bringBack('inspection', wanted, tables)
  },
}

/** For a job whose work is in a file now: on no list, nobody would open it again. */
export async function keepOnList(inspectionID: number | null): Promise<void> {
  const job: Row | undefined = inspectionID ? await getIDBStoreFromPrimaryKeyP('inspection', inspectionID) : undefined
  if (isTaken(job)) await editinspectionLocal(inspectionID, { inspectionStatus: inspStatus.csOpeninspection })
}

export const workStays: readonly Rule[] = [contactStays, jobStays]

export function tellRestored(changes: readonly Change[]): void {
  for (const { sStore, before, after, arrived } of changes) {
    const table = tableLookup.find((row) => row.sStore === sStore)
    const isKept = workStays.some(({ tables }) => tables.includes(sStore))
    if (arrived || !isKept || !table?.iTable || !before || !isDeleted(before) || isDeleted(after)) continue
    const name = stored(after.inspectionName || after.name || after.tradingTitle)
    setStatus(fill(phrases.KeptWhileWorkedOn, name), newsTime)
    syncAsks.tableChanged(table.iTable)
  }
}
