import { html, type Markup, raw, returnObjectItem } from '#base'
import { blockID, filterType, htmlPage } from '#config'
import { type BlockEntry, findBlockHtmlForFilter, htmlBlockStatic } from '#content'
import { getLocalStore } from '#store'
import { layoutHTML } from '#texts'
import { jobListHeader } from '../menus/job-lists.ts'
import { findBlockListIncludingAddOnBlocks } from './blocks-of-page.ts'
import { fillBlockTitle, fillBoardMenuSubTitle } from './titles.ts'

/** Forms of people, instruments and templates: the same whichever job is open. */
const withoutJobType: readonly number[] = [
  blockID.iPersonDetails,
  blockID.iTestInstrumentDetails,
  blockID.iCircuitMasterDetails,
  blockID.iUserContactDetails,
  blockID.iChangePassword,
  blockID.iCompanyProfileDetails,
  blockID.iUserContactAddressDetailsOptional,
  blockID.iCompanyContactDetailsUserAccount,
  blockID.iUserContactDetailsShort,
  blockID.iUserContactCompLogoDetailsOptional,
  blockID.iUserContactEmailDetailsOptional,
  blockID.iUserContactPhoneDetailsOptional,
  blockID.iUserContactCompAccDetailsOptional,
  blockID.iAppFileStorageManager,
  blockID.iTestInstrumentLogHistory,
]

function jobTypeFor(block: number): number | null {
  const page = getLocalStore('sPage')
  if (page === htmlPage.csAllAssets || page === htmlPage.csAllAssetsArchived) return filterType.iDCIRFilter
  return withoutJobType.includes(block) ? filterType.iNoFilter : getLocalStore('filterID')
}

/** A form as a job type shows it; nothing when it does not. */
export const getBlock = (iBlock: number, iFilter: number | string): string | undefined =>
  findBlockHtmlForFilter(iFilter).find((form) => form.blockID === iBlock)?.blockHtml

export const fillSinglePlaceHolder = (iBlock: number): string | undefined =>
  getBlock(iBlock, jobTypeFor(iBlock) ?? filterType.iNoFilter)

export const fillStaticPlaceHolder = (iBlock: number): string =>
  returnObjectItem(htmlBlockStatic, 'blockID', iBlock)?.blockHtml ?? ''

function contentOf(block: BlockEntry): Markup {
  if (block.sBlockType === 'Static') return raw(fillStaticPlaceHolder(block.blockID))
  // Lists are built from their records and come a moment later.
  if (block.sBlockType !== 'Details') return html``
  if (block.blockID === blockID.iPATTestGroupAtomicTests) return raw(block.htmlBlock ?? '')
  return raw(
    findBlockListIncludingAddOnBlocks(block)
      .map((id) => fillSinglePlaceHolder(id) ?? '')
      .join(''),
  )
}

const divider = (block: BlockEntry, place: 'Header' | 'Footer'): Markup | undefined =>
  block.bBlockDivider && html`<div class="blockDivider${place}"><hr></div>`

/** The title of a preview opens the area of its options; what ends it makes room for the report. */
const previews: readonly number[] = [blockID.iPreviewReport, blockID.iPATTestGroupList]

function footerOf(block: BlockEntry): Markup {
  if (previews.includes(block.blockID)) return raw(layoutHTML.csPreviewReportPostfix)
  return block.sFooterHTML ? raw(block.sFooterHTML) : html`<div class="strong"><span id="btnDivBot"></span></div>`
}

/** A block in its frame: title with buttons, help, content, buttons again. */
export const createBlockTopAndTail = (block: BlockEntry): Markup =>
  html`${block.sBlockType === 'JobTable' ? jobListHeader(block.blockID) : fillBlockTitle(block)}${fillBoardMenuSubTitle(block)}${divider(block, 'Header')}${
    block.helpText && html`<div class="help-well">${raw(block.helpText)}</div>`
  }${block.helpTextFunction?.()}<div id="JsPlaceHolder${block.blockID}">${contentOf(block)}</div>${divider(block, 'Footer')}${footerOf(block)}`
