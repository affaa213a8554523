import { html, type Markup, raw } from '#base'
import { getAppShellPlatform } from '#platform'
import { articlesNotAvailable, helpScoutArticles, phrases } from '#texts'
import { hasHelpDesk } from './help-desk.ts'

interface Group {
  topicGroupTitle: string
  hideGroupOnIOS?: boolean
  topicArticles: readonly { topicArticleTitle: string; topicURLid: string; hideArticleOnIOS?: boolean }[]
}

/** The topics of the support page. An article opens in the help desk, which finds its button by the attribute. */
export function generateSupportPageHTML(): Markup {
  // Without a help desk the page names the way to get help.
  if (!hasHelpDesk()) return raw(phrases.OptionalHelpInsertLink2)
  return html`${helpScoutArticles.map(
    ({ topicMainHeaderTitle, topicGroups }) => html`<h3>${topicMainHeaderTitle}</h3>${topicGroups.map(group)}`,
  )}`
}

const group = ({ topicGroupTitle, hideGroupOnIOS, topicArticles }: Group) =>
  !(hideGroupOnIOS && getAppShellPlatform() === 'ios') &&
  html`<details class="faq"><summary class="question">${topicGroupTitle}</summary>
    <div class="answer">${topicArticles
      .filter(({ hideArticleOnIOS }) => !hideArticleOnIOS)
      .map(
        ({ topicArticleTitle, topicURLid }) =>
          html`<button type="button" class="btn" data-beacon-article-modal="${topicURLid}">${topicArticleTitle}</button>`,
      )}</div></details>`

/** Articles come from the network: without it the page says so. */
export function offerArticles(online: boolean): void {
  document.getElementById('topicsAndArticlesSection')?.classList.toggle('hide', !online)
  const line = document.getElementById('topicsAndArticlesMsgSection')
  if (line) line.textContent = online ? '' : articlesNotAvailable
}
