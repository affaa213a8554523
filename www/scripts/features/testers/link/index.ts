export { bluetoothClassic } from '../classic/object.ts'
export { bluetoothLowEnergy, type News, type TesterQuestion } from './low-energy.ts'
