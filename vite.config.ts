import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { resolve } from 'node:path'
import { defineConfig, type Plugin } from 'vite'
import about from './package.json' with { type: 'json' }
import { dictionaries } from './tools/dictionaries.ts'
import { firstWords } from './tools/first-words.ts'
import { frame } from './tools/frame.ts'
import { preload } from './tools/preload.ts'
import { secondTry } from './tools/second-try.ts'
import { serviceWorker } from './tools/service-worker.ts'

const root = resolve(import.meta.dirname, 'www')

/** What a user quotes when he asks for help: version, digit of the platform, month, day and time of the build. */
const [, month, day, time] = new Date().toISOString().match(/-(\d+)-(\d+)T(\d+:\d+)/) ?? []
process.env.VITE_VERSION ??= `V-${about.version}.0-${month}/${day}/${time}`

const within = (folder: string): string[] =>
  existsSync(resolve(root, folder))
    ? readdirSync(resolve(root, folder), { recursive: true, encoding: 'utf8' })
        .map((file) => `${folder}/${file}`)
        .filter((file) => statSync(resolve(root, file)).isFile())
    : []
/** The screen documents. The other two folders hold parts of them. */
const pages = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((file) =>
  /^(?!frame|scripts).*\.html$/.test(file),
)
/** Earlier editions of the record layer ship beside the pages under their own names. No page loads them. */
const editions = ['scripts/ruvo-local-storage.min', 'scripts/ruvo-local-storage.minX']

/** Scripts and records name pictures by their address, so these folders keep their names in the package. */
const pictures: Plugin = {
  name: 'pictures',
  apply: 'build',
  generateBundle() {
    for (const fileName of [...within('img'), ...within('imgMain')])
      this.emitFile({ type: 'asset', fileName, source: readFileSync(resolve(root, fileName)) })
  },
}

/** `npm run dev` answers the app's service calls itself, from the same origin as the pages. */
const service: Plugin = {
  name: 'stand-in service',
  apply: 'serve',
  configureServer(server) {
    let opened: Promise<typeof import('./standin/dev.ts')['handler']> | undefined
    server.middlewares.use(async (request, response, next) => {
      try {
        opened ??= server.ssrLoadModule(resolve(import.meta.dirname, 'standin/dev.ts')).then((module) => module.handler)
        const handler = await opened
        await handler(request, response, next)
      } catch (error) {
        next(error)
      }
    })
  },
}

export default defineConfig({
  root,
  base: './',
  appType: 'mpa',
  publicDir: false,
  plugins: [
    frame(resolve(root, 'frame')),
    service,
    pictures,
    preload(),
    secondTry(),
    firstWords(),
    dictionaries(),
    serviceWorker(),
  ],
  server: { host: '127.0.0.1' },
  build: {
    outDir: resolve(import.meta.dirname, 'dist'),
    emptyOutDir: true,
    target: ['chrome111', 'safari16.4', 'firefox121'],
    // Pictures keep their own files: a page that inlines them repeats them in every document.
    assetsInlineLimit: 0,
    // In kB. The rooms that every page behind the login needs are one file, kept on the device from the first visit.
    chunkSizeWarningLimit: 850,
    rolldownOptions: {
      // Most of a build goes into printing the dictionaries, which needs no warning.
      checks: { bundlerTimings: false },
      input: Object.fromEntries([
        ...pages.map((page) => [page.slice(0, -5), resolve(root, page)]),
        ...editions.map((edition) => [edition, resolve(root, `${edition}.ts`)]),
      ]),
      output: {
        // On a slow line each file costs a round. None of the modules may await at its top: the pages would fall into a
        // hundred files again.
        codeSplitting: {
          groups: [
            // These two run before the texts are there, the others must not.
            { name: 'start', tags: ['$initial'], test: /\/ground\//, priority: 3 },
            { name: 'markup', test: /\/texts\/(markup|support)\.ts$/, priority: 3 },
            { name: 'shell', test: /\/login-rooms\.ts$/, priority: 2 },
            { name: 'rooms', test: /\/pages\/common\.ts$/, priority: 1 },
            { name: 'dialogs', test: /\/dialog-bodies\.ts$/ },
          ],
        },
        // Named after its language, a file is known again in the next build.
        chunkFileNames: ({ facadeModuleId }) => {
          const [, language] = facadeModuleId?.match(/texts\/languages\/([\w-]+)\/index/) ?? []
          return `assets/${language ? `language-${language}` : '[name]'}-[hash].js`
        },
        entryFileNames: ({ name }) => (editions.includes(name) ? '[name].js' : 'assets/[name]-[hash].js'),
      },
    },
  },
})
