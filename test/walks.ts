/** Screens that stored keys do not lead to: they are reached as a user does, click by click. */
import type { Page } from 'playwright'

export interface Walk {
  title: string
  /** Names it among the arguments of the sheet. */
  code: string
  /** From the list of jobs: a click, and the block that it shows. */
  steps: readonly (readonly [click: string, block: number])[]
}

const job = (name: string): string => `tr.inspection-link:has-text("${name}") .nameCell`
const firstRow = 'tbody tr .nameCell'
const section = (block: number) => [`.adm${block}`, block] as const

/** What the walks need of the demonstration company. */
export const walkSeeds = { appliances: 14, insulation: true }

export const walks: readonly Walk[] = [
  {
    title: 'Appliance tests',
    code: 'PAT',
    steps: [
      [job('School'), 14],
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
      [job('DCIR'), 14],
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

/** What stands on the page once a block is drawn. The page of an appliance has no frame. */
const drawn = (block: number): string =>
  block === 181
    ? '#AssetDetails'
    : `#adm${block}:not(.hide), #JsPlaceHolder:not(.administration) #JsPlaceHolder${block}`

export async function openList(page: Page): Promise<void> {
  await page.evaluate(() => void Object.assign(localStorage, { sPage: '"jobs"', currentBlock: 56 }))
  await page.goto('/users/main.html')
}

/** Stops at each block of the walk until the caller has looked at it. */
export async function* follow(page: Page, { steps }: Walk): AsyncGenerator<number> {
  await openList(page)
  for (const [click, block] of steps) {
    // Also where a phone has folded the menu.
    await page.locator(click).first().dispatchEvent('click')
    await page.locator(drawn(block)).waitFor()
    await page.waitForLoadState('networkidle')
    await page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })
    yield block
  }
}
