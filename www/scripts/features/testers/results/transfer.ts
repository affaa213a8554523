import type { PlainKeys } from '#store'
import type { ResultReport } from './feedback.ts'

/** One value and its field. The import of the older testers reads the same list; its first element is passed over. */
export type Row = PlainKeys['intStore'][number]

/** What one frame has brought. */
export interface Collected {
  /** Kept at the end in one go: with every frame the whole list would be written anew. The log has each frame at once. */
  rows: Row[]
  /** What the log says once they are in the job. */
  report: ResultReport
  /** What the user has to decide about it before the import. Closed without an answer, it is asked again. */
  ask?: (() => Promise<void>) | undefined
}

export interface Transfer {
  /** By the ids of their frames: what nobody has answered for yet. */
  results: Map<string, Collected>
  /** Frames that could not be read, and nobody has been told yet. */
  unread: number
  /** The same of frames of which no value has a field in the job, as without a tag. */
  unplaced: number
  /** The job that was open when it began. */
  job: string | null
}
