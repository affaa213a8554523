/** What a linked Q9 or QVB8 tester can send, and the keys to press on it. Its own dialog then shows what arrives. */
import { html, type Markup, writeById } from '#base'
import { radios } from '#shell'
import { getLocalStore, setStore } from '#store'
import { csReceived, phrases } from '#texts'
import type { Mode } from './q9-text.ts'

/** Until the user has chosen, a running test is expected. */
export const transmissionMode = (): Mode => (getLocalStore('instrumentTranmissionMode') === 'T' ? 'T' : 'S')

const place = 'hvCapture'

function keysToPress(): Markup {
  const [picture, text] =
    transmissionMode() === 'T' ? ['Q9TestMode', phrases.Q9TestMode] : ['Q9StreamingMode', phrases.Q9StreamingMode]
  return html`<img id="imgTransmissionMode" src="../imgMain/Instrument/${picture}.JPG" alt="" width="160" height="48">${text}`
}

export function connectedPanel(name: string): Markup {
  const choice = (value: Mode, label: string) => ({
    value,
    label,
    id: `radtt${value}`,
    input: 'radTransmissionMode',
    checked: transmissionMode() === value,
  })
  return html`<div id="${place}"><p>${phrases.Q9ConnectedTo} : <b>${name || 'Tarvex Device'}</b></p>
    ${radios('radTM', phrases.Q9youcannowsend, [choice('T', phrases.Q9TransmitStoredtests), choice('S', phrases.Q9Streamliveresults)])}
    <p id="lblTransmissionMode" aria-live="polite">${keysToPress()}</p></div>`
}

export function chooseTransmission(choice: HTMLElement): void {
  void setStore('instrumentTranmissionMode', (choice as HTMLInputElement).value === 'S' ? 'S' : 'T')
  writeById('lblTransmissionMode', keysToPress())
}

export const showReceived = (text: string): void => writeById(place, `${csReceived}: ${text}`)
export const isPanelOpen = (): boolean => document.getElementById(place) !== null
