import { controlOf } from '../page/controls.ts'
import { saveNumber } from '../page/number.ts'
import { scanQR } from './scan-qr.ts'

/** A scanned number is entered as a typed one is. */
export async function scanAssetNumber(): Promise<void> {
  const code = await scanQR()
  const input = controlOf('assetNo')
  if (!code || !input) return
  input.value = code
  await saveNumber(input)
}
