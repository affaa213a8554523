/** What the page of a test says of the ohmmeter: whether it is linked, what it sends, and what is wrong. */
import { byId, html, type Markup, setMarkup, showById, writeById } from '#base'
import { blockID } from '#config'
import { playErrorSound, setStatus } from '#shell'
import { phrases } from '#texts'

const troubles = () => ({
  DATA_INVALID: phrases.TIDeviceConnectionDataCorrupt,
  DATA_MISSING: phrases.TIDeviceConnectionDataMissing,
  DATA_STALE: phrases.TIDeviceConnDataNotBeingReceived,
})
type Trouble = keyof ReturnType<typeof troubles>

const current = new Set<Trouble>()
let link: 'none' | 'connected' | 'lost' = 'none'
let incoming: Markup | undefined

function statusPlace(): HTMLElement | undefined {
  const standing = byId('ZYQU7wStatusOutput')
  if (standing) return standing
  const form = byId(`JsPlaceHolder${blockID.iTestResult}`)
  if (!form) return undefined
  const place = Object.assign(document.createElement('div'), { id: 'ZYQU7wStatusOutput' })
  form.before(place)
  return place
}

const troubleLines = (): Markup =>
  html`${[...current].map((trouble) => html`<p id="${trouble}" class="well bad" role="alert">${troubles()[trouble]}</p>`)}`

/** In the dialog of a transfer, which may cover the page of the test. */
export const transferTroubles = 'ZYQU7WoutputTroubles'

/** Called for each change, and when the page of a test is filled. */
export function showOhmmeterStatus(): void {
  writeById(transferTroubles, troubleLines())
  const isUp = link === 'connected'
  for (const button of document.querySelectorAll('.instumentButtons')) button.classList.toggle('active-KZR-btn', isUp)
  const place = link !== 'none' && statusPlace()
  if (!place) return
  const word = isUp ? phrases.TIDeviceConnecionSuccess : phrases.TIDeviceStatusDisconnected
  setMarkup(
    place,
    html`<p id="ZYQU7wStatusSuccess" class="well ${isUp ? 'good' : 'bad'}"><b>ZYQU7w status: ${word}</b></p>${troubleLines()}<div id="ZYQU7wStatusSuccessIncoming" class="well ${!incoming && 'hide'}">${incoming}</div>`,
  )
}

/** Troubles go with the link that had them. */
export function showLink(state: typeof link): void {
  current.clear()
  link = state
  incoming = undefined
  showOhmmeterStatus()
}

/** The news of each line takes the place of the last. */
export function showIncoming(news?: Markup): void {
  incoming = news
  writeById('ZYQU7wStatusSuccessIncoming', news)
  showById('ZYQU7wStatusSuccessIncoming', news)
}

/** Tells the user once, until the trouble has gone. */
export function ZYQU7WerrorHandler(error: Trouble): void {
  if (current.has(error)) return
  current.add(error)
  setStatus(troubles()[error], 5000)
  void playErrorSound()
  showOhmmeterStatus()
}

export function ZYQU7WremoveError(error: Trouble): void {
  if (current.delete(error)) showOhmmeterStatus()
}
