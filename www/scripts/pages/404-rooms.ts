import { html, on, setMarkup } from '#base'
import { joinCloud } from '#cloud'
import { publicPage, publicSite } from '#config'
import { isApp } from '#platform'
import { joinShell, moveToLogin } from '#shell'
import { htmlWords, phrases } from '#texts'

/** An address that leads nowhere: the way on is the login, or the jobs on the device. */
export function start(): void {
  joinCloud()
  joinShell()
  document.title = `${phrases.PageNotFound} - Orvanta`
  setMarkup(
    document.getElementById('page-not-found') as HTMLElement,
    html`<h1>${phrases.PageNotFound}</h1><p>${phrases.PageNotFoundHint}</p>
      <button type="button" class="btn btn-blue btn-big btnLogin">${htmlWords.Login}</button>
      ${publicSite && !isApp() && html`<p><a href="${publicSite}${publicPage.csExtIndex}">${htmlWords.GoToTheHomePage}</a></p>`}`,
  )
  on('click', '.btnLogin', () => void moveToLogin())
}
