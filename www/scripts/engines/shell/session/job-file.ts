import { isApp } from '#platform'
import { asks } from '../asks.ts'
import { ifJoined } from './if-joined.ts'

/**
 * Before the open job's tables go. The app opens the job from its file again: an older one would bring back values that
 * have been corrected since.
 */
export async function renewJobFile(): Promise<void> {
  if (isApp()) await ifJoined(asks.saveFileToAppStorageIfCordova)
}
