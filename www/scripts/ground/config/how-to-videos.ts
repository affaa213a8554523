import { phrases } from '#texts'
import { videoFiles, videoHost } from './settings.ts'

export interface HowToVideo {
  videoTitle: string
  /** Place in the list, counted from 0. */
  videoDisplayOrder: number
  /** The video host's code of the video; it follows the host's embed address. */
  embedCode: string
  /** Full address of a video file, played in place of an embedded one. */
  altURL?: string
  /** The entry is left out of the list on iOS. */
  hideVideoOnIOS?: boolean
}

const embedded = (videoTitle: string, embedCode: string) => ({ videoTitle, embedCode })
const file = (videoTitle: string, name: string) => ({
  videoTitle,
  embedCode: '',
  altURL: videoFiles && videoFiles + name,
})

/** Titles, codes and addresses are texts: each language may have videos of its own. */
export const howToVideos: readonly HowToVideo[] = [
  embedded(phrases.GettingStarted, phrases.EmbedGettingStarted),
  file(phrases.VideoExampleEICR, phrases.HowToAzureMyFirstEICR),
  embedded(phrases.FindingYourWayAround, phrases.EmbedFindingYourWay),
  embedded(phrases.UsingTheMenu, phrases.EmbedMenu),
  embedded(phrases.CreateABoard, phrases.EmbedCreateBoard),
  embedded(phrases.ManageJobs, phrases.EmbedManageJobs),
  embedded(phrases.SearchJobs, phrases.EmbedSearchJobs),
  embedded(phrases.Contacts, phrases.EmbedContacts),
  embedded(phrases.FAQSubTitleOfflineWrk, phrases.EmbedOffline),
  file(phrases.HowToW3, phrases.HowToAzureW3),
  embedded(phrases.CircuitTemplates, phrases.EmbedCircuitTemplates),
  embedded(phrases.CircuitsFillTheBlank, phrases.EmbedCircuitBlanks),
  file(phrases.VideoPATGettingStarted, phrases.HowToAzurePATGetStart),
  file(phrases.HowToRQM330Connect, phrases.HowToAzureRQM330Connect),
  file(phrases.HowToRQM330Test, phrases.HowToAzureRQM330Test),
  file(phrases.VideoRQM550, phrases.HowToAzureRQM550),
  embedded(phrases.CopyAJob, phrases.EmbedCopyJob),
  embedded(phrases.VideoReissueJob, phrases.EmbedReissueJob),
  embedded(phrases.DeletingArchivingAJo, phrases.EmbedArchivingJob),
].map((video, videoDisplayOrder) => ({ ...video, videoDisplayOrder }))

/** Address of a video's player; "" while the build names no place for videos. */
export const videoAddress = ({ altURL, embedCode }: HowToVideo): string =>
  altURL ?? (videoHost && videoHost + embedCode)
