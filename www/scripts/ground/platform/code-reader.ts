/** Finds a barcode or a QR code in a picture. Heavy: import it on demand. */
import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill'
import engine from 'zxing-wasm/reader/zxing_reader.wasm?url'

let detector: BarcodeDetector | undefined

export async function readCode(picture: ImageBitmap): Promise<string | undefined> {
  if (!detector) {
    // Left alone, the library fetches its engine from a foreign server, which a cellar does not have.
    prepareZXingModule({ overrides: { locateFile: () => engine } })
    detector = new BarcodeDetector()
  }
  return (await detector.detect(picture))[0]?.rawValue
}
