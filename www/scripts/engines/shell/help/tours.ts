import { blockID, helpPopupImages as image } from '#config'
import { isOffered } from '#content'
import { helpPopupAssets as captions, phrases, helpPopupSubText as texts } from '#texts'

export interface Step {
  text: string
  picture?: string
  caption?: string
}

interface Tour {
  title: string
  steps: Step[]
}

/** The texts of all tours stand in one list; a tour takes its share from `first` on. */
function steps(first: number, pictures: readonly string[], named: readonly string[]): Step[] {
  return pictures.map((picture, i) => ({ text: texts[first + i] ?? '', picture, caption: named[i] }))
}

/** The guided tips, by the name that a page or block carries. */
export const tours: Record<string, () => Tour> = {
  welcome: () => ({
    title: phrases.CurrentJobs,
    steps: steps(0, [image.addJob1, image.addJob2, image.addJob3, image.addJob4], captions.welcome),
  }),
  navmenu: () => ({
    title: phrases.UsingTheMenu,
    steps: steps(
      4,
      [image.navMenu1, image.navMenu2, image.navMenu3, image.navMenu4, image.addJob3],
      captions.navmenu,
    ).filter(({ picture }) => picture !== image.navMenu3 || isOffered(blockID.iPreviewReport)),
  }),
  boards: () => ({
    title: phrases.Boards,
    steps: steps(9, [image.brdstable1, image.brdstable2, image.brdstable3, image.brdstable3], captions.boards),
  }),
  cct: () => ({
    title: phrases.Circuits,
    steps: steps(13, [image.cctrcdobs1, image.cctrcdobs2, image.navMenu1], captions.cct),
  }),
  myprofile: () => ({ title: phrases.MyProfile, steps: texts.slice(16, 18).map((text) => ({ text })) }),
  companyprofile: () => ({ title: phrases.CompanyProfile, steps: texts.slice(18, 19).map((text) => ({ text })) }),
}
