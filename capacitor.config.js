/** The Android app. Capacitor's command line reads the exports by their names. */
import { readFileSync } from 'node:fs'
import { folder, hasPrinterLibrary } from './tools/android.mjs'

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'))

export const appId = 'uk.orvanta.app'
export const appName = 'Orvanta'
export const webDir = 'build/app'
// It is put straight behind the host's name, so it needs its slash.
export const server = { appStartPath: '/redirect_app.html' }
export const android = { path: folder, minWebViewVersion: 111 }
/** The label printer's plugin cannot be built without its maker's library. */
export const includePlugins = Object.keys(dependencies).filter(
  (name) => name !== '@rdlabo/capacitor-brotherprint' || hasPrinterLibrary(),
)
