import { wordFor } from './look-up.ts'
import { fillPlaceholders } from './placeholders.ts'

/**
 * Fills a document in the chosen language and shows its body, which the document hides until then
 * (`<body id="hideBeforeTranslating" hidden>`).
 */
export function translateTags(): void {
  try {
    fillPlaceholders(wordFor)
  } finally {
    document.getElementById('hideBeforeTranslating')?.removeAttribute('hidden')
  }
}
