import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'

const place = /<!-- frame: (\w+)(?: (\S+))? -->/g

/**
 * What the job page and the administration pages have in common stands once, in www/frame. A document says
 * `<!-- frame: header _$GroupAdministration$_ -->` where a part belongs; the word after its name fills the part's
 * gap: the page's title in the header, its entry script in the head.
 */
export const frame = (folder: string): Plugin => ({
  name: 'frame',
  transformIndexHtml: {
    order: 'pre',
    handler: (document) =>
      document.replace(place, (_, part: string, word = '') =>
        readFileSync(resolve(folder, `${part}.html`), 'utf8').replace(/\{(?:title|entry)\}/g, () => word),
      ),
  },
})
