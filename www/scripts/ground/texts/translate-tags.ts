import { decodeHTML } from '#base'
import { wordFor } from './look-up.ts'

const placeholder = /_\$([^$]+)\$_/g
const filled = (text: string): string => text.replace(placeholder, (_, key: string) => wordFor(key))

/** Words are the app's own and may be markup, the text around them is the document's. */
function fillText(node: Text): void {
  const text = filled(node.data)
  if (!/[<&]/.test(text)) {
    node.data = text
    return
  }
  const parsed = document.createElement('template')
  parsed.innerHTML = text
  node.replaceWith(parsed.content)
}

/**
 * Puts the words of the chosen language in place of the placeholders of a static document (`_$Login$_`) and shows
 * its body, which the document hides until then (`<body id="hideBeforeTranslating" hidden>`).
 */
export function translateTags(): void {
  try {
    const nodes: Node[] = []
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT)
    while (walker.nextNode()) nodes.push(walker.currentNode)
    for (const node of nodes) {
      if (node instanceof Text) {
        if (node.data.includes('_$') && !node.parentElement?.matches('script, style')) fillText(node)
        continue
      }
      for (const attribute of (node as Element).attributes)
        if (attribute.value.includes('_$')) attribute.value = decodeHTML(filled(attribute.value))
    }
  } finally {
    document.getElementById('hideBeforeTranslating')?.removeAttribute('hidden')
  }
}
