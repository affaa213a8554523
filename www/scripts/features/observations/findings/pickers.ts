/** Dialogs that choose where an observation was made, and which item of the schedule it answers. */
import { type Content, controlId, html, type Markup } from '#base'
import { filterType, tableIdent } from '#config'
import { fillBoardCircuitDDLs, fillSIGroupDDL, InsertItemsToDll, recordOr } from '#forms'
import type { Observation } from '#records'
import { jobTypeHas, screensAsks } from '#screens'
import { displayEmptyModal, footer, head, setPageLoaded } from '#shell'
import { getLocalStore } from '#store'
import { csClose, isPostAmendment2, phrases, placeHolderTxt, usefulPhrases } from '#texts'
import { getObservationByID } from '../records/observations.ts'
import { redraw } from '../redraw.ts'
import { returnscheduleItemIDLocal } from './form.ts'

interface List {
  field: keyof Observation | 'scheduleItemGroupID'
  /** As the id of its control says it: 0 a text, 1 a number. */
  entry?: 0 | 1
  label: Content
  marks: string
  isHidden?: boolean
}

/** The id names the record and the field, so that a choice is stored like that of any other control. */
const idOf = ({ field, entry = 0 }: List, record: string | null): string =>
  `${controlId({
    updateRow: 1,
    table: tableIdent.ciObservationTable,
    field,
    entry,
    block: getLocalStore('currentBlock'),
    sequence: 0,
    record,
  })}*mod`

/** What is chosen now stands in the list before its names are there. */
function listMarkup(list: List, observation: Observation): Markup {
  const id = idOf(list, observation.observationGUID)
  const value = list.field === 'scheduleItemGroupID' ? null : observation[list.field]
  return html`<div class="control-group w12${list.isHidden && ' hide'}"><label class="control-label" for="${id}">${list.label}</label>
    <div class="controls"><select id="${id}" name="${id}" class="${list.marks}"><option value=""></option>${
      value && html`<option value="${String(value)}" selected></option>`
    }</select></div></div>`
}

function show(title: string, lists: readonly List[], observation: Observation, fill: () => unknown): void {
  const [first] = lists
  displayEmptyModal({
    sTitle: head(title),
    sBody: html`<div class="fields">${lists.map((list) => listMarkup(list, observation))}</div>`,
    sFooter: footer(html`<button type="button" class="btn btn-blue" data-dismiss="modal">${csClose}</button>`),
    cntFocusID: first && idOf(first, observation.observationGUID),
    callback: () => void fill(),
  })
  // However the dialog is closed, the row shows what was chosen.
  document.getElementById('empty-modal')?.addEventListener('dialoghidden', redraw, { once: true })
}

/** The observation of a row or form; one that was deleted meanwhile opens nothing. */
function withObservation(controlID: string, open: (observation: Observation) => void): void {
  const observation = getObservationByID(recordOr(controlID, 'observationGUID'))
  if (observation) open(observation)
  else setPageLoaded()
}

async function fillAssets(): Promise<void> {
  InsertItemsToDll(await screensAsks.returnObsAssetList(), '.ddlObsAsset')
}

/** Board and circuit, or the asset and its test. */
export const selectBoardCircuit = (controlID: string): void =>
  withObservation(controlID, (observation) => {
    if (jobTypeHas('bJobTypeHasAssets')) {
      if (!screensAsks.returnObsAssetList.answered) return setPageLoaded()
      const lists: List[] = [
        { field: 'obsAssetID', label: phrases.HVAsset, marks: 'ddlObsAsset saveControl' },
        { field: 'obsTestID', label: phrases.Test, marks: 'ddlObsTest saveControl' },
      ]
      return show(phrases.SelectAssetOrTest, lists, observation, fillAssets)
    }
    const isSolar = jobTypeHas('bJobTypeSolar')
    const circuit = isSolar ? `${phrases.String}/${usefulPhrases.csCircuit}` : usefulPhrases.csCircuit
    const board: List = {
      field: 'obsBoardID',
      label: isSolar ? usefulPhrases.Unit : usefulPhrases.csBoard,
      marks: 'ddlObsBoard saveControl',
    }
    // A visual condition report knows no circuits.
    const lists: List[] =
      getLocalStore('filterID') === filterType.iDVCRFilter
        ? [board]
        : [board, { field: 'obsCircuitID', label: circuit, marks: 'ddlObsCircuit saveControl' }]
    show(isSolar ? phrases.SelectABoardSolar : phrases.SelectABoard, lists, observation, () =>
      fillBoardCircuitDDLs(getLocalStore('currentBlock') ?? 0, '.ddlObsBoard', '.ddlObsCircuit'),
    )
  })

/** Newer installation certificates name a section alone: its first item stands for it. */
const namesSection = (): boolean =>
  getLocalStore('filterID') === filterType.iEICFilter && isPostAmendment2(getLocalStore('regCompliedWith'))

export const selectSI = (controlID: string): void =>
  withObservation(controlID, (observation) => {
    const isSection = namesSection()
    const section: List = {
      field: 'scheduleItemGroupID',
      entry: 1,
      label: isSection ? usefulPhrases.csScheduleItem : phrases.ScheduleItemSection,
      marks: 'siGroup',
    }
    const item: List = {
      field: 'scheduleItemID',
      entry: 1,
      label: usefulPhrases.csScheduleItem,
      marks: 'siID saveControl',
      isHidden: isSection,
    }
    show(phrases.SelectAScheduleItem, [section, item], observation, async () => {
      await fillSIGroupDDL(getLocalStore('currentBlock') ?? 0)
      const blank = document.querySelector<HTMLOptionElement>('.dialog select.siGroup option')
      if (blank) blank.text = placeHolderTxt.siGpList
      returnscheduleItemIDLocal(observation.observationGUID)
    })
  })
