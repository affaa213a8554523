import { blockID, page } from '#config'
import { getLocalStore, setStore } from '#store'
import { setPageLoaded } from './busy.ts'

const key = 'previousBlockPos'
const positions = () => getLocalStore(key) ?? []
const area = (): HTMLElement | null => document.getElementById('simpleBlock')

/** The preview report and the test results always open at the top. */
const alwaysAtTop: readonly number[] = [blockID.iPreviewReport, blockID.iTestResult]

export const getCurrentScrollPositionForBlock = (block: number): number | undefined =>
  positions().findLast((entry) => entry.blockID === block)?.BlockPos

export function setCurrentScrollPositionForBlock(block: number, position: number): void {
  const list = positions()
  const entry = list.find((known) => known.blockID === block)
  if (entry) entry.BlockPos = position
  else list.push({ blockID: block, BlockPos: position })
  void setStore(key, list)
}

/** Remembers how far the open block is scrolled, before a dialog or a save covers it. */
export function keepScrollPosition(): void {
  const block = getLocalStore('currentBlock')
  const scrolled = area()
  if (scrolled && typeof block === 'number') setCurrentScrollPositionForBlock(block, scrolled.scrollTop)
}

/** Scrolls the open block back to where it was, or forgets all positions; either way the page is free again. */
export function setScrollPosition(forget: boolean): void {
  page.saveCntFocus = undefined
  if (forget) void setStore(key, [])
  const block = getLocalStore('currentBlock') as number
  const position = forget || alwaysAtTop.includes(block) ? 0 : (getCurrentScrollPositionForBlock(block) ?? 0)
  const scrolled = area()
  if (scrolled) scrolled.scrollTop = Math.max(0, position)
  setPageLoaded()
}

/** Before the page is drawn anew: gives back what scrolls it to where it was, unless its user has left the block since. */
export function holdScroll(): () => void {
  const block = getLocalStore('currentBlock')
  // The appliance page has a frame of its own.
  const scrolled = document.querySelector('#simpleBlock, .pat .main')
  const { scrollLeft = 0, scrollTop = 0 } = scrolled ?? {}
  return () => {
    if (getLocalStore('currentBlock') === block) scrolled?.scrollTo(scrollLeft, scrollTop)
  }
}
