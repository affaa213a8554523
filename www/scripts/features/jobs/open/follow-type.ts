/** A colleague may give the open job another type: its pages, answers and reports are those of the new one from then on. */
import { stored, wait } from '#base'
import { checkBlockSaved, wouldAsk } from '#forms'
import type { Inspection } from '#records'
import { checkPage, openJobType, setPageSettings, showsJob } from '#screens'
import { newsTime, setStatus } from '#shell'
import { type Change, getIDBStoreFromPrimaryKeyP, getLocalStore, isDatabaseOpen, setStore, traced } from '#store'
import { isHandling } from '#sync'
import { fill, phrases } from '#texts'
import { jobKeys, landingPageOf, writeKeys } from './slot.ts'

/** The open job, where the page still shows it as one of another type. */
async function retypedJob(): Promise<Inspection | undefined> {
  const job = showsJob() ? await getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')) : undefined
  const isRetyped = job && Number(job.filterID) !== Number(getLocalStore('filterID')) && landingPageOf(job.filterID)
  return isRetyped && showsJob() ? job : undefined
}

/** The other page has no such field, and nobody is asked about half a name. */
function isTyping(job: Inspection): boolean {
  const field = document.querySelector<HTMLElement>('.saveControl:focus')
  return field !== null && (getLocalStore('sPage') !== landingPageOf(job.filterID) || wouldAsk(field))
}

/** In ms. */
const pause = 500

async function show(job: Inspection): Promise<void> {
  await writeKeys(jobKeys({ ...job, jobType: undefined }))
  setPageSettings(true)
  setStore('sPage', landingPageOf(job.filterID))
  const { id = '' } = document.activeElement ?? {}
  await checkPage()
  // Whoever was typing goes on where he was.
  if (id) document.getElementById(id)?.focus({ preventScroll: true })
  setStatus(fill(phrases.JobHasNewType, stored(job.inspectionName), openJobType()?.reportAbbrLong), newsTime)
}

let isFollowing = false

/** What is being typed is saved first. What stands in a dialog is its user's until he is done. */
export async function followType(): Promise<void> {
  if (isFollowing || !isDatabaseOpen()) return
  isFollowing = true
  try {
    for (let job = await retypedJob(); job; job = await retypedJob()) {
      const isFree = !isHandling() && !isTyping(job) && (await checkBlockSaved('MoveToBlock')) && !isHandling()
      const now = isFree && (await retypedJob())
      if (now) await show(now)
      else await wait(pause)
    }
  } catch (error) {
    traced('followType')(error)
  } finally {
    isFollowing = false
  }
}

const isRetyped = ({ sStore, before, after, arrived }: Change): boolean =>
  arrived === true &&
  sStore === 'inspection' &&
  Number(after.inspectionID) === getLocalStore('inspectionID') &&
  before !== undefined &&
  Number(before.filterID) !== Number(after.filterID)

export function onRetyped(changes: readonly Change[]): void {
  if (!changes.some(isRetyped)) return
  // The way back into the job leads to the pages of its old type.
  if (!showsJob()) setPageSettings(true)
  void followType()
}
