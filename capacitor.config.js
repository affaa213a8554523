/** The apps for Android and iOS. Capacitor's command line reads the exports by their names. */
import { readFileSync } from 'node:fs'
import { folder as androidFolder, hasPrinterLibrary } from './tools/android.mjs'
import { folder as iosFolder } from './tools/ios.mjs'

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'))
/** The label printer's plugin cannot be built without its maker's library, which does not work with CocoaPods. */
const withoutPrinter = Object.keys(dependencies).filter((name) => name !== '@rdlabo/capacitor-brotherprint')

export const appId = 'uk.orvanta.app'
export const appName = 'Orvanta'
export const webDir = 'build/app'
// It is put straight behind the host's name, so it needs its slash.
export const server = { appStartPath: '/redirect_app.html' }
// The address of the pages is none for which iOS keeps cookies by itself.
export const plugins = { CapacitorCookies: { enabled: true } }
export const android = {
  path: androidFolder,
  minWebViewVersion: 111,
  ...(!hasPrinterLibrary() && { includePlugins: withoutPrinter }),
}
export const ios = {
  path: iosFolder,
  includePlugins: withoutPrinter,
  // By itself an iPad says that it is a Mac.
  preferredContentMode: 'mobile',
}
