/*
 * Prepares a generated Android project for building and tells what it still lacks. The adapt
 * function writes versions, SDK numbers and the optional printer library into the project; faults
 * reads the project's files back and yields a sentence for each lack. Both are reached through the
 * platforms table of tools/app.mjs, which copies native/android over the project before it calls
 * adapt.
 */
import { cpSync, existsSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { edit, folderOf, read, version, versionNumber } from './project.mjs'

export const title = 'Android'
export const folder = folderOf('android')
/**
 * Spread into Capacitor's add command behind the platform's name; empty adds nothing.
 */
export const addOptions = []
/** Where the pages and their settings come to lie. */
export const assets = join(folder, 'app/src/main/assets')

/** Its maker gives it to registered developers only. */
export const hasPrinterLibrary = () => existsSync('native/label-printer/BrotherPrintLibrary.aar')

/** Android 16, for which Google's store asks. Capacitor's templates name the one before. */
const sdk = 36

export function adapt() {
  const printer = join(folder, 'BrotherPrintLibrary')
  // Goes first, so that neither outdated files nor a library since removed stay in the project.
  rmSync(printer, { recursive: true, force: true })
  if (hasPrinterLibrary()) {
    cpSync('native/label-printer', printer, { recursive: true })
    const settings = join(folder, 'settings.gradle')
    writeFileSync(settings, `${read(settings)}include ':BrotherPrintLibrary'\n`)
  }
  edit(join(folder, 'app/build.gradle'), [
    [/versionCode .+/, `versionCode ${versionNumber}`],
    [/versionName .+/, `versionName "${version}"`],
  ])
  // The lookbehind keeps the name and replaces the number alone; the g flag reaches both the
  // compile and the target line.
  edit(join(folder, 'variables.gradle'), [[/(?<=(compile|target)SdkVersion = )\d+/g, sdk]])
  // The Gradle plugin of the templates is older than this Android, and would warn of it.
  const lastLine = /\n*(android\.suppressUnsupportedCompileSdk=.*)?\n*$/
  // The pattern takes in an earlier setting at the end of the file, so a repeated run replaces it
  // instead of adding a second.
  edit(join(folder, 'gradle.properties'), [[lastLine, `\nandroid.suppressUnsupportedCompileSdk=${sdk}\n`]])
}

const permissions = [
  'INTERNET',
  'ACCESS_NETWORK_STATE',
  'CAMERA',
  'BLUETOOTH',
  'BLUETOOTH_SCAN',
  'BLUETOOTH_CONNECT',
  'ACCESS_FINE_LOCATION',
]

/** Folders of all projects that Gradle would build, by name. */
function gradleProjects() {
  const settings = read(folder, 'settings.gradle') + read(folder, 'capacitor.settings.gradle')
  const places = settings.matchAll(/project\(':(.+?)'\)\.projectDir = new File\('(.+?)'\)/g)
  const folders = new Map(Array.from(places, ([, name, place]) => [name, place]))
  const included = settings.matchAll(/^include ':(.+)'/gm)
  // A project without a projectDir line lies in the folder of its own name, as ':app' does in app.
  return new Map(Array.from(included, ([, name]) => [name, join(folder, folders.get(name) ?? name)]))
}

export function* faults() {
  const projects = gradleProjects()
  for (const [name, place] of projects) {
    const script = join(place, 'build.gradle')
    if (!existsSync(script)) yield `Gradle finds no project ${name} in ${place}`
    else
      for (const [, needed] of read(script).matchAll(/project\(['"]:(.+?)['"]\)/g))
        if (!projects.has(needed)) yield `${name} needs the project ${needed}, which nothing provides`
  }
  const manifest = read(folder, 'app/src/main/AndroidManifest.xml')
  // The closing quote matters: without it BLUETOOTH would be found in BLUETOOTH_SCAN.
  for (const name of permissions)
    if (!manifest.includes(`"android.permission.${name}"`)) yield `The manifest lacks the permission ${name}`
  if (!manifest.includes('"android.media.action.IMAGE_CAPTURE"')) yield 'The web view finds no camera for photos'
  const rules = /allowBackup="false"\s+android:dataExtractionRules="@xml\/(\w+)"/.exec(manifest)?.[1]
  // If the manifest does not match, rules is undefined and undefined.xml is looked for, so this
  // one check covers both the attributes and the file.
  if (!existsSync(join(folder, `app/src/main/res/xml/${rules}.xml`))) yield 'Backups take the records to other phones'
  // The line break is part of the comparison, so 360 does not pass for 36.
  for (const [file, line] of [
    ['variables.gradle', `compileSdkVersion = ${sdk}`],
    ['variables.gradle', `targetSdkVersion = ${sdk}`],
    ['gradle.properties', `android.suppressUnsupportedCompileSdk=${sdk}`],
  ])
    if (!read(folder, file).includes(`${line}\n`)) yield `${file} lacks ${line}`
  if (!read(folder, 'app/build.gradle').includes(`versionName "${version}"`)) yield `The version is not ${version}`
}
