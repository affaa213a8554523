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
  await build({ logLevel: 'warn', build: { outDir } })
  project.provide('appFolder', outDir)
  return () => rmSync(outDir, { recursive: true, force: true })
}
