export { asks as shellAsks, type SaveRequest } from './asks.ts'
export {
  type AlertParams,
  type ConfirmParams,
  displayAlertMessage,
  displayConfirmMessage,
  showAlert,
} from './dialogs/alerts.ts'
export { cleanMarkup, type DialogText } from './dialogs/cleanMarkup.ts'
export {
  closeEmptyModal,
  displayEmptyModal,
  hideModal,
  type ModalButton,
  type ModalParams,
  removeConfirmAlertMessages,
  resetEmptyModal,
  showModal,
} from './dialogs/modal.ts'
export { resetMobileMenu, setPageLoaded, setPageLoading } from './frame/busy.ts'
export {
  getCurrentScrollPositionForBlock,
  keepScrollPosition,
  setCurrentScrollPositionForBlock,
  setScrollPosition,
} from './frame/scroll.ts'
export { showHideInJobMenu } from './frame/sideMenu.ts'
export { setcircuitStatus, setStatus } from './frame/status.ts'
export { joinShell } from './join.ts'
export { startLoginPage } from './public/login-page.ts'
export { startPage } from './session/start.ts'
