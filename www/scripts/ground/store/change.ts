import type { StoreName } from './keys.ts'

type Row = Record<string, unknown>

export interface Change {
  sStore: StoreName
  /** The record as it was; nothing for a new one. */
  before: Row | undefined
  after: Row
  /** By the service: whoever made the change has settled what he could see. */
  arrived?: true
  /** Of what has arrived: the fields that hold changes of this device, made before it came. */
  own?: readonly string[] | undefined
  /** By a rule. */
  followed?: true
}
