import { html, raw, setMarkup } from '#base'
import { publicSite } from '#config'
import { csOKButton, phrases, usefulPhrases } from '#texts'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { getCookieVal, keepYes } from './cookies.ts'

const cookie = 'cookieconsent'
const slots = (): NodeListOf<HTMLElement> => document.querySelectorAll('.GDPR-banner')

/** Asks for consent to cookies under the header until the user accepts; then not for a year. */
export function getSetConsentCookie(): void {
  const missing = getCookieVal(cookie) === ''
  for (const slot of slots()) {
    slot.classList.toggle('hide', !missing)
    if (missing) setMarkup(slot, createGDPRBanner())
  }
}

function createGDPRBanner() {
  const more = document.getElementById('loginPageContainer')
    ? publicSite && html`<a href="${publicSite}privacyinfo">${usefulPhrases.csMoreInformation}</a>`
    : html`<a href="#" class="changePagePRIVinfo">${usefulPhrases.csMoreInformation}</a>`
  return html`<div class="gdpr-text"><b>${phrases.CookiesAndDataCollec}</b> <span>${raw(phrases.PWeStoreSomeDataInYo)}</span> ${more}</div>
    <div class="gdpr-btn"><button type="button" id="GDPRConsentBtn" class="btn btn-blue">${phrases.OK}</button></div>`
}

export function acceptCookies(): void {
  keepYes(cookie)
  for (const slot of slots()) slot.classList.add('hide')
}

/** The same notice as an alert. */
export const createGDPRConsent = (): false =>
  displayAlertMessage({ sMessage: phrases.POurSiteUsesCookiesB, sButton: csOKButton })
