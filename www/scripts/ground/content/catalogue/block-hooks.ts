import type { Markup } from '#base'

type Hook = () => unknown

/** Small functions that a block's owner hangs on its entry. They take nothing and read what they need. */
export interface BlockHooks {
  /** Heading, computed each time; empty for none. */
  fNameFunction?: () => string | undefined
  /** The whole heading with its frame. */
  fNamePlusHTML?: () => Markup | string
  fBoardSubNameFunction?: () => string
  helpTextFunction?: () => Markup | string
  /** After the markup is in place, before the values arrive. */
  fBlockFillFunction?: Hook
  /** After the values arrived. */
  fBlockDataFillFunction?: Hook
  /** For the current block, once all blocks of the page are drawn. */
  fPageFillFunction?: Hook
  /** Redraws the block when its data changed. */
  fRefreshFunction?: Hook
}
