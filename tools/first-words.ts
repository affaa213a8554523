import type { Plugin } from 'vite'
import { fillPlaceholders } from '../www/scripts/ground/texts/placeholders.ts'
import { printed } from './printed.ts'

/** Stands at the end of the document itself. A device without a language has no jobs either. */
function showAtOnce(fill: typeof fillPlaceholders, words: Record<string, Record<string, string>>): void {
  const code = localStorage.getItem('Lang')?.replaceAll('"', '').toUpperCase()
  if (!code) return
  fill((key) => (words[code] ?? words.EN)?.[key] ?? key)
  // It stays marked as hidden until its scripts have run.
  document.body.style.display = 'block'
}

/**
 * On a slow line the scripts of a job page take many seconds: its header and its loading notice do not wait for them.
 * So the document holds its own words in every language.
 */
export function firstWords(): Plugin {
  let root = ''
  return {
    name: 'first words',
    apply: 'build',
    configResolved(config) {
      root = config.root
    },
    async transformIndexHtml(html) {
      const keys = [...new Set([...html.matchAll(/_\$(\w+)\$_/g)].map(([, key = '']) => key))]
      if (!keys.includes('PageLoadingText')) return
      const { codes, pageWords } = await printed(root)
      const words = await Promise.all(codes.map(async (code) => [code, await pageWords(code, keys)]))
      const children = `(${showAtOnce})(${fillPlaceholders}, ${JSON.stringify(Object.fromEntries(words))})`
      return [{ tag: 'script', children, injectTo: 'body' }]
    },
  }
}
