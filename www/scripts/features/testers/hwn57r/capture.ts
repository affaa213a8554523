/** Takes the memory of the earth tester in, and lets the tester go once its results are stored. */
import { TarvexBLEServiceID, TarvexTransmitID } from '#config'
import { isApp, type LowEnergyLink } from '#platform'
import { disableBtnClick, playErrorSound, told } from '#shell'
import { getLocalStore } from '#store'
import { receive, StoredDataModal } from '#test-records'
import { phrases } from '#texts'
import { linkOf } from '../link/connection.ts'
import { bring } from '../link/messages.ts'
import { traceLink } from '../link/trace.ts'
import { hasEnded, ParseHWNData } from './results.ts'

/** In ms, since the request or the last data. */
const silence = 8000

const title = 'HWN57R'
const current = (): LowEnergyLink | undefined => linkOf(getLocalStore('macHWN') ?? '')

let text = ''
let decoder = new TextDecoder()
let timer: ReturnType<typeof setTimeout> | undefined

async function tellTrouble(isWhole: boolean, count: number): Promise<void> {
  if (isWhole && count > 0) return
  void playErrorSound()
  const silent = count > 0 ? phrases.TIDeviceConnectionDataMissing : phrases.TIDeviceConnDataNotBeingReceived
  await told(title, isWhole ? phrases.EarthTesterEmpty : silent)
}

/** Without its end the user gets what has arrived, and is told so. */
async function takeResults(isWhole: boolean): Promise<void> {
  clearTimeout(timer)
  timer = undefined
  const results = ParseHWNData(text)
  text = ''
  const isStored = await receive(results, { at: 'end', marks: 'alone' }).then(
    () => true,
    // The user was told that the device is full. The tester still has them.
    () => false,
  )
  bring('.HWN57R-download', `${title} ${phrases.HVInstrumentData}`, async () => {
    await tellTrouble(isWhole, results.length)
    await StoredDataModal()
  })
  if (isWhole && isStored) await HWNBTdisconnect()
}

/** A browser's user would have to choose the tester anew for its next results. */
async function HWNBTdisconnect(): Promise<void> {
  if (isApp()) await current()?.disconnect()
}

function waitForMore(): void {
  clearTimeout(timer)
  timer = setTimeout(() => void takeResults(false), silence)
}

async function sendDataHWN(command: string): Promise<void> {
  await current()?.write(TarvexBLEServiceID, TarvexTransmitID, new TextEncoder().encode(command))
}

/** The button of the dialog, which tells how to prepare the tester. */
export function HWN57RGetData(button: HTMLButtonElement): void {
  disableBtnClick(button)
  text = ''
  decoder = new TextDecoder()
  waitForMore()
  sendDataHWN('t').catch((error) => traceLink(`Not asked: ${error}`))
}

function HWNDataArrives(chunk: string): void {
  // A line end may follow the end of the memory.
  if (!timer && !chunk.trim()) return
  text += chunk
  if (hasEnded(text)) void takeResults(true)
  else waitForMore()
}

export const onDataHWN = (bytes: Uint8Array): void => HWNDataArrives(decoder.decode(bytes, { stream: true }))

export function onLoseConnectionHWN(): void {
  if (timer) void takeResults(false)
}
