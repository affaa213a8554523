export { bluetoothClassic } from '../classic/object.ts'
export { bluetoothLowEnergy, type TesterQuestion } from './low-energy.ts'
