import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import type { Shelving } from './sync/books.ts'

/** Where the service keeps its data. Without a folder nothing outlives the process. */
export interface Disk extends Shelving {
  readBytes(name: string): Buffer | undefined
  writeBytes(name: string, bytes: Buffer): void
  remove(name: string): void
  clear(): void
}

/** One file for each value, replaced as a whole: after a crash it holds the old value or the new one. */
export function openDisk(folder?: string): Disk {
  const memory = new Map<string, Buffer>()
  const place = (name: string): string => join(folder as string, name)
  const readBytes = (name: string): Buffer | undefined => {
    if (!folder) return memory.get(name)
    return existsSync(place(name)) ? readFileSync(place(name)) : undefined
  }
  const writeBytes = (name: string, bytes: Buffer): void => {
    if (!folder) {
      memory.set(name, bytes)
      return
    }
    mkdirSync(dirname(place(name)), { recursive: true })
    writeFileSync(`${place(name)}.new`, bytes, { mode: 0o600 })
    renameSync(`${place(name)}.new`, place(name))
  }
  return {
    readBytes,
    writeBytes,
    read: (name) => {
      const bytes = readBytes(`${name}.json`)
      return bytes && JSON.parse(bytes.toString('utf8'))
    },
    write: (name, value) => writeBytes(`${name}.json`, Buffer.from(JSON.stringify(value))),
    remove: (name) => {
      if (folder) rmSync(place(name), { force: true })
      else memory.delete(name)
    },
    clear: () => {
      if (folder) rmSync(folder, { recursive: true, force: true })
      memory.clear()
    },
  }
}

export const within = (disk: Disk, folder: string): Shelving => ({
  read: (name) => disk.read(`${folder}/${name}`),
  write: (name, value) => disk.write(`${folder}/${name}`, value),
})

/** Containers that uploads may name. */
const containers = [
  'images',
  'obsthumbs',
  'assetimages',
  'assetthumbs',
  'logos',
  'accreditation',
  'signatures',
  'extsections',
  'gcoisections',
  'supplysections',
  'uploads',
  'csv',
  'velmora',
  'zyqu7w',
  'kzr',
  'pat-csv',
  'appfiles',
  'boardcharts',
  'reports',
]

export interface Blob {
  type: string
  bytes: Buffer
}

/** Stored files. Their names come from devices, so they are hashed and never become paths. */
export class Blobs {
  private readonly disk: Disk
  constructor(disk: Disk) {
    this.disk = disk
  }

  has(container: string): boolean {
    return containers.includes(container)
  }

  get(container: string, name: string): Blob | undefined {
    const bytes = this.disk.readBytes(this.place(container, name))
    if (!bytes) return
    const end = bytes.indexOf(0)
    return { type: bytes.subarray(0, end).toString('utf8'), bytes: bytes.subarray(end + 1) }
  }

  put(container: string, name: string, { type, bytes }: Blob): void {
    if (!this.has(container)) throw new Error(`No container is called ${container}`)
    const clean = type.replaceAll('\0', '')
    this.disk.writeBytes(this.place(container, name), Buffer.concat([Buffer.from(`${clean}\0`), bytes]))
  }

  remove(container: string, name: string): void {
    this.disk.remove(this.place(container, name))
  }

  private place(container: string, name: string): string {
    return `blobs/${createHash('sha256').update(`${container}/${name}`).digest('hex')}`
  }
}
