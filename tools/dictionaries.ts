import { createServer, createServerModuleRunner, type Plugin, type ViteDevServer } from 'vite'

const printer = '/scripts/printed/index.ts'
const folder = 'scripts/ruvoPop'

/** Answers the texts of a file, or nothing when no language has it. */
async function printed(server: ViteDevServer, code: string): Promise<Record<string, string>> {
  // The tables of texts are bound when they load: each language needs modules of its own.
  const runner = createServerModuleRunner(server.environments.ssr, { hmr: false })
  try {
    const { print } = await runner.import<typeof import('../www/scripts/printed/index.ts')>(printer)
    const { dictionary, set } = await print(code)
    return {
      [`${folder}/ruvo-population-constants${code}.js`]: dictionary,
      [`${folder}/ruvo-constants-clientside${code}.js`]: set,
    }
  } finally {
    await runner.close()
  }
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
        const name = request.url?.match(/^\/(scripts\/ruvoPop\/ruvo-[a-z-]+?([A-Z-]+)\.js)$/)
        if (!name?.[1] || !name[2]) return next()
        try {
          const text = (await printed(server, name[2]))[name[1]]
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
        const { codes } = (await server.ssrLoadModule(printer)) as typeof import('../www/scripts/printed/index.ts')
        for (const code of codes)
          for (const [fileName, source] of Object.entries(await printed(server, code)))
            this.emitFile({ type: 'asset', fileName, source })
      } finally {
        await server.close()
      }
    },
  }
}
