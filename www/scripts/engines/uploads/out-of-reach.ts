/** Pictures are not kept on the device. One that cannot be fetched says so, and comes when the signal does. */
import { gcs_blobStore } from '#config'
import { phrases } from '#texts'

/** Stands in the script, so that it needs no request itself. */
const cloud = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="120" viewBox="0 0 40 30"><path d="M0 0h40v30H0z" fill="#edf1f3"/>
    <path d="M14 21a4 4 0 0 1 0-8 6 6 0 0 1 11.7-1A4.5 4.5 0 0 1 26 21zM12 7l16 17" fill="none" stroke="#6f7e88" stroke-linecap="round"/></svg>`,
)}`

function standIn({ target }: Event): void {
  if (!(target instanceof HTMLImageElement)) return
  const address = target.getAttribute('src')
  if (!address?.startsWith(gcs_blobStore)) return
  Object.assign(target, { src: cloud, title: phrases.PictureOutOfReach }).dataset.address = address
}

function fetchAgain(): void {
  for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-address]'))
    if (picture.src === cloud) picture.src = picture.dataset.address ?? ''
}

function forget({ target }: Event): void {
  if (!(target instanceof HTMLImageElement) || !target.dataset.address || target.src === cloud) return
  target.removeAttribute('title')
  target.removeAttribute('data-address')
}

/** Neither event of a picture bubbles. */
export function watchPictures(): void {
  document.addEventListener('error', standIn, true)
  document.addEventListener('load', forget, true)
  addEventListener('online', fetchAgain)
}
