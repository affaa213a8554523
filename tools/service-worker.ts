import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin, Rolldown } from 'vite'

type File = Rolldown.OutputBundle[string]

/** Other languages, printed texts and the letters of other alphabets: each is kept when it is first asked for. */
const onDemand = (file: File): boolean =>
  file.type === 'chunk'
    ? /\/texts\/languages\/(?!en\/)/.test(file.facadeModuleId ?? '')
    : /-(cyrillic|greek|vietnamese|latin-ext)\b.*\.woff2$|^scripts\/ruvoPop\//.test(file.fileName)

/** Earlier editions of the record layer, which no page loads. */
const ofPages = (file: File): boolean =>
  file.type !== 'chunk' || !/\/scripts\/(legacy\/|ruvo-)/.test(file.facadeModuleId ?? '')

/**
 * Adds the worker that keeps the app's own files in the browser, so that a later visit opens without a connection.
 * It gets the list of the build's files; what is not on the list, like every answer of the service, never passes it.
 */
export function serviceWorker(): Plugin {
  return {
    name: 'service worker',
    // The app has its files on the device, and its web view on iOS offers no worker.
    apply: (_config, { command, mode }) => command === 'build' && mode !== 'app',
    enforce: 'post',
    generateBundle(_options, bundle) {
      const version = createHash('sha256')
      const files = Object.values(bundle).filter(ofPages)
      for (const file of files) version.update(file.fileName).update(file.type === 'chunk' ? file.code : file.source)
      const names = (some: File[]) => some.map((file) => file.fileName).sort()
      const first = files.filter((file) => !onDemand(file))
      // Whoever logs in waits for this one.
      const isWaitedFor = (file: File): boolean => file.type === 'chunk' && file.name === 'rooms'
      const lists = {
        version: version.digest('hex').slice(0, 12),
        first: [...names(first.filter(isWaitedFor)), ...names(first.filter((file) => !isWaitedFor(file)))],
        later: names(files.filter(onDemand)),
      }
      const worker = readFileSync(resolve(import.meta.dirname, 'service-worker.js'), 'utf8')
      this.emitFile({
        type: 'asset',
        fileName: 'service_worker_caching.js',
        source: `const build = ${JSON.stringify(lists)}\n${worker}`,
      })
    },
  }
}
