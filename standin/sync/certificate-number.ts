import { filterType } from '#config'
import type { Row } from '#engines/sync/answers.ts'

function nameOfType(filterID: unknown): string {
  const type = Object.entries(filterType).find(([, id]) => id === Number(filterID))?.[0] ?? ''
  return type.replace(/^i|Filter$/g, '') || 'JOB'
}

/** Short name of the certificate and the job's number, such as "EICR-001001". */
export const certificateNumber = (inspectionID: number, filterID: unknown): string =>
  `${nameOfType(filterID)}-${String(inspectionID).padStart(6, '0')}`

/** A job whose type has changed keeps its number, but not the name of the former certificate. */
export const underType = (number: unknown, filterID: unknown): unknown =>
  typeof number === 'string' ? number.replace(/^\w+(?=-\d+$)/, nameOfType(filterID)) : number

/** Whether a job has the number of another one, whose certificate it issues again. */
export function isReissue({ inspectionID, inspectionUCN }: Row): boolean {
  const [number] = /\d+$/.exec(String(inspectionUCN ?? '')) ?? []
  return number !== undefined && Number(number) !== Number(inspectionID)
}
