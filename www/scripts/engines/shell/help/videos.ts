import { html, type Markup, setMarkup } from '#base'
import { type HowToVideo, howToVideos, videoAddress } from '#config'
import { getAppShellPlatform } from '#platform'
import { phrases, videoNotAvailable } from '#texts'
import { closeMenu } from '../frame/side-menu.ts'

/** A video without an address is not offered: the build names no place for it. */
const isListed = (video: HowToVideo): boolean =>
  videoAddress(video) !== '' && !(video.hideVideoOnIOS && getAppShellPlatform() === 'ios')

export const hasVideos = (): boolean => howToVideos.some(isListed)

/** The list that the how-to page shows in its side menu. */
export const generateHowToPageVideoListHTML = (): Markup =>
  html`<ul id="video-list-accordion" class="accordion stickymenu">${howToVideos
    .filter(isListed)
    .map(
      ({ videoTitle, videoDisplayOrder: place }, i) =>
        html`<li><a href="#" id="vid*${place}" class="video-menu vid0${place} slide-out-menu ${i === 0 && 'active'}">${videoTitle}</a></li>`,
    )}</ul>`

/** Shows the first video of the list, or says that there is none. */
export function showFirstVideo(): void {
  const first = howToVideos.find(isListed)
  if (first) generateHowToPageVideoHTML(first.videoDisplayOrder)
  else tellNoVideos(phrases.NoVideosYet)
}

export function generateHowToPageVideoHTML(place: number): void {
  const video = howToVideos[place]
  const frame = document.getElementById('contents')
  if (!video || !frame) return
  for (const title of document.querySelectorAll('.howToTitle')) title.textContent = video.videoTitle
  setMarkup(
    frame,
    html`<div class="youtube-embed"><iframe src="${videoAddress(video)}" title="${video.videoTitle}" allow="autoplay; fullscreen" allowfullscreen></iframe></div>`,
  )
}

export function processVideomenuLinkClick(item: HTMLElement): void {
  const place = Number(item.id.split('*')[1])
  for (const other of document.querySelectorAll('.video-menu')) other.classList.toggle('active', other === item)
  closeMenu()
  generateHowToPageVideoHTML(place)
}

const tellNoVideos = (text: string): void => {
  for (const line of document.querySelectorAll('.howto-msg-section')) line.textContent = text
}

/** Videos come from the network: without it the page says so. */
export function offerVideos(online: boolean): void {
  for (const section of document.querySelectorAll('.howto-video-section')) section.classList.toggle('hide', !online)
  tellNoVideos(online ? '' : videoNotAvailable)
}
