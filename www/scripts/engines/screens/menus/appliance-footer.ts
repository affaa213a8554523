import { byId } from '#base'
import { blockID, htmlPage, menuPAT } from '#config'
import { getLocalStore } from '#store'

interface Marks {
  /** Id of the footer entry of the current part of the page. */
  entry?: string
  /** What the bar above the page holds: the searches of a list, or how the open test stands. */
  bar?: 'filters' | 'test'
}

const marks: Readonly<Record<number, Marks>> = {
  [blockID.iTOC]: { entry: `menuItemDetails*${blockID.iTOC}` },
  [blockID.iPATAssetTable]: { entry: 'menuItemList*', bar: 'filters' },
  [blockID.iPATTest]: { bar: 'test' },
  [blockID.iPreviewReport]: { entry: `menuItemPrint*${blockID.iPreviewReport}` },
  [blockID.iPATTestGroupTable]: { entry: 'menuItemList*', bar: 'filters' },
}

/** The test groups are the company's, not the job's: they have a menu of their own. */
export const showsTestGroups = (): boolean =>
  [htmlPage.csPATTestGroupTable, htmlPage.csPATTestGroupDetail].some((page) => page === getLocalStore('sPage'))

/** The footer menu of the appliance-test page takes the place of a side menu. */
export function markApplianceMenu(): void {
  const { entry, bar } = marks[getLocalStore('currentBlock') ?? -1] ?? {}
  const menu = showsTestGroups() ? menuPAT.csTestGroup : menuPAT.csPATJob
  for (const part of document.querySelectorAll<HTMLElement>('.pat-menu [data-of]'))
    part.classList.toggle('hide', part.dataset.of !== menu)
  for (const item of document.querySelectorAll('.pat-menu-item')) {
    item.classList.toggle('menu-item-active', item.id === entry)
    item.ariaCurrent = item.id === entry ? 'page' : null
  }
  // Who draws the job's details or its list asks for the first test anew.
  byId('PATAddFirstTestMsg')?.classList.add('hide')
  const above = byId('subMenuBarPAT')
  above?.classList.toggle('hide', !bar)
  if (bar !== 'filters') above?.replaceChildren()
  else if (!above?.querySelector('#filterBar'))
    above?.replaceChildren(Object.assign(document.createElement('div'), { id: 'filterBar' }))
}
