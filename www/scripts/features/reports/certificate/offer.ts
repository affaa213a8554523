import { reportType } from '#config'
import { isApp } from '#platform'

/** Certificates that are handed over on the spot, with the blocks of the job that each of them shows. */
export const offlineBlocks: Readonly<Record<number, readonly number[]>> = {
  [reportType.iMEWReport]: [14, 0, 1, 3, 85],
  [reportType.iMEWBasicReport]: [14, 0, 1, 3, 85],
  [reportType.iELITCReport]: [14, 0, 1, 79],
  [reportType.iFDAIRReport]: [14, 0, 1, 80],
  [reportType.iElectricalDangerReport]: [14, 0, 1, 101],
}

/** The app has neither a second window nor a way to print one. */
export const hasOfflineCertificate = (type: number): boolean => type in offlineBlocks && !isApp()

/** Opens the certificate as the device can make it, without the service. */
export function createReportOffline(type: number): void {
  if (hasOfflineCertificate(type)) window.open(`GenerateCertificate.html?Tid=${type}`, '_new')
}
