/** Contacts and jobs of other programs: the service reads the file while it commits it, which may take long. */
import { html, type Markup, setMarkup, wait } from '#base'
import { reportCall, request } from '#cloud'
import { modalIDs, tableIdent } from '#config'
import { displayEmptyModal, generateModalHTML2, head } from '#shell'
import { getTickCountTable } from '#store'
import { phrases } from '#texts'
import { Stopped, sentWith } from '../failure.ts'
import { sendChanges } from '../prepare.ts'
import { type Committed, commitSliceList, oncommitSliceList, sendSlices, showProgress } from '../send/slices.ts'
import type { UploadSettings } from '../settings.ts'
import { contactImportSummary, line } from './summary.ts'

/** ms between two questions after an import whose commit was not answered. */
const checkPause = 120_000

/** ms until contacts that another run has in hand are looked at again. */
const otherRunPause = 500

/** Statuses of a commit that the service may still be at. */
const unanswered = [0, 408, 503]

const area = (): Element | null => document.querySelector('#empty-modal.modal-showing #progress')

/** The user may have closed the dialog while the service worked: what has come of it opens it again. */
async function report(lines: Markup, isAtWork: boolean): Promise<void> {
  if (!area())
    displayEmptyModal({
      ...(await generateModalHTML2({ modalID: modalIDs.downloadTable })),
      sTitle: head(phrases.ImportTitle),
    })
  update(lines, isAtWork)
}

function update(lines: Markup, isAtWork: boolean): void {
  const place = area()
  if (place) setMarkup(place, lines)
  place?.parentElement?.querySelector('.imgProgressSpinner')?.classList.toggle('loading', isAtWork)
}

let latest: UploadSettings | undefined

/** Asks until the service has finished, or until a later import takes this one's place. */
async function checkImportComplete(settings: UploadSettings): Promise<Committed> {
  latest = settings
  const call = {
    kind: reportCall,
    method: 'CheckImportComplete',
    params: { blobFileName: settings.blobFileName },
    quiet: true,
  }
  for (;;) {
    await wait(checkPause)
    if (latest !== settings) throw new Stopped()
    const { answer } = await request<Committed | 'Fail' | null>(call)
    if (answer?.result && answer.result !== 'Fail') return answer.result
  }
}

/** A run leaves out what another one has in hand, which may yet fail: then it looks again. */
async function fetchContacts(): Promise<boolean> {
  for (;;) {
    if (!(await sendChanges('Contact import'))) return false
    if (!getTickCountTable(tableIdent.ciMasterPersonTable).synchInProgress) return true
    await wait(otherRunPause)
  }
}

async function takeInContacts(status: string): Promise<void> {
  const { hasRun, lines } = contactImportSummary(status)
  if (!hasRun) {
    await report(lines, false)
    throw new Stopped()
  }
  await report(html`${lines}${line(phrases.ContactSyncInProgress)}`, true)
  const hasSynced = await fetchContacts()
  update(html`${lines}${line(hasSynced ? phrases.ContactImportComplete : phrases.ContactSyncFailed)}`, false)
}

export async function runImport(settings: UploadSettings): Promise<string> {
  await report(line(phrases.UploadingFile), true)
  try {
    await sendSlices(settings)
    update(line(phrases.YourImportWillContinueIn), true)
    const outcome = await commitSliceList(settings)
    const isUnanswered = outcome.failure && unanswered.includes(outcome.failure.reply.status)
    const answer = isUnanswered ? await checkImportComplete(settings) : sentWith(outcome)
    if (answer?.value?.startsWith('CSV')) await takeInContacts(answer.value)
    else {
      oncommitSliceList(answer, settings)
      await report(line(phrases.UploadToCloudComplete), false)
    }
    return settings.blobFileName
  } catch (error) {
    if (error instanceof Stopped && error.message) update(html``, false)
    throw error
  } finally {
    showProgress(settings, '')
  }
}
