import { blockID } from '../../config/index.ts'
import { isOffered } from '../../content/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { byId } from '../place.ts'

interface Marks {
  /** Id of the footer entry of the current part of the page. */
  entry?: string
  subMenu: boolean
  /** Whether a test can be added here; unset leaves the button as it is. */
  canAdd?: boolean
}

const marks: Readonly<Record<number, Marks>> = {
  [blockID.iTOC]: { entry: `menuItemDetails*${blockID.iTOC}`, subMenu: false, canAdd: false },
  [blockID.iPATAssetTable]: { entry: 'menuItemList*', subMenu: true, canAdd: true },
  [blockID.iPATTest]: { subMenu: true, canAdd: true },
  [blockID.iPreviewReport]: { entry: `menuItemPrint*${blockID.iPreviewReport}`, subMenu: false, canAdd: false },
  [blockID.iPATTestGroupTable]: { entry: 'menuItemList*', subMenu: true },
  [blockID.iPATTestGroupDetail]: { subMenu: true },
}

/** The footer menu of the appliance-test page takes the place of a side menu. */
export function markApplianceMenu(): void {
  const { entry, subMenu, canAdd } = marks[getLocalStore('currentBlock') ?? -1] ?? {}
  document.querySelector('.pat-menu')?.classList.toggle('hide', !isOffered(blockID.iPATAssetTable))
  for (const item of document.querySelectorAll('.pat-menu-item'))
    item.classList.toggle('menu-item-active', item.id === entry)
  if (subMenu !== undefined)
    for (const bar of document.querySelectorAll('.sheader')) bar.classList.toggle('hide', !subMenu)
  if (canAdd !== undefined) byId('addNewPATTest')?.classList.toggle('inactive', !canAdd)
}
