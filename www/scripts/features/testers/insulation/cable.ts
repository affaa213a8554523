/** A Q9 tester on a USB cable, in browsers that offer serial ports. The tester begins by itself. */
import { html } from '#base'
import { type SerialPortLink, usbSerial } from '#platform'
import { displayAlertMessage } from '#shell'
import { csOKButton, errAlert, phrases } from '#texts'
import { faultOf } from '../link/engine.ts'
import { holdTesters } from '../link/other-tab.ts'
import { traceLink } from '../link/trace.ts'
import { DataArrives, endOfData, startCapture } from './capture.ts'

const baudRate = 38_400

/** Held until it is unplugged. */
let port: SerialPortLink | undefined
let isRead = false

async function listenToPort(open: SerialPortLink): Promise<void> {
  isRead = true
  const decoder = new TextDecoder()
  await open.read((bytes) => DataArrives(decoder.decode(bytes, { stream: true })))
  isRead = false
  port = undefined
  await endOfData()
}

export async function CableButtonPressed(): Promise<void> {
  try {
    port ??= await usbSerial.open(baudRate)
    holdTesters()
    await startCapture({ name: '' })
    await port.raiseSignals()
    if (!isRead) void listenToPort(port)
  } catch (error) {
    traceLink(`Cable: ${error}`)
    const isAbsent = faultOf(error) === 'absent'
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: isAbsent
        ? phrases.WebSerialAPINotSupported
        : html`${phrases.USBSerialConnectionFailed}${(error as Error).message}`,
      sButton: csOKButton,
    })
  }
}
