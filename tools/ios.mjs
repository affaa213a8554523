import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { edit, folderOf, read, version, versionNumber } from './project.mjs'

export const title = 'iOS'
export const folder = folderOf('ios')
/** Not all plugins have a package for Swift's own manager. */
export const addOptions = ['--packagemanager', 'CocoaPods']
const app = join(folder, 'App')
export const assets = join(app, 'App')

/** The pages are built for it (vite.config.ts); the plugins, first of them the scanner with 15.5, ask for less. */
const lowest = '16.4'

const settings = join(app, 'App.xcodeproj/project.pbxproj')
const podfile = join(app, 'Podfile')

export function adapt() {
  edit(settings, [
    [/(?<=MARKETING_VERSION = ).+(?=;)/g, version],
    [/(?<=CURRENT_PROJECT_VERSION = ).+(?=;)/g, versionNumber],
    [/(?<=IPHONEOS_DEPLOYMENT_TARGET = ).+(?=;)/g, lowest],
  ])
  edit(podfile, [[/(?<=platform :ios, ').+(?=')/, lowest]])
}

/** iOS ends an app that reaches for one of these without a text that says what for. */
const purposes = ['NSCameraUsageDescription', 'NSPhotoLibraryUsageDescription', 'NSBluetoothAlwaysUsageDescription']

export function* faults() {
  const pods = [...read(podfile).matchAll(/pod '(.+?)', :path => '(.+?)'/g)]
  for (const [, name, place] of pods) {
    const spec = join(app, place, `${name}.podspec`)
    if (!existsSync(spec)) yield `CocoaPods finds no ${name} in ${place}`
    else if (Number(read(spec).match(/deployment_target\s*=\s*'(.+?)'/)?.[1]) > Number(lowest))
      yield `${name} needs a later iOS than ${lowest}`
  }
  const about = read(assets, 'Info.plist')
  for (const key of purposes)
    if (!new RegExp(`<key>${key}</key>\\s*<string>\\S`).test(about)) yield `Info.plist has no text for ${key}`
  for (const value of [`MARKETING_VERSION = ${version};`, `IPHONEOS_DEPLOYMENT_TARGET = ${lowest};`])
    if (!read(settings).includes(value)) yield `The project lacks ${value}`
}
