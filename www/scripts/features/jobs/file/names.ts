import { decodeHTML, shortDate } from '#base'
import { getLocalStore } from '#store'

/** 2026-Dec-05 */
export const fileDate = (date: Date): string => shortDate(date).split('-').reverse().join('-')
/** 9-5 for 09:05: a colon is not allowed in file names. */
export const fileTime = (date: Date): string => `${date.getHours()}-${date.getMinutes()}`

/** The name of the open job's file in the app's data folder; the empty text without a job. */
export function createAndroidFileName(): string {
  const id = getLocalStore('inspectionID')
  return id ? `${id}.txt` : ''
}

/** The name of a download. */
export const downloadName = (date: Date): string =>
  `${decodeHTML(getLocalStore('inspectionName')) || 'No Current Job'} - ${fileDate(date)} ${fileTime(date)}.txt`
