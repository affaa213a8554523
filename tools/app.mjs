// The native projects: Capacitor's templates, and what they lack from `native/` and package.json.
import { cpSync, existsSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import * as android from './android.mjs'
import * as ios from './ios.mjs'
import { read } from './project.mjs'

export const platforms = { android, ios }
export const pages = 'build/app'

/** Can be repeated: a project made before keeps what else was changed in it. */
export async function make(name, capacitor) {
  const { folder, addOptions, adapt } = platforms[name]
  if (!existsSync(folder)) {
    // With pages at hand Capacitor would at once fetch the plugins, for which the project is not ready yet.
    rmSync(pages, { recursive: true, force: true })
    const code = await capacitor('add', name, ...addOptions)
    if (code) return code
  }
  cpSync(`native/${name}`, folder, { recursive: true })
  adapt()
  return 0
}

function* faultsOfPages(assets) {
  const { appStartPath } = JSON.parse(read(assets, 'capacitor.config.json')).server
  if (!appStartPath.startsWith('/') || !existsSync(join(assets, 'public', appStartPath)))
    yield `The app cannot open its first page: ${appStartPath}`
}

/** Prints what would keep the project from being built or the app from starting, as far as its files tell. */
export function check(name) {
  const { assets, faults } = platforms[name]
  const found = [...faults(), ...faultsOfPages(assets)]
  for (const fault of found) console.error(fault)
  return found.length ? 1 : 0
}
