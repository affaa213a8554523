export { bluetoothClassic } from '../classic/object.ts'
export { bluetoothLowEnergy, type TesterQuestion, untilRead } from './low-energy.ts'
