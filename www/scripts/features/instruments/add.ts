/** The dialog that adds an instrument to the register. */
import { getNextGuid, htmlEscape } from '#base'
import { blockID, modalIDs } from '#config'
import { FillDDL, mayUseName, perform, testInstrumentName } from '#forms'
import { type MasterTestInstrument, masterTestInstrument } from '#records'
import { MoveToBlock } from '#screens'
import { closeEmptyModal, displayAlertMessage, once, openDialog, refreshBlock, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import {
  csOKButton,
  csReplaceConfirmTitle,
  errAlert,
  fill,
  inEnglish,
  insideSentence,
  phrases,
  usefulPhrases,
} from '#texts'
import { type Model, masterTestInstrumentModels } from './models.ts'

const models = 'ti-model-id-focus'
const names = 'ti-name-focus'

type Answer = (testInstrumentID: string | undefined) => void

/** Who waits for the instrument of the open dialog. */
let waiting: Answer | undefined

function answer(testInstrumentID?: string): void {
  const settle = waiting
  waiting = undefined
  settle?.(testInstrumentID)
}

/** Appliances are tested with the models that can do it. */
const offeredModels = (): Model[] =>
  masterTestInstrumentModels.filter(
    ({ can }) => getLocalStore('currentBlock') !== blockID.iPATTest || can.includes('tipat'),
  )

function onShown(): void {
  const ddlList = offeredModels().map((model) => ({
    keyValue: model.timodelID,
    keyName: testInstrumentName(model),
  }))
  void FillDDL({ ddlid: models, ddlType: 'tim', ddlList })
  // A Yes to the question about a name closes the dialog too; what it starts runs first.
  document
    .getElementById('empty-modal')
    ?.addEventListener('dialoghidden', () => setTimeout(() => answer()), { once: true })
}

/** Id of the instrument that the user adds, when the dialog has closed; nothing when he leaves it without one. */
export function newTIModalClick(): Promise<string | undefined> {
  answer()
  return new Promise((resolve) => {
    waiting = resolve
    void openDialog(modalIDs.newTIModal, { callback: onShown })
  })
}

/** A model brings its name and its abilities. */
export function newInstrument(modelID: string, name: string): MasterTestInstrument {
  const model = masterTestInstrumentModels.find(({ timodelID }) => String(timodelID) === modelID)
  const values = model
    ? {
        timodel: model.timodel,
        timanufacturer: model.timanufacturer,
        ...Object.fromEntries(model.can.map((ability) => [ability, true])),
      }
    : { timodel: name }
  return masterTestInstrument({ ...values, testInstrumentID: getNextGuid() })
}

async function addNewTestInstrumentLocal(modelID: string, name: string): Promise<string | undefined> {
  const instrument = newInstrument(modelID, name)
  setStatus(phrases.Adding, 2000)
  const added = await perform('addNewTestInstrumentLocal', () =>
    setStore('masterTestInstrument', [...(getLocalStore('masterTestInstrument') ?? []), instrument]),
  )
  if (!added) return undefined
  void setStore('tiName', instrument.timodel)
  void setStore('testInstrumentID', instrument.testInstrumentID)
  return instrument.testInstrumentID ?? undefined
}

const textOf = (id: string): string =>
  (document.getElementById(id) as HTMLInputElement | HTMLSelectElement | null)?.value.trim() ?? ''

/** The save button of the dialog. */
export const createTIBtnClick = once(async () => {
  const modelID = textOf(models)
  const name = htmlEscape(textOf(names))
  if (!modelID && !name) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertBlank, usefulPhrases.csTestInstrument),
      sButton: csOKButton,
    })
    return
  }
  const request = { dupName: name, sTable: 'new test instrument' } as const
  const words = { same: inEnglish('of the same model', errAlert.csAlertWithTheSameName), title: csReplaceConfirmTitle }
  const instrument = inEnglish('a test instrument with model no', insideSentence(usefulPhrases.csTestInstrument))
  if (!modelID && !(await mayUseName(request, instrument, words))) return
  const settle = waiting
  waiting = undefined
  const testInstrumentID = await addNewTestInstrumentLocal(modelID, name)
  if (!testInstrumentID) {
    // The dialog stays as it is: the user may try again, or leave it.
    waiting = settle
    return
  }
  await closeEmptyModal()
  settle?.(testInstrumentID)
})

/** The buttons of the register: the new instrument's page opens. */
export async function addToRegister(): Promise<void> {
  const testInstrumentID = await newTIModalClick()
  if (!testInstrumentID) return
  setCurrentActiveRowToStore(getLocalStore('currentBlock'), testInstrumentID, true)
  await MoveToBlock(blockID.iTestInstrumentDetails, refreshBlock)
}
