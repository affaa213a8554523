import { late } from '#base'

/** What records ask of the rooms above them. */
export const asks = {
  /** Redraws the board menu when the job gets its first EV charging point. */
  CreateboardNavMenu: late<() => unknown>('CreateboardNavMenu'),
}
