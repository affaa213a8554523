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

/** Documents of jobs, whose names anybody can guess. Only reports show them. */
const documents = ['extsections', 'gcoisections', 'supplysections', 'boardcharts']
/** Containers of what pages and reports show. All but the documents are read by name, without a session. */
const shown = [
  'images',
  'obsthumbs',
  'assetimages',
  'assetthumbs',
  'logos',
  'accreditation',
  'signatures',
  ...documents,
]
/** What the service makes itself: uploads do not reach it. */
const made = ['reports', 'exports']
/** Imports and copies kept for support. Nobody reads them by name, and every company has its own. */
const filed = ['uploads', 'csv', 'velmora', 'zyqu7w', 'kzr', 'pat-csv', 'appfiles']

export interface Blob {
  type: string
  bytes: Buffer
}

/** Whose file it is. Without a job it is the whole company's. */
export interface BlobOwner {
  companyID: number
  job?: number | undefined
}

/** Stored files. Their names come from devices, so they are hashed and never become paths. */
export class Blobs {
  private readonly disk: Disk
  constructor(disk: Disk) {
    this.disk = disk
  }

  isShown(container: string): boolean {
    return shown.includes(container)
  }

  isDocument(container: string): boolean {
    return documents.includes(container)
  }

  isFiled(container: string): boolean {
    return filed.includes(container)
  }

  get(container: string, name: string): Blob | undefined {
    return this.read(container, name)?.blob
  }

  /** Nothing for a free name. */
  ownerOf(container: string, name: string): BlobOwner | undefined {
    return this.read(container, name)?.owner
  }

  put(container: string, name: string, { type, bytes }: Blob, { companyID, job }: BlobOwner): void {
    if (![...shown, ...made].includes(container)) throw new Error(`No container is called ${container}`)
    const head = [type.replace(/[\0\n]/g, ''), companyID, job ?? ''].join('\n')
    this.disk.writeBytes(this.place(`${container}/${name}`), Buffer.concat([Buffer.from(`${head}\0`), bytes]))
  }

  /** Copies what lies under a name in any container of pages and reports. */
  copy(name: string, copy: string, owner: BlobOwner, isSeen: (container: string, name: string) => boolean): void {
    for (const container of shown) {
      const blob = isSeen(container, name) && this.get(container, name)
      if (blob) this.put(container, copy, blob, owner)
    }
  }

  /** Keeps a file where only the company's own later one of this name takes its place. */
  file(companyID: number, container: string, name: string, bytes: Buffer): void {
    if (!this.isFiled(container)) throw new Error(`No container is called ${container}`)
    this.disk.writeBytes(this.place(`company ${companyID}/${container}/${name}`), bytes)
  }

  remove(container: string, name: string): void {
    this.disk.remove(this.place(`${container}/${name}`))
  }

  private read(container: string, name: string): { blob: Blob; owner: BlobOwner | undefined } | undefined {
    const bytes = [...shown, ...made].includes(container) && this.disk.readBytes(this.place(`${container}/${name}`))
    if (!bytes) return
    const end = bytes.indexOf(0)
    const [type = '', companyID, job] = bytes.subarray(0, end).toString('utf8').split('\n')
    // Data of an earlier version names no owner.
    const owner = companyID ? { companyID: Number(companyID), job: job ? Number(job) : undefined } : undefined
    return { blob: { type, bytes: bytes.subarray(end + 1) }, owner }
  }

  private place(name: string): string {
    return `blobs/${createHash('sha256').update(name).digest('hex')}`
  }
}
