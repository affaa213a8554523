import { byId, html, wait } from '#base'
import { blockID, csUserRoleAddressManager, csUserRoleCertificateSignOff, tableName } from '#config'
import type { Inspection } from '#records'
import { getDetailsInputID, ifJoined, openDialog, showHideEVInstallationType } from '#shell'
import { getIDBStoreFromIndexP, getLocalStore } from '#store'
import { phrases } from '#texts'
import { asks } from '../asks.ts'
import { openJob } from '../moves/job-parts.ts'
import { hasRole, isApplianceJob } from '../place.ts'
import { restrictPrivatePersonPermissions } from '../profile/permissions.ts'
import { showRows } from '../profile/rows.ts'
import { showHidePATRegsOptions } from './appliance-regulations.ts'

const show = (selector: string, shown: unknown): void => {
  for (const element of document.querySelectorAll(selector)) element.classList.toggle('hide', !shown)
}

/** One person who signs for everything is neither designer nor constructor besides. */
function showSigners(job: Inspection): void {
  const several = !job.inspectionSingleSignature
  show('#inspectionDesignerHdr, #inspectionConstructionHdr', several)
  showRows('.inspectionDesigner, .inspectionConstruction', several)
}

/** Client and authoriser of an appliance-test job are chosen from the address book, not typed. */
async function prepareApplianceContacts(job: Inspection): Promise<void> {
  for (const field of ['clientName', 'authoriserName']) byId(getDetailsInputID(field))?.setAttribute('disabled', '')
  const manager = hasRole(csUserRoleAddressManager)
  if (job.clientPersonID) {
    // The job's appliances are this client's. Who signs it off can still be chosen.
    const client = byId(getDetailsInputID('clientName'))?.closest('.control-group')
    for (const button of client?.querySelectorAll('.jsShowAllContactWithAdd, .JsAddAContact') ?? [])
      button.classList.add('hide')
    if (manager) show('.JsEditContact2Span', true)
    else byId(getDetailsInputID('clientName'))?.classList.remove('jsInputWithButton')
  }
  if (!job.authoriserPersonID || !manager) return
  const own = await getIDBStoreFromIndexP(
    tableName.csMasterPersonTable,
    getLocalStore('userID'),
    'privateUserIDIndex',
  ).catch(() => [])
  if (own[0]?.personID === job.authoriserPersonID) show('.JsEditContactSpan', true)
}

function prepareApplianceJob(): void {
  byId('btnDivTop')?.classList.add('hide')
  if (!asks.loadPATDataImport.answered || byId('loadPATDataImportModal')) return
  const button = html`<button type="button" id="loadPATDataImportModal" class="btn display-pat-data-import" title="${phrases.filestooltip}">${phrases.files}</button>`
  byId('page-title')?.insertAdjacentHTML('beforeend', `${button}`)
}

export async function fillJobDetails(): Promise<void> {
  restrictPrivatePersonPermissions()
  // Known without the record, so that nothing moves when it comes.
  showRows('.jsAddAuthoriser', hasRole(csUserRoleCertificateSignOff))
  showHideEVInstallationType()
  if (isApplianceJob()) prepareApplianceJob()
  const job = await openJob().catch(() => undefined)
  if (!job) return
  showSigners(job)
  if (!isApplianceJob()) return
  await prepareApplianceContacts(job)
  showHidePATRegsOptions()
}

/** A standard other than the company's may become the company's. */
export function offerCompanyRegulation(): void {
  if (!isApplianceJob() || !asks.GetSelectedPATRegCompliedWith.answered) return
  if (asks.GetSelectedPATRegCompliedWith() !== getLocalStore('DefaultPATRegCompliedWith'))
    void openDialog('pat-change-company-reg')
}

/** Time in ms after which the hint may come: the page has settled, and the user has looked at it. */
const hintDelay = 1500

export async function showFirstTestHint(): Promise<void> {
  if (!isApplianceJob()) return
  await wait(hintDelay)
  const lacksTest = (await ifJoined(asks.CheckClientAndTestForPATJob)) === false
  // Whoever has gone on meanwhile, perhaps to that test, is not asked for it.
  if (getLocalStore('currentBlock') === blockID.iTOC) show('#PATAddFirstTestMsg', lacksTest)
}
