/** The button of the tester menu in the masthead, which also shows the state of the link. */
import { html, setMarkup } from '#base'
import { phrases } from '#texts'

/** One for wide screens, one for small ones. */
const buttons = { '.masthead': 'KZRbtnBrowserLarge', '.masthead-mobile': 'KZRbtnBrowserSmall' }

export function drawTesterButtons(): void {
  for (const [masthead, id] of Object.entries(buttons)) {
    const place = document.querySelector(`${masthead} .tester-menu`)
    if (place)
      setMarkup(
        place,
        html`<a href="#" id="${id}" class="dropdown-toggle fillKZRDDL kzr-btn-set" aria-haspopup="true" aria-expanded="false">${phrases.KZR} <span class="tester-state"></span></a>`,
      )
  }
}
