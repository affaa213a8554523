/** For support: shows what an instrument sends over Bluetooth Low Energy, and sends it what is typed. */
import { byId, showById } from '#base'
import { modalIDs, TarvexBLEServiceID, TarvexReceiveID } from '#config'
import { deviceFiles, isApp, saveTextFileWeb } from '#platform'
import { openDialog, playSuccessSound, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import { chooseTester } from '../link/app.ts'
import { connectInBrowser } from '../link/browser.ts'
import { linkOf } from '../link/connection.ts'
import type { Family } from '../link/families.ts'
import { listDevice, scanForDialog } from '../link/list.ts'
import { traceLink } from '../link/trace.ts'
import { onError } from '../link/trouble.ts'
import { linkWords } from '../link/words.ts'
import { DataArrives } from './capture.ts'
import { sendDataQVB } from './send.ts'

const output = (): HTMLTextAreaElement | null => byId<HTMLTextAreaElement>('qvbTextArea')

function append(text: string): void {
  const area = output()
  if (!area) return
  area.value += text
  area.scrollTop = area.scrollHeight
}

type Show = (bytes: Uint8Array, text: string) => string
const asBytes: Show = (bytes) => `${bytes.join()}[${bytes.length}]\r\n`
const asText: Show = (_bytes, text) => text

/** By what a name contains; each that fits has its say. */
const kinds: readonly (readonly [part: string, show: Show])[] = [
  ['QVB7', asBytes],
  ['QVB6', asBytes],
  ['QVB8', asText],
  ['PAT', asText],
]

/** What a Q9 sends goes where its readings belong. */
export function onDataQVB(name: string): (bytes: Uint8Array) => void {
  const decoder = new TextDecoder()
  return (bytes) => {
    const text = decoder.decode(bytes, { stream: true })
    traceLink(`onDataQVB | ${bytes.join()} | ${text}`, { name })
    const shown = kinds.filter(([part]) => name.includes(part)).map(([, show]) => show(bytes, text))
    if (name.includes('Q9')) DataArrives(text)
    else if (shown.length === 0) shown.push(`${asBytes(bytes, text)}${text}\r\n`)
    append(shown.join(''))
  }
}

function showControls(isLinked: boolean): void {
  for (const id of ['qvbBTdisconnect', 'qvbSending']) showById(id, isLinked)
}

/** Any instrument of the maker. */
const anyInstrument: Family = {
  fits: () => true,
  advertised: TarvexBLEServiceID,
  prefix: '',
  service: TarvexBLEServiceID,
  channels: (name) => [{ characteristic: TarvexReceiveID, received: onDataQVB(name) }],
  isComplete: (open) => open > 0,
  warmUp: () => 0,
  texts: () => linkWords('QVB'),
  expectedKey: 'QVBTempMacID',
  linkedKey: 'macQVB',
  keep: ({ id }) => void setStore('macQVB', id),
  linked() {
    setPageLoaded()
    setStatus(`QVB ${phrases.TIDeviceConnecionSuccess}`, 2000)
    playSuccessSound()
    showControls(true)
  },
  forget(id) {
    if (getLocalStore('macQVB') === id) removeLocalStore('macQVB')
  },
  lost(id) {
    setPageLoaded()
    anyInstrument.forget(id)
    showControls(false)
  },
}

function qvbBTscan(): void {
  showControls(false)
  if (isApp())
    void scanForDialog([TarvexBLEServiceID], (device) => listDevice('ListOfQVBInstrumentsUL', 'QVBDevice', device))
  else void connectInBrowser(anyInstrument)
}

export const loadQVBBTModal = (): Promise<void> => openDialog(modalIDs.QVBBluetoothModal, { callback: qvbBTscan })

export const connectListed = ({ dataset }: HTMLElement): Promise<void> =>
  chooseTester(anyInstrument, dataset.deviceId ?? '', '')

const current = () => linkOf(getLocalStore('macQVB') ?? '')

/** The button's number is that of the encoding. */
export async function qvbBTsend({ id }: HTMLElement): Promise<void> {
  const link = current()
  const text = byId<HTMLInputElement>('qvbText')?.value ?? ''
  if (link) await sendDataQVB(link, text, Number(id.at(-1))).catch(onError)
}

export async function qvbBTdisconnect(): Promise<void> {
  const link = current()
  if (link) anyInstrument.lost(link.id)
  await link?.disconnect()
}

export function clearQVBTextArea(): void {
  const area = output()
  if (area) area.value = ''
}

const exportFile = 'QVBresults.txt'
const onErrorCreateExportFile = (error: unknown): void => console.error('Error creating file:', error)

export async function exportQVBText(): Promise<void> {
  const text = output()?.value ?? ''
  if (isApp())
    await deviceFiles
      .writeDownload(exportFile, text)
      .then(() => console.info('Successful QVB Results file write...'), onErrorCreateExportFile)
  else saveTextFileWeb(new Blob([text], { type: 'text/plain' }), exportFile)
}
