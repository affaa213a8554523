import { decodeHTML, html, parseUpperCase, sort_by, stored } from '#base'
import { appCall, request } from '#cloud'
import { perform } from '#forms'
import { type Circuit, type CircuitMaster, changecircuit, clearMarker, editcircuitMasterLocal, isLive } from '#records'
import { closeDetailBlock } from '#screens'
import { ask, displayAlertMessage, refreshBlock, setPageLoaded, setPageLoading, setStatus } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, mergeIDBStoreP, setStore } from '#store'
import { readAll, setActiveRowWhenItemDelete } from '#tables'
import {
  csDeleteConfirm,
  csDeleteConfirmGeneral,
  csOKButton,
  errAlert,
  fill,
  insideSentence,
  phrases,
  toDelete,
  usefulPhrases,
} from '#texts'
import { mayDelete } from '../may-delete.ts'

const noun = (): string => insideSentence(usefulPhrases.csCircuitTemplate)

/** The open job's circuits keep their values and forget where they came from. */
async function unlinkCircuits(circuitMasterID: string): Promise<void> {
  if (!getLocalStore('inspectionID')) return
  const isOfTemplate = (circuit: Circuit): boolean => circuit.circuitMasterID === circuitMasterID
  const keys = (await readAll('circuit')).filter(isOfTemplate).map(({ circuitID }) => circuitID as string)
  await mergeIDBStoreP('circuit', keys, (circuit) =>
    circuit && isOfTemplate(circuit)
      ? { ...changecircuit(circuit, { circuitMasterID: clearMarker }), circuitMasterID: null }
      : undefined,
  )
}

export async function deletecircuitMasterLocal(circuitMasterID: string): Promise<void> {
  await unlinkCircuits(circuitMasterID)
  await editcircuitMasterLocal(circuitMasterID, { statusCode: 'D' })
}

/** The last one by name. */
async function getFirstcircuitMasterLocal(): Promise<CircuitMaster | undefined> {
  const templates = (await readAll('circuitMaster')).filter(isLive)
  return templates.sort(sort_by('circuitDefaultRef', false, parseUpperCase)).at(-1)
}

async function oncircuitMasterDeleted(circuitMasterID: string): Promise<void> {
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), circuitMasterID)
  if (getLocalStore('circuitMasterID') !== circuitMasterID) return refreshBlock()
  const next = await getFirstcircuitMasterLocal()
  if (!next) return void (await closeDetailBlock('circuitMasterID'))
  void setStore('circuitMasterID', next.circuitMasterID)
  refreshBlock()
}

/** Other jobs may use it: only the service knows. True when the template may be deleted. */
async function isFree(circuitMasterID: string): Promise<boolean> {
  setPageLoading()
  const { answer, failure } = await request<{ keyOther: string }>({
    kind: appCall,
    method: 'CheckDeletecircuitMaster',
    params: { circuitMasterID },
    quiet: true,
  })
  setPageLoaded()
  if (!answer) {
    logError('DeletecircuitMaster', `Error: ${failure}`)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertActionOnline, toDelete(noun())),
      sButton: csOKButton,
    })
    return false
  }
  const uses = answer.result.keyOther
  return !uses || uses === 'NotFound' || ask(phrases.CircuitTemplateLinks, html`${decodeHTML(uses)}`)
}

/** A template that the service has never had is deleted without asking it. */
export async function DeletecircuitMaster(circuitMasterID: string): Promise<void> {
  const template = await getIDBStoreFromPrimaryKeyP('circuitMaster', circuitMasterID).catch(() => undefined)
  if (!template || (template.clusterID !== -1 && !(await isFree(circuitMasterID)))) return setPageLoaded()
  setStatus(phrases.Deleting, 2000)
  if (await perform('deletecircuitMasterLocal', () => deletecircuitMasterLocal(circuitMasterID)))
    await oncircuitMasterDeleted(circuitMasterID)
}

/** The delete button of a row. */
export async function askDeleteTemplate(circuitMasterID: string, name: string): Promise<void> {
  if (await mayDelete(fill(csDeleteConfirm, noun(), stored(name)))) await DeletecircuitMaster(circuitMasterID)
}

/** The delete button of the template's own page. */
export async function deleteCurrentcircuitDefault(): Promise<void> {
  if (await mayDelete(fill(csDeleteConfirmGeneral, noun())))
    await DeletecircuitMaster(getLocalStore('circuitMasterID') ?? '')
}
