/*
 * Checks the import rules of the rooms by reading their source as text, without running it. A
 * room's position in the list from package.json is its rank, and the first test asks refusal about
 * each import that the pattern finds. The second test compares that list with the folders on disk,
 * so that no folder escapes the first.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { expect, test } from 'vitest'
import about from '../../package.json' with { type: 'json' }

const root = import.meta.dirname
/** The rooms in the order of package.json, which is the order of the house: from the ground up. */
const rooms = Object.entries(about.imports).flatMap(([name, place]) =>
  name.includes('*') ? [] : [{ name, folder: place.replace(/^.*scripts\/|\/index\.ts$/g, '') }],
)

/**
 * Takes only single-quoted names that begin with # or a dot; packages such as 'vitest' pass
 * unseen.
 */
const imported = /(?:\bfrom|\bimport|\bimport\() *'([#.][^']*)'/g
const isCode = (file: string): boolean => file.endsWith('.ts') && !file.endsWith('.test.ts')

/** What keeps a file of a room from importing this. */
function refusal(file: string, room: number, name: string): string | undefined {
  if (name.startsWith('.')) {
    // The '..' drops the file's own name: './b.ts' in ground/texts/a.ts becomes ground/texts/b.ts.
    const target = resolve(root, file, '..', name)
    return target.startsWith(resolve(root, rooms[room]?.folder ?? '', '.')) ? undefined : 'leaves its room'
  }
  const other = rooms.findIndex((one) => one.name === name)
  if (other === -1) return 'is not the front door of a room'
  // Room 2 may import rooms 0 and 1. Its own name gives 2 < 2 and is refused, so files of one room
  // reach each other by relative paths.
  return other < room ? undefined : 'lies above or is the room itself'
}

test('a room imports the rooms below it only, each through its front door', () => {
  const broken = rooms.flatMap(({ folder }, room) =>
    readdirSync(resolve(root, folder), { recursive: true, encoding: 'utf8' })
      .filter(isCode)
      .map((file) => `${folder}/${file}`)
      .flatMap((file) =>
        [...readFileSync(resolve(root, file), 'utf8').matchAll(imported)].flatMap(([, name = '']) => {
          const why = refusal(file, room, name)
          return why ? [`${file}: ${name} ${why}`] : []
        }),
      ),
  )
  expect(broken).toEqual([])
})

test('every folder of the three floors is a room', () => {
  const folders = ['ground', 'engines', 'features'].flatMap((floor) =>
    readdirSync(resolve(root, floor)).map((folder) => `${floor}/${folder}`),
  )
  expect(rooms.map(({ folder }) => folder).sort()).toEqual(folders.sort())
})
