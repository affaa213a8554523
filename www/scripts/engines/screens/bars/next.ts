import { html, type Markup } from '#base'
import { blockID, filterType, reportType } from '#config'
import { isOffered } from '#content'
import { getLocalStore } from '#store'
import { buttonText, csAddSupplyButton, csDelete, csNext, csPreview, phrases } from '#texts'
import { blockBefore } from '../block-order.ts'
import { jobTypeHas, openJobType } from '../place.ts'
import { button, fillSlot, hasClassicTester, showTesterButtons, testerButton } from './button.ts'

const order = () => openJobType()?.blockNavOrder ?? []
const everyBlock = () => true

/** The block that follows in the order. After the last, 0: there Next leads to the first. */
function following(afterLast = 0): number {
  const current = getLocalStore('currentBlock')
  const at = order().findLastIndex(({ blockID, altBlockID }) => blockID === current || altBlockID === current)
  return at < 0 ? afterLast : (order()[at + 1]?.blockID ?? afterLast)
}

const preceding = (): number | undefined => blockBefore(order(), getLocalStore('currentBlock'), everyBlock)

/** Never shown: the neighbours of the block, for a gesture that leads to them. -1 leads nowhere. */
export const neighbours = (afterLast = 0): Markup =>
  html`<span id="NEXTBLOCK" class="hide">${following(afterLast)}</span><span id="PREVBLOCK" class="hide">${preceding() ?? -1}</span>`

/** The move itself passes over the sections that this job does without. */
export const nextButton = (place: 'Top' | 'Bot'): Markup =>
  button(`next${place}*${following()}`, 'btn-blue next-btn', csNext)

function previousButton(): Markup | false {
  const before = preceding()
  return before !== undefined && button(`prevBot*${before}`, 'previous-btn', buttonText.previous)
}

export const fillBottom = (...more: (Markup | false)[]): void =>
  fillSlot('btnDivBot', previousButton(), nextButton('Bot'), ...more)

export function ButtonsStd(): void {
  const observations = getLocalStore('currentBlock') === blockID.iObservationTable
  fillSlot(
    'btnDivTop',
    nextButton('Top'),
    neighbours(),
    observations && button('changeObsOrderModalBtn', 'changeObsOrderModalBtn', phrases.PrintOrder),
  )
  fillBottom()
}

const furtherSupplies: readonly unknown[] = [blockID.iSupplyEarthingAdditional, blockID.iSupplyEarthingTEIC]

export function ButtonsSupplyAndEarthing(): void {
  const teic = getLocalStore('filterID') === filterType.iTEICFilter && isOffered(blockID.iPreviewReport)
  fillSlot(
    'btnDivTop',
    nextButton('Top'),
    neighbours(),
    jobTypeHas('bShowAddSupply') && button('btnAddNewSupplyTop', 'newSupply', csAddSupplyButton),
    furtherSupplies.includes(getLocalStore('currentBlock')) && button('deleteSupplyTop', 'delSupply', csDelete),
    teic && button(`trigger*${reportType.iTEICSingleReport}*sm`, 'preview-button', csPreview),
    testerButton('kzrTop'),
  )
  fillBottom(testerButton('kzrBot'))
  showTesterButtons(hasClassicTester())
}
