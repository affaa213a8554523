/** The dialogs for what a list does not hold: any value, a board's area, a phrase. */
import { htmlEscape, numberOf } from '#base'
import { blockID, csModalSaveCall } from '#config'
import { displayAlertMessage, hideModal, refreshBlock, resetEmptyModal } from '#shell'
import { getLocalStore } from '#store'
import { csOKButton, errAlert, fill, phrases } from '#texts'
import { asks } from '../asks.ts'
import { checkSetAsDefault } from '../cells/commit.ts'
import { returnphraseListLocal } from '../lists/phrases.ts'
import { saveControlByClass } from '../save/save.ts'

const named = (name: string): HTMLInputElement | undefined =>
  [...document.getElementsByName(name)].find((input) => input instanceof HTMLInputElement)

function refuse(message: string, field: string, input?: HTMLElement): void {
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(message, field),
    sButton: csOKButton,
    sOKAlertFunction: () => input?.focus(),
  })
}

const close = (then?: () => void): Promise<void> =>
  hideModal(document.getElementById('empty-modal'), resetEmptyModal, then)

export async function createOtherBtnClick(event?: Event): Promise<void> {
  const input = named('other-name-focus')
  if (!input) return
  if (input.value) await checkSetAsDefault(event, false)
  else refuse(errAlert.csAlertBlank, phrases.Name, input)
}

/** The board's new area is in every list of areas from then on. */
export async function createOtherAreaBtnClick(): Promise<void> {
  const input = named('other-area-focus')
  if (!input) return
  if (!input.value) return refuse(errAlert.csAlertBlank, phrases.Name, input)
  if (await saveControlByClass(input, undefined, csModalSaveCall)) await close(refreshBlock)
}

/** Blocks whose dialog names the item that the phrase is for. */
const byDialog: readonly (number | null)[] = [blockID.iEVChecklist, blockID.iSITable, blockID.iObservationTable]

function itemOfPhrase(block: number | null, input: HTMLElement): number | null {
  const list = [...document.querySelectorAll<HTMLSelectElement>('select.siID')].findLast(
    ({ id }) => numberOf(id, 'block') === block,
  )
  const item =
    block === blockID.iObservationDetails
      ? Number.parseInt(list?.value ?? '', 10)
      : byDialog.includes(block)
        ? Number.parseInt(input.id.split('*')[1] ?? '', 10)
        : Number.NaN
  return Number.isNaN(item) ? null : item
}

/** Adds a phrase of the user's own and puts it into the observation. */
export async function createOtherphraseBtnClick(): Promise<void> {
  const input = named('otherphrase-name-focus')
  if (!input) return
  const text = input.value
  if (!text) return refuse(errAlert.csAlertBlank, errAlert.csAlertReplaceText, input)
  const block = getLocalStore('currentBlock')
  await asks.addphraseLocal(htmlEscape(text), itemOfPhrase(block, input))
  asks.setphrase(null, text)
  if (block !== blockID.iEVChecklist && block !== blockID.iSITable) return close(refreshBlock)
  // More phrases may follow for the same item.
  const item = document.getElementById('addNewOptionArea')?.firstElementChild?.id
  returnphraseListLocal({ iSI: Number.parseInt(item ?? '', 10) || null, sDDL: 'jsPhrase', bBlankFirstElement: true })
  input.value = ''
}
