import { byId, html, raw, setMarkup } from '#base'
import { blockID, gcs_versionDateAndTime } from '#config'
import type { BlockHooks } from '#content'
import {
  generateSupportPageHTML,
  getHomePageText,
  ifJoined,
  offerArticles,
  offerVideos,
  shellAsks,
  showFirstVideo,
} from '#shell'
import { getLocalStore } from '#store'
import { DisplayLangCode, phrases, supportLink } from '#texts'
import { asks } from '../asks.ts'

const fill = (id: string, content: ReturnType<typeof html>): void => {
  const section = byId(id)
  if (section) setMarkup(section, content)
}

function showVideos(): void {
  showFirstVideo()
  if (!navigator.onLine) offerVideos(false)
}

function showArticles(): void {
  fill('topicsAndArticlesSection', generateSupportPageHTML())
  offerArticles(navigator.onLine)
}

async function showNews(): Promise<void> {
  fill(
    'whatsNewSection',
    html`<div id="databaseLoginPageHeader"></div><div id="databaseLoginPageText"><p>${phrases.NoNews}</p></div>`,
  )
  await getHomePageText(DisplayLangCode())
}

const showAbout = (): void =>
  fill(
    'aboutUsSection',
    html`<p>${phrases.VersionOnDevice} ${gcs_versionDateAndTime}</p><p>${phrases.EmailColon} ${raw(supportLink)}</p>`,
  )

/** The open job's file is written first, so that the list shows its newest state. */
async function showAppFiles(): Promise<void> {
  if (getLocalStore('inspectionID')) await ifJoined(shellAsks.saveFileToAppStorageIfCordova)
  await ifJoined(asks.getAppFilesForUIFileList)
}

export const informationHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.iHelp]: { fBlockFillFunction: showVideos },
  [blockID.iFAQs]: { fBlockFillFunction: showArticles },
  [blockID.iWhatsNew]: { fBlockFillFunction: showNews },
  [blockID.iAboutUs]: { fBlockFillFunction: showAbout },
  [blockID.iAppFileStorageManager]: { fBlockFillFunction: showAppFiles },
}
