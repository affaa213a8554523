import { ciLogMonitor, consoleLogType } from '#config'
import { CreateMessageLogLocal } from '#store'

/** What support asks for when a tester does not connect: which step was reached, when, with which device. */
export function traceLink(step: string, device: { id?: string; name?: string } = {}): void {
  CreateMessageLogLocal({
    iLogType: ciLogMonitor,
    iConsoleLogType: consoleLogType.ciLogInfo,
    sDetails: 'Bluetooth Log',
    sDetails2: [new Date().toISOString(), step, device.name, device.id].filter(Boolean).join(' | '),
  })
}
