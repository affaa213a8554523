import type { Plugin } from 'vite'
import { printed } from './printed.ts'

const folder = 'scripts/ruvoPop'

async function printAll(root: string): Promise<Record<string, string>> {
  const { codes, print } = await printed(root)
  const files = codes.map(async (code) => {
    const { dictionary, set } = await print(code)
    return [
      [`${folder}/ruvo-population-constants${code}.js`, dictionary],
      [`${folder}/ruvo-constants-clientside${code}.js`, set],
    ]
  })
  return Object.fromEntries((await Promise.all(files)).flat())
}

/** Prints each language as plain scripts, for pages that have none of our modules. Nobody edits them. */
export function dictionaries(): Plugin {
  let root = ''
  let isBuild = false
  return {
    name: 'dictionaries',
    configResolved(config) {
      root = config.root
      isBuild = config.command === 'build'
    },
    // What only the printed files hold stays out of the pages.
    load(id) {
      const isPrinted = isBuild && /texts\/languages\/[\w-]+\/(catalogue|printed-only)\.ts$/.test(id)
      return isPrinted ? 'export {}' : undefined
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        if (!request.url?.startsWith(`/${folder}/`)) return next()
        try {
          const text = (await printAll(root))[request.url.slice(1)]
          if (text === undefined) return next()
          response.setHeader('content-type', 'text/javascript; charset=utf-8')
          response.end(text)
        } catch (error) {
          next(error)
        }
      })
    },
    async generateBundle() {
      for (const [fileName, source] of Object.entries(await printAll(root)))
        this.emitFile({ type: 'asset', fileName, source })
    },
  }
}
