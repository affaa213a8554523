/** Times of readings: mm:ss in the first hour of a test, then hh:mm:ss. */
import { twoDigits } from '#base'

/** 00:01:30 is 01:30. */
export const trimTS = (time: string): string => time.replace(/^00:(?=.*:)/, '')

export function timeToSeconds(time: string): number {
  const [seconds = 0, minutes = 0, hours = 0] = time.split(':').map(Number).reverse()
  return hours * 3600 + minutes * 60 + seconds
}

/** hh:mm:ss */
export const durationText = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => twoDigits(Math.floor(part))).join(':')

/** As the time of day: whole days are dropped. */
export const formatSeconds = (seconds: number): string => durationText(seconds % 86_400)

export const addTimes = (one: string, other: string): string => formatSeconds(timeToSeconds(one) + timeToSeconds(other))
