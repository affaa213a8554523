import { html, type Markup } from '#base'
import { phrases } from '#texts'
import { asks } from '../asks.ts'
import { ifJoined } from './if-joined.ts'

export interface FileUnderWay {
  fileName: string
  /** Table of the record that is to name it. */
  iTable: number
}

/**
 * Pictures and documents that this page is sending. Other than a record such a file is not on the device: it is lost
 * when the page goes, or the record that is to name it.
 */
export const filesUnderWay = new Set<FileUnderWay>()

/** Tells which they are, and what becomes of them. */
export const filesText = (): Markup =>
  html`${phrases.UploadingFile} – ${[...filesUnderWay].map(({ fileName }) => fileName).join(', ')}<br>${phrases.DatabaseLosesUnsent}`

/** Ask before either goes. False: the user keeps his files, and stays where he is. */
export const filesAreSettled = async (): Promise<boolean> => (await ifJoined(asks.settleFiles)) ?? true
