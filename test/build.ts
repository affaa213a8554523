import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { resolve } from 'node:path'
import { build } from 'vite'
import type { TestProject } from 'vitest/node'

declare module 'vitest' {
  interface ProvidedContext {
    /** Folder of the built app that the journeys open. */
    appFolder: string
  }
}

/** A folder of its own for each run, so that two runs beside each other do not take the pages from each other. */
export async function setup(project: TestProject): Promise<(() => void) | undefined> {
  const given = process.env.APP_FOLDER
  if (given) {
    project.provide('appFolder', resolve(given))
    return
  }
  const parent = resolve(import.meta.dirname, '../build')
  mkdirSync(parent, { recursive: true })
  const outDir = mkdtempSync(`${parent}/journeys-`)
  // Under the test runner a build would take itself for a trial and leave out what only users get.
  const { NODE_ENV = 'test' } = process.env
  process.env.NODE_ENV = 'production'
  await build({ logLevel: 'warn', build: { outDir } })
  process.env.NODE_ENV = NODE_ENV
  project.provide('appFolder', outDir)
  return () => rmSync(outDir, { recursive: true, force: true })
}
