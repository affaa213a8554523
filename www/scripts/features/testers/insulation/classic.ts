/** The Q9 and QVB testers on the classic link, which an Android device has paired. */
import { wait } from '#base'
import { type ClassicLink, classicSerial, type FoundDevice } from '#platform'
import { displayAlertMessage, setPageLoaded, setPageLoading, setStatus } from '#shell'
import { errAlert, phrases } from '#texts'
import { sendRequest } from '../classic/request.ts'
import { enterTester } from '../link/instrument.ts'
import { traceLink } from '../link/trace.ts'
import { DataArrives, endOfData, startCapture } from './capture.ts'
import { downloadStream, endOfRecords, onBtDataQVB } from './qvb-download.ts'

/** Tells that the tester may be put away. */
const letGo = (link: ClassicLink, kind: 'Q9' | 'QVB') => async (): Promise<void> => {
  await link.disconnect()
  setStatus(`${kind} ${phrases.TIDeviceStatusDisconnected}`, 5000)
}

async function open(device: FoundDevice, lost: () => unknown): Promise<ClassicLink | undefined> {
  setPageLoading()
  try {
    const link = await classicSerial.connect(device.id, () => {
      setStatus('DEVICE DISCONNECTED', 5000)
      lost()
    })
    enterTester(device).catch((error) => traceLink(`Not entered: ${error}`, device))
    return link
  } catch (error) {
    traceLink(`Not linked: ${error}`, device)
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: phrases.TIDeviceConnectionError })
    return undefined
  } finally {
    setPageLoaded()
  }
}

/** In ms: the tester is not ready at once. */
const settling = 500

export async function connectIntHV(device: FoundDevice): Promise<void> {
  const link = await open(device, endOfData)
  if (!link) return
  await startCapture({ name: device.name, letGo: letGo(link, device.name.startsWith('Q9') ? 'Q9' : 'QVB') })
  // Here every byte is a character.
  link.readBytes((bytes) => DataArrives(String.fromCharCode(...bytes)))
  await wait(settling)
  await sendRequest(link, 'i').catch((error) => traceLink(`Not asked: ${error}`, device))
}

export async function connectQVB(device: FoundDevice): Promise<void> {
  const link = await open(device, endOfRecords)
  if (!link) return
  link.readBytes(onBtDataQVB)
  downloadStream({ name: device.name, send: (letter) => sendRequest(link, letter), letGo: letGo(link, 'QVB') })
}
