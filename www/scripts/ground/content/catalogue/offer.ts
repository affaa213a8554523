import { type Feature, joined } from '../engine/features.ts'
import type { BlockHooks } from './block-hooks.ts'
import { findBlock } from './blocks.ts'

/** Whether the page has what the block is for. A block that is not offered stands in no menu, order or page. */
export const isOffered = (block: number): boolean => {
  const entry = findBlock(block)
  return entry !== undefined && (entry.feature === undefined || joined.has(entry.feature))
}

/** Hangs hooks on blocks. What is given later replaces what was given earlier for the same hook of a block. */
export function setBlockHooks(hooks: Readonly<Record<number, BlockHooks>>): void {
  for (const [block, given] of Object.entries(hooks)) {
    const entry = findBlock(Number(block))
    if (!entry) throw new Error(`There is no block ${block}`)
    Object.assign(entry, given)
  }
}

/** A room is part of the page: its blocks are offered from now on. */
export function joinFeature(feature: Feature, hooks: Readonly<Record<number, BlockHooks>> = {}): void {
  joined.add(feature)
  setBlockHooks(hooks)
}
