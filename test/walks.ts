/** Screens that stored keys do not lead to: they are reached as a user does, click by click. */
import { blockID } from '../../www/scripts/config/index.ts'

export interface Walk {
  title: string
  /** Names it among the arguments of the sheet. */
  code: string
  /** From the list of jobs: a click, and the block that it shows. */
  steps: readonly (readonly [click: string, block: number])[]
}

const job = (name: string): string => `tr.inspection-link .nameCell:has-text("${name}")`
const firstRow = 'tbody tr .nameCell'
const section = (block: number) => [`.adm${block}`, block] as const

export const walks: readonly Walk[] = [
  {
    title: 'Appliance tests',
    code: 'PAT',
    steps: [
      [job('School appliances'), 14],
      ['[id="menuItemList*"]', 180],
      [firstRow, 181],
      ['[id="menuItemPrint*113"]', 113],
      ['.changePageTG', 183],
      [firstRow, 184],
    ],
  },
  {
    title: 'Assets and their tests',
    code: 'DCIR',
    steps: [
      [job('Saltmere pumping station'), 14],
      ['.gen159', 159],
      [firstRow, 155],
      ['.gen156sm', 156],
      [firstRow, 157],
    ],
  },
  {
    title: 'Administration',
    code: 'company',
    steps: [
      ['.changePageAAT', 160],
      ['.changePageAATA', 161],
      ['.changePageCA', 152],
      ...[64, 63, 66, 143, 69].map(section),
      ['.changePageGA', 67],
      ...[78, 72, 77].map(section),
    ],
  },
]

/** What stands on the page once a block is drawn. */
export const drawn = (block: number): string =>
  block === blockID.iPATTest
    ? '#AssetDetails'
    : `#adm${block}:not(.hide), #JsPlaceHolder:not(.administration) #JsPlaceHolder${block}`
