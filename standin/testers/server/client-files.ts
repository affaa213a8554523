import { resolve } from 'node:path'

let built: Promise<Map<string, string | Uint8Array>> | undefined

async function build(): Promise<Map<string, string | Uint8Array>> {
  // A large library that only the panel's first visit needs.
  const vite = await import('vite')
  const root = resolve('standin/testers/client')
  const result = await vite.build({
    configFile: false,
    logLevel: 'warn',
    root,
    base: '/testers/',
    build: {
      write: false,
      rolldownOptions: {
        input: ['index.html', 'page.ts'].map((file) => resolve(root, file)),
        output: { entryFileNames: '[name].js' },
      },
    },
  })
  const { output } = result as {
    output: ({ fileName: string } & ({ code: string } | { source: string | Uint8Array }))[]
  }
  return new Map(output.map((file) => [file.fileName, 'code' in file ? file.code : file.source]))
}

/** The panel and the script for the app's pages, made from their sources when first asked for. */
export function clientFiles(): Promise<Map<string, string | Uint8Array>> {
  built ??= build()
  return built
}
