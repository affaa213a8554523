export { bluetoothClassic } from './classic.ts'
export { bluetoothLowEnergy, type TesterQuestion } from './low-energy.ts'
