import { expect, it } from 'vitest'
import { deviceFiles } from './files.ts'

it('keeps, replaces, lists and removes files of the data folder', async () => {
  await deviceFiles.write('-3.txt', 'a long text')
  await deviceFiles.write('-3.txt', 'short')
  await deviceFiles.append('-3.txt', '.')
  expect(await deviceFiles.read('-3.txt')).toBe('short.')
  expect(await deviceFiles.files()).toEqual(['-3.txt'])
  expect(await deviceFiles.folders()).toEqual([])
  expect(await deviceFiles.describe('-3.txt')).toMatchObject({ name: '-3.txt', lastModifiedDate: expect.any(Date) })
  await deviceFiles.remove('-3.txt')
  await expect(deviceFiles.read('-3.txt')).rejects.toThrow()
  await expect(deviceFiles.remove('-3.txt')).rejects.toThrow()
})

it('makes the folders of a file', async () => {
  await deviceFiles.write('A/B/c.txt', 'text')
  expect([await deviceFiles.folders('A'), await deviceFiles.read('A/B/c.txt')]).toEqual([['B'], 'text'])
})
