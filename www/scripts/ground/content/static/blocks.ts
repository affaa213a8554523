/*
 * Supplies the HTML of fixed page blocks by block number. The list pairs each number with a
 * drawing function instead of finished markup, and the exported records call that function from a
 * getter, so phrases are looked up when a block is read and not when this module loads. The
 * privacy and terms pages come in as raw text and have the support link filled in.
 */
import { html, type Markup, raw } from '#base'
import { fill, phrases, supportLink } from '#texts'
import privacy from './privacy.html?raw'
import terms from './terms.html?raw'

/**
 * `blockHtml` is readonly because a getter without a setter stands behind it: assigning to it
 * throws in a module.
 */
interface StaticBlock {
  blockID: number
  /** Made when it is read. */
  readonly blockHtml: string
}

/**
 * The label and the input are tied by `id`: `newPassword` gives the label the id
 * `newPasswordLabel`. `use` tells password managers whether to offer the stored password or a new
 * one.
 */
const password = (id: string, label: string, use: string): Markup =>
  html`<div class="control-group w12"><label class="control-label" id="${id}Label" for="${id}">${label}</label><div class="controls"><input type="password" id="${id}" autocomplete="${use}"><span></span></div></div>`

const changePassword = (): Markup =>
  html`<div id="ChangePasswordTemplate"><div class="fields">${password('currentPassword', phrases.CurrentPasswordLabel, 'current-password')}${password('newPassword', phrases.NewPasswordLabel, 'new-password')}${password('confirmNewPassword', phrases.ConfirmPasswordLabel, 'new-password')}</div><p class="form-buttons"><button type="button" class="btn btn-blue ChangePasswordPushButton">${phrases.ChangePassword}</button></p></div>`

const howTo = (): Markup =>
  html`<section id="subHeaderSection"><div id="page-title-wrapper" class="page-title-wrapper"><div class="page-title"><span id="tleFormHeader" class="howToTitle"></span></div></div></section><div id="contents" class="howto-video-section"></div><div class="howto-msg-section"></div>`

const contactUs = (): Markup => html`<p>${phrases.EmailColon} ${raw(supportLink)}</p>`

const dataUse = (): Markup =>
  html`<h3>${phrases.HowDataIsUsed}</h3><p>${phrases.DataOnThisDevice} <span class="mobile-hide">${phrases.DoNotShareDevice}</span></p><p>${phrases.CookiesAreStored}</p><p><a href="#" class="changePagePRIV">${phrases.ViewPrivacyPolicy}</a></p><p><a href="#" class="btn btn-blue changePageO">${phrases.OK}</a></p>`

const faqs = (): Markup => html`<div id="topicsAndArticlesSection"></div><div id="topicsAndArticlesMsgSection"></div>`

const drawn: readonly (readonly [block: number, draw: () => Markup])[] = [
  [115, changePassword],
  [116, howTo],
  [117, contactUs],
  [118, () => raw(fill(privacy, raw(supportLink)))],
  [119, faqs],
  [120, () => raw(fill(terms, raw(supportLink)))],
  [135, dataUse],
  // What the next ones show is written into their section when the page is drawn.
  [136, () => html`<div id="whatsNewSection"></div>`],
  [140, () => html`<div id="aboutUsSection"></div>`],
  [153, () => html`<div id="appFileStorageManagerSection"></div>`],
  [158, () => html`<div id="TIResultHistorySection"></div>`],
]

/** Blocks with a markup of their own, the same for every job type. */
export const htmlBlockStatic: readonly StaticBlock[] = drawn.map(([blockID, draw]) => ({
  blockID,
  // Each read draws the block again. Spreading or copying the record runs the getter once and
  // leaves a plain text that no longer follows the phrases.
  get blockHtml() {
    return draw().toString()
  },
}))
