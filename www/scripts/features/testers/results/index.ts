import { ciLogMonitor } from '#config'
import { CreateMessageLogLocal } from '#store'

/** One frame of a W3 multifunction tester. */
export function onDataW3(bytes: Uint8Array): void {
  CreateMessageLogLocal({ iLogType: ciLogMonitor, sDetails: 'Bluetooth Log', sDetails2: `onDataW3 ${bytes.length}` })
}
