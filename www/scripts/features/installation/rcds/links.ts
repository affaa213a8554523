/** From an RCD to the circuits that it protects, and back. */
import { html, htmlEscape, type Markup, setMarkup } from '#base'
import { blockID, guidEmpty } from '#config'
import { byNumber, getcircuitName, selectedEntry } from '#forms'
import { isLive } from '#records'
import { MoveToBlock } from '#screens'
import { displayAlertMessage, setPageLoaded, setPageLoading } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readAll } from '#tables'
import { csOKButton, errAlert, phrases } from '#texts'

async function getcircuitsForRCD(rcdid: string | null): Promise<Markup[]> {
  const circuits = (await readAll('circuit')).filter((circuit) => circuit.rcdid === rcdid && isLive(circuit))
  return circuits
    .sort(byNumber)
    .map(
      ({ circuitID, circuitNo, circuitPhase }) =>
        html`<a href="#" class="btn detailLink hoverable nameCell" id="${circuitID}">${getcircuitName(circuitNo, circuitPhase)}</a>`,
    )
}

/** The circuits of the open RCD as links, on its own page. */
export async function createRCDCctList(): Promise<void> {
  if (!document.querySelector('.jsCctList')) return
  const rcdid = getLocalStore('rcdid')
  const links = await getcircuitsForRCD(rcdid)
  const place = document.querySelector('.jsCctList')
  if (!place || rcdid !== getLocalStore('rcdid')) return
  setMarkup(place, links.length > 0 ? html`${links}` : html`${phrases.csNone}`)
}

export async function goCircuitDetail(link: HTMLElement): Promise<void> {
  if (!link.id) return setPageLoaded()
  void setStore('circuitID', link.id)
  void setStore('circuitName', link.textContent ?? '')
  await MoveToBlock(blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails)
}

/** Opens the RCD that the circuit's form shows. */
export async function openCircuitRCD(): Promise<void> {
  const list = document.querySelector('select.ddlCircuitRCD')
  const entry = list && selectedEntry(list)
  const rcdid = entry instanceof HTMLOptionElement ? entry.value : ''
  if (!entry || ['', guidEmpty, 'Add'].includes(rcdid)) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleSorry,
      sMessage: errAlert.csAlertCircuitsNoRCD,
      sButton: csOKButton,
    })
    return
  }
  setPageLoading()
  void setStore('rcdid', rcdid)
  void setStore('rcdname', htmlEscape(entry.textContent ?? ''))
  await MoveToBlock(blockID.iRCDDetails)
}
