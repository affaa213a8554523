import type { Content } from '#base'

export type Section = readonly [block: number, menuEntry: string, content: Content]

export type EventRow = readonly [type: string, selector: string, act: (element: HTMLElement, event: Event) => unknown]

/** One of the three administration documents. */
export interface AdminPage {
  code: 'CA' | 'GA' | 'AA'
  /** In the order of the side menu. */
  sections: readonly Section[]
  events: readonly EventRow[]
  /** Asks the service for what the page shows. False: something is missing, and is asked for when the signal is back. */
  fill?(): Promise<boolean>
}
