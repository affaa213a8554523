import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'

const place = /<!-- frame: (\w+)(?: (.+?))? -->/g

/**
 * What the job page and the administration pages have in common stands once, in www/frame. A document says
 * `<!-- frame: header _$GroupManagement$_ -->` where a part belongs; what follows its name fills the part's gap:
 * the page's title in the header, its entry script in the head. A part may hold further parts.
 */
export function frame(folder: string): Plugin {
  const assemble = (document: string): string =>
    document.replace(place, (_, part: string, word = '') =>
      assemble(readFileSync(resolve(folder, `${part}.html`), 'utf8').replace(/\{(?:title|entry)\}/g, () => word)),
    )
  return { name: 'frame', transformIndexHtml: { order: 'pre', handler: assemble } }
}
