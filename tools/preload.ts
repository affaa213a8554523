import { dirname, relative } from 'node:path/posix'
import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type Chunk = Rolldown.OutputChunk

/** Stands in the document itself: the language is known on the device only, and its texts are what a page needs first. */
function preloadTexts(files: Record<string, string[]>): void {
  const code = (localStorage.getItem('Lang') ?? '').replaceAll('"', '').toUpperCase()
  for (const href of files[code] ?? files.EN ?? []) {
    const link = document.createElement('link')
    document.head.append(Object.assign(link, { rel: 'modulepreload', crossOrigin: '', href }))
  }
}

/**
 * Every page loads its texts first and its rooms after them. Lets the browser fetch both at the same time: on a slow
 * signal each round counts.
 */
export function preload(): Plugin {
  return {
    name: 'preload',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {}, chunk, path }) {
        const chunkOf = (name: string): Chunk | undefined => {
          const file = bundle[name]
          return file?.type === 'chunk' ? file : undefined
        }
        const address = (name: string): string => relative(dirname(path), `/${name}`)
        const parts = (name: string, found = new Set<string>()): Set<string> => {
          if (!found.has(name)) for (const part of chunkOf(name)?.imports ?? []) parts(part, found.add(name))
          return found.add(name)
        }
        const own = chunk ? [...parts(chunk.fileName)] : []
        const later = [...new Set(own.flatMap((name) => chunkOf(name)?.dynamicImports ?? []))]

        const rooms = later.filter((name) => chunkOf(name)?.moduleIds.some((id) => id.endsWith('-rooms.ts')))
        const tags: HtmlTagDescriptor[] = [...new Set(rooms.flatMap((name) => [...parts(name)]))]
          .filter((name) => !own.includes(name))
          .map((name) => ({
            tag: 'link',
            attrs: { rel: 'modulepreload', crossorigin: true, href: address(name) },
            injectTo: 'head',
          }))

        const texts = new Map<string, Chunk>()
        for (const file of later.map(chunkOf)) {
          const code = file?.facadeModuleId?.match(/texts\/languages\/([\w-]+)\/index\.ts$/)?.[1]
          if (file && code) texts.set(code.toUpperCase(), file)
        }
        const english = texts.get('EN')?.fileName
        if (!english) return tags
        const files = [...texts].map(([code, file]) => {
          const needed = parts(file.fileName)
          if (rooms.some((name) => needed.has(name))) throw new Error(`${file.fileName} runs rooms that need its texts`)
          if (file.exports.includes('partial')) parts(english, needed)
          return [code, [...needed].filter((name) => !own.includes(name)).map(address)]
        })
        const children = `(${preloadTexts})(${JSON.stringify(Object.fromEntries(files))})`
        return [{ tag: 'script', children, injectTo: 'head' }, ...tags]
      },
    },
  }
}
