// What Capacitor's template of an Android project lacks, from `native/` and package.json.
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** ANDROID_FOLDER: another place for the project. */
export const folder = process.env.ANDROID_FOLDER ?? 'android'

const read = (...path) => readFileSync(join(...path), 'utf8')
const { version } = JSON.parse(read('package.json'))
/** Android compares versions by this number: 7.0.6 is 70006. */
const versionCode = version.split('.').reduce((code, part) => code * 100 + Number(part), 0)

/** Its maker gives it to registered developers only. */
export const hasPrinterLibrary = () => existsSync('native/label-printer/BrotherPrintLibrary.aar')

/** Can be repeated: a project made before keeps what else was changed in it. */
export function complete() {
  cpSync('native/android', folder, { recursive: true })
  const printer = join(folder, 'BrotherPrintLibrary')
  rmSync(printer, { recursive: true, force: true })
  if (hasPrinterLibrary()) {
    cpSync('native/label-printer', printer, { recursive: true })
    const settings = join(folder, 'settings.gradle')
    writeFileSync(settings, `${read(settings)}include ':BrotherPrintLibrary'\n`)
  }
  const gradle = join(folder, 'app/build.gradle')
  const versioned = read(gradle)
    .replace(/versionCode .+/, `versionCode ${versionCode}`)
    .replace(/versionName .+/, `versionName "${version}"`)
  writeFileSync(gradle, versioned)
  return 0
}

const permissions = ['INTERNET', 'CAMERA', 'BLUETOOTH', 'BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'ACCESS_FINE_LOCATION']

/** Folders of all projects that Gradle would build, by name. */
function gradleProjects() {
  const settings = read(folder, 'settings.gradle') + read(folder, 'capacitor.settings.gradle')
  const places = settings.matchAll(/project\(':(.+?)'\)\.projectDir = new File\('(.+?)'\)/g)
  const folders = new Map(Array.from(places, ([, name, place]) => [name, place]))
  const included = settings.matchAll(/^include ':(.+)'/gm)
  return new Map(Array.from(included, ([, name]) => [name, join(folder, folders.get(name) ?? name)]))
}

function* faultsOfGradle() {
  const projects = gradleProjects()
  for (const [name, place] of projects) {
    const script = join(place, 'build.gradle')
    if (!existsSync(script)) yield `Gradle finds no project ${name} in ${place}`
    else
      for (const [, needed] of read(script).matchAll(/project\(['"]:(.+?)['"]\)/g))
        if (!projects.has(needed)) yield `${name} needs the project ${needed}, which nothing provides`
  }
}

function* faultsOfApp() {
  const assets = join(folder, 'app/src/main/assets')
  const { appStartPath } = JSON.parse(read(assets, 'capacitor.config.json')).server
  if (!appStartPath.startsWith('/') || !existsSync(join(assets, 'public', appStartPath)))
    yield `The app cannot open its first page: ${appStartPath}`
  const manifest = read(folder, 'app/src/main/AndroidManifest.xml')
  for (const name of permissions)
    if (!manifest.includes(`"android.permission.${name}"`)) yield `The manifest lacks the permission ${name}`
  if (!read(folder, 'app/build.gradle').includes(`versionName "${version}"`)) yield `The version is not ${version}`
}

/** Prints what would keep the project from being built or the app from starting, as far as its files tell. */
export function faults() {
  const found = [...faultsOfGradle(), ...faultsOfApp()]
  for (const fault of found) console.error(fault)
  return found.length ? 1 : 0
}
