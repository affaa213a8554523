import type { PageName } from '#config'
import { getLocalStore, setStore } from '#store'

/** Where in the open job the user was last: page, block and job type. Pages of the company lead back to it. */
interface ReturnPoint {
  page: PageName
  block: number
  jobType: number
}

/** Blocks taken from an element's id were once kept as text. */
const number = (value: unknown): number => Number.parseInt(String(value), 10)

export function returnPoint(): ReturnPoint | undefined {
  const page = getLocalStore('jobPage')
  if (!page) return undefined
  return { page, block: number(getLocalStore('jobBlock')), jobType: number(getLocalStore('jobFilter')) }
}

export function setPageSettings(bClear: boolean): void {
  setStore('jobBlock', bClear ? '' : getLocalStore('currentBlock'))
  setStore('jobPage', bClear ? '' : getLocalStore('sPage'))
  setStore('jobFilter', bClear ? '' : getLocalStore('filterID'))
}

export function stoodAt(block: number): void {
  setStore('jobBlock', block)
  setStore('jobPage', getLocalStore('sPage'))
}
