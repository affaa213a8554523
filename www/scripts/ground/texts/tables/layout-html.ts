/*
 * Supplies the fixed markup around block titles as plain strings, cut into opening and closing
 * parts that a caller joins around its own title. No part is complete on its own: a prefix with
 * the wrong postfix leaves elements open or closes too many. The preview needs three parts, as its
 * title postfix opens the options container that csPreviewReportPostfix closes. The help icon is
 * built with the html tag instead, because its text is passed in by the caller.
 */
import { html, type Markup, raw } from '#base'
import { phrases } from '../dictionary.ts'
import { helpText } from './help-text.ts'

/**
 * Leaves four elements open: the section, two nested divs and the heading span that takes the
 * title.
 */
const titleOpen =
  '<section id="subHeaderSection"><div id="page-title-wrapper" class="page-title-wrapper"><div id="page-title" class="page-title"><div id="btnDivTop"></div><span id="tleFormHeader" role="heading" aria-level="2" class="margin-right5px">'
/**
 * Closes the two divs and the section but not the heading span, so that a postfix can end the
 * heading first and still put a help text beside it.
 */
const titleClose = '</div></div></section>'
/**
 * Ends the heading, adds the empty menu span and closes the wrapper. The section stays open, which
 * lets the breadcrumb variant add its row inside it.
 */
const menuClose = '</span><span id="brdsubheaderMenu"></span></span></div>'

/** A wide table may fill the window. */
const expandControl = `<button type="button" id="tableExpladInner" class="btn icon-btn" title="${phrases.FullScreen}" aria-pressed="false"><i id="tableExpandCaret" class="icon-expand"></i></button>`

/** What stands around the titles of blocks. A prefix opens what its postfix closes. */
export const layoutHTML = {
  csTitlePrefix: titleOpen,
  csTitlePostfix: `</span>${titleClose}`,
  csTitleEICRAllObstitlePostfixSub: `</span><span id="obsHelpTxt">${helpText.csEICRObssummhelp}</span>${titleClose}`,
  csTitleEICAllObstitlePostfixSub: `</span><span id="obsHelpTxt">${helpText.csEICObssummhelp}</span>${titleClose}`,
  csTitleSupplyAndEartingPostfix:
    '</span></div><div id="selectSupplyAndEarthingLabel" class="control-label"></div><div id="selectSupplyAndEarthing" class="controls"></div></div></section>',
  csTitlePrefixSub:
    '<section id="subHeaderSection"><div id="pageTitleAndMenuWrapper"><div id="btnDivTop"></div><span id="brdsubheader"><span id="tleFormHeader" role="heading" aria-level="2" class="margin-right5px">',
  csTitlePostfixSub: `${menuClose}</section>`,
  csTitlePostfixSubBreadCLink: `${menuClose}<div id="tableBreadcrumbWrapper"><div id="tableBreadcrumbSection"></div>${expandControl}</div></section>`,
  csTitleObstitlePostfixSub: `${menuClose}</section>`,
  csBoardSubTitlePrefix: '<div><h3>',
  csBoardSubTitlePostfix: '</h3></div>',
  csPreviewReportTitlePrefix:
    '<div id="page-title-wrapper" class="page-title-wrapper"><span class="page-title"><div id="btnDivTopPrevRep"></div><span id="tleFormPrevRep" class="margin-right5px">',
  csPreviewReportTitlePostfix: `</span></span></div><div id="revealOptions" class="hide"><a class="revealOptsBtn" href="#"><span class="revealOptsBtnShowHide">${phrases.HideOptions}</span> <span class="caret reveal-options reveal-options-flip"></span></a></div><div class="preview-options">`,
  csPreviewReportPostfix: '</div><div id="pdfUsrInformation"></div><div id="reportSection"></div>',
}

/** The icon behind a block's title that shows a help text. */
export const helpIcon = (text: string): Markup =>
  html`<div class="page-title-help-icon"><a class="info-pop" role="button" aria-label="${phrases.MoreInformation}" rel="right-popover" data-trigger="hover" tabindex="0" data-content="${text}">${raw('<img src="../img/information16.png" alt="" />')}</a></div>`
