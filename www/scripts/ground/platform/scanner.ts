/** Reads a barcode or a QR code with the camera. The libraries are loaded at the first scan. */
import { wait } from '#base'
import { getAppShellPlatform } from './shell.ts'

/**
 * Answers the text of the first code, or nothing once the signal has stopped it; the camera is then off again.
 * Rejects when there is no camera or the user withholds it.
 */
type Scanner = (stop: AbortSignal, video: HTMLVideoElement) => Promise<string | undefined>

/** Android shows the camera's picture behind the web view, which has to be transparent meanwhile. */
export const scansBehindPage = (): boolean => getAppShellPlatform() === 'android'

interface CameraStatus {
  authorized: boolean
  /** For good. With neither, the user may be asked again. */
  denied: boolean
}

/** Asks the user for the camera, where the app has to. Elsewhere the browser asks when the camera starts. */
export async function prepareQRScanner(): Promise<CameraStatus | undefined> {
  if (!scansBehindPage()) return undefined
  const { BarcodeScanner } = await import('@capacitor-mlkit/barcode-scanning')
  const { camera } = await BarcodeScanner.requestPermissions()
  return { authorized: camera === 'granted' || camera === 'limited', denied: camera === 'denied' }
}

const scanBehindPage: Scanner = async (stop) => {
  const { BarcodeScanner } = await import('@capacitor-mlkit/barcode-scanning')
  if (!(await prepareQRScanner())?.authorized) throw new Error('No permission for the camera')
  if (stop.aborted) return undefined
  let starting: Promise<unknown> | undefined
  try {
    return await new Promise((resolve, reject) => {
      stop.addEventListener('abort', () => resolve(undefined))
      starting = Promise.all([
        BarcodeScanner.addListener('barcodesScanned', ({ barcodes: [code] }) => code && resolve(code.rawValue)),
        BarcodeScanner.addListener('scanError', ({ message }) => reject(new Error(message))),
        BarcodeScanner.startScan(),
      ]).catch(reject)
    })
  } finally {
    // A camera that is still starting would outlive the stop.
    await starting
    await BarcodeScanner.removeAllListeners()
    await BarcodeScanner.stopScan()
  }
}

const framesPerSecond = 10
/** The side of the box that the user aims with, 250 px in a square picture of 400. Codes beside it are not read. */
const box = 250 / 400

async function scanInPage(stop: AbortSignal, video: HTMLVideoElement): Promise<string | undefined> {
  const { readCode } = await import('./code-reader.ts')
  const camera = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  })
  try {
    if (stop.aborted) return undefined
    video.srcObject = camera
    await video.play()
    while (!stop.aborted) {
      const { videoWidth: width, videoHeight: height } = video
      const side = Math.round(Math.min(width, height) * box)
      const frame = await createImageBitmap(video, (width - side) / 2, (height - side) / 2, side, side)
      const text = await readCode(frame).finally(() => frame.close())
      if (text && !stop.aborted) return text
      await wait(1000 / framesPerSecond)
    }
    return undefined
  } finally {
    for (const track of camera.getTracks()) track.stop()
    if (video.srcObject === camera) video.srcObject = null
  }
}

export const scanCode: Scanner = (stop, video) => (scansBehindPage() ? scanBehindPage : scanInPage)(stop, video)
