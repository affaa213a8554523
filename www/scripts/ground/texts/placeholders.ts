/**
 * Puts words in place of the placeholders of a static document (`_$Login$_`). Words are the app's own and may be
 * markup, the text around them is the document's. The build also writes this function into documents, so it uses
 * nothing from outside.
 */
export function fillPlaceholders(wordFor: (key: string) => string): void {
  const filled = (text: string): string => text.replace(/_\$([^$]+)\$_/g, (_, key: string) => wordFor(key))
  const nodes: Node[] = []
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT)
  while (walker.nextNode()) nodes.push(walker.currentNode)
  for (const node of nodes) {
    if (node instanceof Element) {
      for (const attribute of node.attributes) {
        if (!attribute.value.includes('_$')) continue
        // A text area reads character references but never builds elements.
        const reader = document.createElement('textarea')
        reader.innerHTML = filled(attribute.value)
        attribute.value = reader.value
      }
    } else if (node instanceof Text && node.data.includes('_$') && !node.parentElement?.matches('script, style')) {
      const parsed = document.createElement('template')
      parsed.innerHTML = filled(node.data)
      node.replaceWith(parsed.content)
    }
  }
}
