import { cableCalcApply, openCableCalculator, PATcableCalc } from './cable/calculator.ts'
import type { EventRow } from './events.ts'
import { PATPrintLabel } from './label/print.ts'
import { scanAssetNumber } from './scan/number.ts'
import { cancelQRScan } from './scan/scan-qr.ts'

/** Scanner, cable calculator and label. */
export const toolEvents: readonly EventRow[] = [
  ['click', '.search-QR', scanAssetNumber],
  ['click', '.close-scanner', cancelQRScan],
  ['click', '.JsPATCableCalc', openCableCalculator],
  ['input', '#cableCalcLengthInMeters', PATcableCalc],
  ['change', '#cableCalcCrossSectionAreaSelect', PATcableCalc],
  ['click', '#cableCalcApply', cableCalcApply],
  ['click', '.pat-print-label', PATPrintLabel],
]
