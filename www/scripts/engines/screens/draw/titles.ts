import { byId, type Content, html, type Markup, raw } from '#base'
import { type BlockEntry, findBlock } from '#content'
import { getLocalStore } from '#store'
import { layoutHTML } from '#texts'

const textEnd = '</span>'

/** The title of a form or list with its place for buttons; `beside` stands behind the text. */
export const plainTitle = (title: Content, beside?: Content): Markup =>
  html`${raw(layoutHTML.csTitlePrefix)}${title}${raw(textEnd)}${beside}${raw(layoutHTML.csTitlePostfix.slice(textEnd.length))}`

/** The same with a place for the sub-menu of a board or an asset. */
export const subMenuTitle = (title: Content, breadcrumb = false): Markup =>
  html`${raw(layoutHTML.csTitlePrefixSub)}${title}${raw(breadcrumb ? layoutHTML.csTitlePostfixSubBreadCLink : layoutHTML.csTitlePostfixSub)}`

/** A block's heading: its own name, else a computed text, else markup of its own. Nothing when the first it has is empty. */
export function fillBlockTitle(block: BlockEntry): Content {
  const { sName, fNameFunction, fNamePlusHTML, buttonSubMenu, tableheaderBreadcrumbLinks } = block
  if (!sName && !fNameFunction) return fNamePlusHTML?.()
  const title = sName || fNameFunction?.()
  if (!title) return undefined
  const withSubMenu = buttonSubMenu && (sName || buttonSubMenu.some((page) => page === getLocalStore('sPage')))
  return withSubMenu ? subMenuTitle(title, tableheaderBreadcrumbLinks) : plainTitle(title)
}

/** Which circuit or RCD of the board stands below. */
export function fillBoardMenuSubTitle({ buttonSubMenu, fBoardSubNameFunction }: BlockEntry): Markup | undefined {
  const title = buttonSubMenu && fBoardSubNameFunction?.()
  return title
    ? html`${raw(layoutHTML.csBoardSubTitlePrefix)}${title}${raw(layoutHTML.csBoardSubTitlePostfix)}`
    : undefined
}

/** After a board, circuit or contact was renamed. */
export function fillPageTitle(): void {
  const block = findBlock(getLocalStore('currentBlock') ?? -1)
  const title = byId('tleFormHeader')
  if (title && block?.fNameFunction) title.textContent = block.fNameFunction() ?? ''
}
