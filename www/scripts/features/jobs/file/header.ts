import type { Section } from './sections.ts'

/** What a file tells about itself before its records. Ids are texts, as they stand there. */
export interface JobFileHeader {
  versionID: string
  userID: string
  deviceID: string
  inspectionID: string
  /** An invalid date when the file's cannot be read. */
  dDate: Date
  /** Nothing in files of releases before 5.7.0. */
  inspectionName: string | null
  /** "true", "false" or "undefined". */
  jobHasUnsavedData: string | null
}

/** Labels in their order, with the keys whose values they hold. */
export const headerKeys = [
  ['Current Version', 'versionID'],
  ['Current User', 'userID'],
  ['Current Device', 'deviceID'],
  ['Current inspection', 'inspectionID'],
  ['Date', undefined],
  ['InspectionName', 'inspectionName'],
  ['lsDataNotSaved', 'lsDataNotSaved'],
] as const

/** Sections of the older header; the body of both begins behind them. */
export const oldHeaderLength = 5

/** Undefined for a text that is no job file. */
export function readIDsFromTextFile(sections: readonly Section[]): JobFileHeader | undefined {
  if (sections.length <= oldHeaderLength) return undefined
  const [versionID, userID, deviceID, inspectionID, date, name, unsaved] = sections.map(({ text }) => text) as string[]
  const isCurrent = sections[oldHeaderLength]?.key.includes('InspectionName')
  return {
    versionID: versionID as string,
    userID: userID as string,
    deviceID: deviceID as string,
    inspectionID: inspectionID as string,
    dDate: new Date(date as string),
    inspectionName: isCurrent ? (name as string) : null,
    jobHasUnsavedData: isCurrent ? (unsaved ?? null) : null,
  }
}
