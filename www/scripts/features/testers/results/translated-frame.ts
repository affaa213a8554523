import type { translatedBTResult } from './frames/decode.ts'
import type { PagePlace } from './page-place.ts'

/** A frame's results, with all that decides on where they go. */
export interface translatedBTFrame extends PagePlace {
  paramsArray: readonly translatedBTResult[]
  bufferArray: Uint8Array
  testTypeName: string
  testModeName: string
  resultsTagName: string | null
  resultsConnectionTagName: string | null
  errorCode: number
  /** 0: none */
  circuitNo: number
  /** 0: none */
  phase: number
  jobName: string
  boardName: string
}
