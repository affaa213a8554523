import { Markup, raw } from '#base'

/** A phrase (formatting allowed, anything else is dropped) or markup made with `html`. */
export type DialogText = Markup | string

const tags = new Set('A B BR DIV EM H3 H4 I LI OL P SMALL SPAN STRONG U UL'.split(' '))
/** No ids and classes: by these the app knows its buttons. */
const attributes = new Set(['href', 'target', 'title'])
const safeAddress = /^(https?:|mailto:|tel:|#|[\w./-]*$)/i

/**
 * A text that is shown as markup but may hold what a user or the service wrote: formatting stays, everything
 * that could run or load something goes. Markup of our own passes unchanged.
 */
export function cleanMarkup(text: DialogText): Markup {
  if (text instanceof Markup) return text
  const { content } = Object.assign(document.createElement('template'), { innerHTML: text })
  for (const element of content.querySelectorAll('*')) {
    if (!tags.has(element.tagName)) {
      if (/^(SCRIPT|STYLE|TEMPLATE)$/.test(element.tagName)) element.remove()
      else element.replaceWith(...element.childNodes)
      continue
    }
    for (const { name, value } of [...element.attributes])
      if (!attributes.has(name) || (name === 'href' && !safeAddress.test(value.trim()))) element.removeAttribute(name)
  }
  const holder = document.createElement('div')
  holder.append(content)
  return raw(holder.innerHTML)
}
