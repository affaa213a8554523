import { createServer, createServerModuleRunner, type Plugin, type ViteDevServer } from 'vite'

const folder = 'scripts/ruvoPop'

/** In a copy of the modules of its own: whoever prints takes the texts out of their tables. */
async function printAll(server: ViteDevServer): Promise<Record<string, string>> {
  const runner = createServerModuleRunner(server.environments.ssr, { hmr: false })
  const { codes, print } =
    await runner.import<typeof import('../www/scripts/printed/index.ts')>('/scripts/printed/index.ts')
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
      const [, name] = id.match(/texts\/languages\/[\w-]+\/(catalogue|set-only)\.ts$/) ?? []
      return name && isBuild ? `export const ${name === 'catalogue' ? name : 'setOnly'} = {}` : undefined
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        if (!request.url?.startsWith(`/${folder}/`)) return next()
        try {
          const text = (await printAll(server))[request.url.slice(1)]
          if (text === undefined) return next()
          response.setHeader('content-type', 'text/javascript; charset=utf-8')
          response.end(text)
        } catch (error) {
          next(error)
        }
      })
    },
    async generateBundle() {
      const server = await createServer({
        root,
        configFile: false,
        logLevel: 'error',
        optimizeDeps: { noDiscovery: true },
        server: { middlewareMode: true, ws: false, watch: null },
      })
      try {
        for (const [fileName, source] of Object.entries(await printAll(server)))
          this.emitFile({ type: 'asset', fileName, source })
      } finally {
        await server.close()
      }
    },
  }
}
