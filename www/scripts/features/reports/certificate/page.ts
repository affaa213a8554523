/** A certificate to print and sign on the spot, in a window of its own. It asks the service for nothing. */
import { decodeHTML, html, type Markup, on, setMarkup, slashed, stored } from '#base'
import { searchUrlParams } from '#platform'
import { openJobType } from '#screens'
import { openDocument } from '#shell'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { fill, phrases } from '#texts'
import { definitionOf } from '../definitions.ts'
import { offlineBlocks } from './offer.ts'
import { drawSheets } from './sheets.ts'

const refusal = (reason: string): Markup => html`<h1>${phrases.NoCertificate}</h1><p class="well bad">${reason}</p>`

async function drawCertificate(type: number): Promise<Markup> {
  const suits = type in offlineBlocks && openJobType()?.reportTypes.some(({ reportType }) => reportType === type)
  if (!suits) return refusal(phrases.OpenJobForCertificate)
  await createIDBStores()
  const job = await getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID'))
  // While "newinspection" names the job, some of its tables are still on their way.
  if (!job || getLocalStore('newinspection')) return refusal(phrases.JobNotWholeOnDevice)
  const title = definitionOf(type)?.reportTitle
  document.title = [title, decodeHTML(job.inspectionName)].join(' - ')
  return html`<button type="button" class="btn btn-blue print-certificate">${phrases.PrintHead}</button>
    <header><p>${stored(getLocalStore('companyName'))}</p><h1>${title}</h1>
      <p class="part-note">${fill(phrases.MadeOnDevice, slashed(new Date()))}</p></header>
    ${await drawSheets(type, job)}
    <dl class="by-hand"><div><dt>${phrases.Signature}</dt><dd></dd></div><div><dt>${phrases.Date}</dt><dd></dd></div></dl>`
}

/** "Tid" in the address names the type of report. */
export async function constructCertificate(): Promise<void> {
  // A logout empties it. Who goes straight to the jobs on the device has opened their page since.
  if (!getLocalStore('OV_VERSION')) return openDocument('login')
  const certificate = await drawCertificate(Number(searchUrlParams('Tid'))).catch((error) => {
    console.error(error)
    return refusal(phrases.JobNotWholeOnDevice)
  })
  setMarkup(document.getElementById('mainBody') as HTMLElement, certificate)
  on('click', '.print-certificate', () => print())
}
