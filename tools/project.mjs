import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export const read = (...path) => readFileSync(join(...path), 'utf8')

export const { version } = JSON.parse(read('package.json'))
/** The stores compare versions by this number: 7.0.6 is 70006. */
export const versionNumber = version.split('.').reduce((number, part) => number * 100 + Number(part), 0)

/** PROJECTS_FOLDER: another place for the native projects. */
export const folderOf = (platform) => join(process.env.PROJECTS_FOLDER ?? '', platform)

export function edit(file, changes) {
  const edited = changes.reduce((text, [found, replacement]) => text.replace(found, replacement), read(file))
  writeFileSync(file, edited)
}
