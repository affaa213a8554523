import { getLocalStore } from '#store'
import { rowOf } from './rows.ts'

/** Elements that list the address book are offered only while it is small enough to be listed. */
export function hideElementsOnLocalDBCount(selectors: readonly string[], fill?: (iBlock: number | null) => void): void {
  const hidden = getLocalStore('bHideAddressElements') === true
  for (const selector of selectors)
    for (const element of document.querySelectorAll(selector))
      (selector === '.conID' ? rowOf(element) : element)?.classList.toggle('hide', hidden)
  if (!hidden) fill?.(getLocalStore('currentBlock'))
}
