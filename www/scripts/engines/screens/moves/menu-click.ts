import { byId } from '#base'
import { blockID, csUserRoleAddressManager } from '#config'
import { closeMenu, displayAlertMessage, displayConfirmMessage, setPageLoaded } from '#shell'
import { getLocalStore, removeLocalStore } from '#store'
import { csNoButton, csOKButton, csYesButton, errAlert, modalText } from '#texts'
import { asks } from '../asks.ts'
import { isTypedValueSaved } from '../leaving.ts'
import { hasRole, isApplianceJob, openJobType } from '../place.ts'
import { MoveToBlock } from './move-to-block.ts'
import { MoveToNextBlock, MoveToPrevBlock } from './next.ts'
import { openJobBlock } from './open-block.ts'

/** Elements that may lead to another page: entries of the side menu, the Next buttons, the circuit of a unit. */
const leavesPage = '.slide-out-menu, .next-btn, .brd-sub-menu'

type Swipe = 'swipeleft' | 'swiperight'

function move(element: Element | null, swipeToPage?: Swipe): unknown {
  if (swipeToPage === 'swipeleft') return MoveToNextBlock()
  if (swipeToPage === 'swiperight' || element?.matches('.previous-btn')) return MoveToPrevBlock()
  if (!element) return undefined
  const block = Number.parseInt(element.id.split('*')[1] ?? '', 10)
  if (!openJobType() || !element.matches(leavesPage)) return MoveToBlock(block)
  return element.matches('.next-btn') ? MoveToNextBlock() : openJobBlock(block)
}

/** A contact that was typed into the job and is not in the address book yet. */
function offerToKeepContact(go: () => unknown): unknown {
  const personID = getLocalStore('personID')
  if (personID && personID !== 'null') return setPageLoaded()
  if (isApplianceJob()) return asks.confirmSaveContact(false).then(go)
  return displayConfirmMessage({
    sTitleSpn: modalText.contactAddConfirmSaveContact,
    sMessage: modalText.contactAddConfirmSaveContactMsg,
    sButtonOK: csYesButton,
    sButtonFail: csNoButton,
    sHideBody: true,
    sOKConfirmFunction: async () => {
      if ((await asks.confirmSaveContact(false)) === false) return
      displayAlertMessage({
        sTitleSpn: errAlert.csAlertTitleSuccess,
        sMessage: modalText.contactAddConfirmSaveContactCreated,
        sButton: csOKButton,
        sOKAlertFunction: () => void go(),
      })
    },
  })
}

/**
 * To the block named in the id of the clicked element, or to a neighbour of the open one with a swipe, after what has
 * to be settled on the block that is left.
 */
export async function CheckSetInJobPage(sID: string, swipeToPage?: Swipe): Promise<void> {
  const element = byId(sID)
  if (!(element || swipeToPage) || !(await isTypedValueSaved())) return
  const left = getLocalStore('currentBlock')
  const typed = getLocalStore('contactEditedNotSaved')
  removeLocalStore('contactEditedNotSaved')
  const ofContact = left === blockID.iclientDetails || left === blockID.iinstallationDetails
  const mayKeep = hasRole(csUserRoleAddressManager) && asks.confirmSaveContact.answered
  if (typed && ofContact && mayKeep) await offerToKeepContact(() => move(element, swipeToPage))
  else await move(element, swipeToPage)
}

export function menuLinkClick(cnt: Element): void {
  if (cnt.id) void CheckSetInJobPage(cnt.id)
  else setPageLoaded()
  closeMenu()
}
