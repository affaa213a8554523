import { html, setMarkup } from '#base'
import { getAjaxPublicP } from '#cloud'
import { cleanMarkup } from '../dialogs/clean-markup.ts'

interface HomePageText {
  displayText?: { lang: string; homePageText: { title: string; body: string } }[]
}

/** News from the service in the user's language. Without any the page says nothing. */
export async function getHomePageText(langcode: string): Promise<void> {
  const answer = await getAjaxPublicP('GetHomePageText', { langcode }).catch(() => undefined)
  const texts = (answer?.result as HomePageText | null)?.displayText ?? []
  const text = texts.findLast((entry) => entry.lang === langcode)?.homePageText
  const [header, body] = ['databaseLoginPageHeader', 'databaseLoginPageText'].map((id) => document.getElementById(id))
  if (!text || !header || !body) return
  setMarkup(header, html`<h2>${cleanMarkup(text.title)}</h2>`)
  setMarkup(body, html`<p>${cleanMarkup(text.body)}</p>`)
  document.getElementById('databaseLoginPageContainer')?.classList.remove('hide')
}
