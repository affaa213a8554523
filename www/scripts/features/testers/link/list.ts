/** Instruments in reach, as a list in the open dialog. */
import { byId, html } from '#base'
import { appBluetooth, type FoundDevice } from '#platform'
import { shownName } from './devices.ts'
import { onListError } from './discover.ts'

/**
 * `mark`: the class by which a click on the entry is known; `kind` follows the name. An instrument that is listed
 * already is replaced.
 */
export function listDevice(listID: string, mark: string, { id, name }: FoundDevice, kind = ''): void {
  const list = byId(listID)
  if (!list || !name) return
  for (const { dataset, parentElement } of list.querySelectorAll('button'))
    if (dataset.deviceId === id || dataset.instrumentName === name) parentElement?.remove()
  const entry = html`<li><button type="button" class="btn ${mark}" data-device-id="${id}" data-instrument-name="${name}">${shownName(name)}${kind}</button></li>`
  list.insertAdjacentHTML('beforeend', `${entry}`)
}

/** In s. */
const scanTime = 20

/** Settles when the time is over or the dialog has gone. */
export async function scanForDialog(services: string[], found: (device: FoundDevice) => void): Promise<void> {
  const stop = new AbortController()
  byId('empty-modal')?.addEventListener('dialoghidden', () => stop.abort(), { once: true })
  await appBluetooth.scan({ services, seconds: scanTime, found, stop: stop.signal }).catch(onListError)
}
