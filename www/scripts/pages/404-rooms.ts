import { html, on, setMarkup } from '../base/index.ts'
import { joinCloud } from '../cloud/index.ts'
import { joinShell, moveToLogin } from '../shell/index.ts'
import { phrases, words } from '../texts/index.ts'

/** An address that leads nowhere: the way on is the login, or the jobs on the device. */
export function start(): void {
  joinCloud()
  joinShell()
  setMarkup(
    document.getElementById('page-not-found') as HTMLElement,
    html`<h1>${phrases.PageNotFound}</h1><p>${phrases.PageNotFoundHint}</p>
      <button type="button" class="btn btn-blue btn-big btnLogin">${words.Login}</button>`,
  )
  on('click', '.btnLogin', () => void moveToLogin())
}
