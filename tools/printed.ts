import { build, type Rolldown } from 'vite'

type Printed = typeof import('../www/scripts/printed/index.ts')

const copies = new Map<string, Promise<Printed>>()

async function load(root: string): Promise<Printed> {
  const built = await build({
    root,
    configFile: false,
    logLevel: 'error',
    build: { ssr: 'scripts/printed/index.ts', write: false, rolldownOptions: { output: { codeSplitting: false } } },
  })
  const [{ code }] = (built as Rolldown.RolldownOutput).output
  return import(`data:text/javascript;base64,${Buffer.from(code).toString('base64')}`)
}

/** The texts of all languages, in a copy of the modules of its own: whoever prints takes them out of their tables. */
export function printed(root: string): Promise<Printed> {
  const copy = copies.get(root) ?? load(root)
  copies.set(root, copy)
  return copy
}
