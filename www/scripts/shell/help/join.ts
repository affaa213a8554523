/*
 * Ties the help screens to the app: two blocks get the function that fills them, and clicks on
 * video links and help popups go to their handlers.
 */
import { on } from '../../base/index.ts'
import { blockID } from '../../config/index.ts'
import { setBlockHooks } from '../../content/index.ts'
import { showArticles } from './articles.ts'
import { dismissHelpPopup, moveHelpPopup } from './popups.ts'
import { processVideomenuLinkClick, showFirstVideo } from './videos.ts'

export function joinHelp(): void {
  setBlockHooks({
    [blockID.iHelp]: { fBlockFillFunction: showFirstVideo },
    [blockID.iFAQs]: { fBlockFillFunction: showArticles },
  })
  on('click', '.video-menu', (event, item) => {
    // Keeps the browser from following the link while the video is chosen.
    event.preventDefault()
    processVideomenuLinkClick(item)
  })
  on('click', '.help-popup-next', () => moveHelpPopup(1))
  on('click', '.help-popup-previous', () => moveHelpPopup(-1))
  on('click', '#dismissHelpPopupBtn', dismissHelpPopup)
}
