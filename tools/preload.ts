import { dirname, relative } from 'node:path/posix'
import type { Plugin, Rolldown } from 'vite'

/** Every page loads its texts first and its rooms after them. Both can come at the same time. */
const needed = /-rooms\.ts$|\/languages\/en\/index\.ts$/

/** Lets the browser fetch a page's later scripts while it waits for the first ones. On a slow signal each round counts. */
export function preload(): Plugin {
  return {
    name: 'preload',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {}, chunk, path }) {
        const found = new Set<string>()
        const visit = (name: string, wanted: boolean): void => {
          const file = bundle[name] as Rolldown.OutputChunk | undefined
          if (file?.type !== 'chunk' || found.has(name)) return
          if (wanted) found.add(name)
          for (const later of file.dynamicImports)
            if (needed.test((bundle[later] as Rolldown.OutputChunk).facadeModuleId ?? '')) visit(later, true)
          for (const part of file.imports) visit(part, wanted)
        }
        if (chunk) visit(chunk.fileName, false)
        return [...found].map((name) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: relative(dirname(path), `/${name}`) },
          injectTo: 'head' as const,
        }))
      },
    },
  }
}
