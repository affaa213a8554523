/** Date and time stamps of log lines, file names and default names, in the device's local time. */
import { getDate, slashed, twoDigits } from './dates.ts'

/**
 * Looked up with `getMonth()`, which counts from 0, so no shift is needed: 11 gives "Dec".
 */
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/**
 * Each part is padded on its own, so 9, 5 and 3 become "09:05:03"; `todayTimeHrsMins` relies on
 * that fixed width when it cuts after five characters.
 */
const clock = (date: Date): string => [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')

/** 09-Dec-2023 */
export function shortDate(value: Date | string): string {
  const date = getDate(value)
  // What `getDate` does not turn into a Date is handed back as it came, so a caller may get its
  // own text instead of a stamp.
  if (!(date instanceof Date)) return value as string
  return `${twoDigits(date.getDate())}-${months[date.getMonth()]}-${date.getFullYear()}`
}

/** 2023-12-19 */
export function shortDateReversed(value: Date | number | string): string {
  const date = new Date(value)
  // `getMonth()` counts from 0, hence the 1 added before padding: December is 11 and becomes "12".
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`
}

/** 19-Dec-2023-9:5:3.12 */
export const shortDateAndTime = (date: Date): string =>
  `${shortDateAndShortTime(date)}:${date.getSeconds()}.${date.getMilliseconds()}`

/** 19-Dec-2023-9:5 */
export const shortDateAndShortTime = (date: Date): string =>
  `${shortDate(date)}-${date.getHours()}:${date.getMinutes()}`

/** 09-03-2024 */
export const todayDate = (): string => slashed(new Date()).replaceAll('/', '-')

/** 09:05:03.12, the milliseconds without leading zeros */
export function todayTime(): string {
  const now = new Date()
  return `${clock(now)}.${now.getMilliseconds()}`
}

/** 09:05 */
export const todayTimeHrsMins = (): string => clock(new Date()).slice(0, 5)

/** 05/03/2024 */
export const getDateStamp = (): string => slashed(new Date())

/** 5-03-2024 09:07:03 */
export function getDateTimeStamp(): string {
  // One moment is read for both halves, so date and time cannot fall on two sides of midnight.
  const now = new Date()
  return `${now.getDate()}-${twoDigits(now.getMonth() + 1)}-${now.getFullYear()} ${clock(now)}`
}

/** 9:7:3:45 */
export function getTimeStamp(): string {
  const now = new Date()
  return [now.getHours(), now.getMinutes(), now.getSeconds(), now.getMilliseconds()].join(':')
}
