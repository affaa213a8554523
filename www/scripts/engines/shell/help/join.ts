import { on } from '#base'
import { dismissHelpPopup, moveHelpPopup } from './popups.ts'
import { hasVideos, processVideomenuLinkClick } from './videos.ts'

export function joinHelp(): void {
  if (!hasVideos()) for (const link of document.querySelectorAll('.changePageHT')) link.remove()
  on('click', '.video-menu', (event, item) => {
    event.preventDefault()
    processVideomenuLinkClick(item)
  })
  on('click', '.help-popup-next', () => moveHelpPopup(1))
  on('click', '.help-popup-previous', () => moveHelpPopup(-1))
  on('click', '#dismissHelpPopupBtn', dismissHelpPopup)
}
