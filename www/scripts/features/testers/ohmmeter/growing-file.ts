/** A file of the device that grows with what the ohmmeter sends. */
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { writeToHVfileDataLocalStorage } from '#uploads'
import type { SentFile } from './names.ts'

/** In ms. Every write is one of all files that are kept, so there is not one for each line. */
const pace = 1000

export class GrowingFile {
  readonly name: SentFile
  private waiting = ''
  private timer: ReturnType<typeof setTimeout> | undefined
  private isFull = false
  private readonly closed = new AbortController()

  constructor(name: SentFile) {
    this.name = name
    void setStore('ZYQU7wCurrentProcessFile', name.fileName)
    void setStore('ZYQU7wCurrentProcessFileDirectory', name.directory)
    addEventListener('pagehide', () => this.write().catch(() => {}), { signal: this.closed.signal })
  }

  append(text: string): void {
    this.waiting += text
    if (!this.isFull) this.timer ??= setTimeout(() => this.write().catch(() => {}), pace)
  }

  /** Rejects, after the user was told, when the device is full. What waits is tried again at the end. */
  async write(): Promise<void> {
    clearTimeout(this.timer)
    this.timer = undefined
    const text = this.waiting
    this.waiting = ''
    try {
      if (text) await writeToHVfileDataLocalStorage(this.name.fileName, this.name.directory, text)
    } catch (error) {
      this.isFull = true
      this.waiting = text + this.waiting
      throw error
    }
  }

  /** From now on it leaves the device once the service has it. */
  close(): void {
    clearTimeout(this.timer)
    this.closed.abort()
    if (getLocalStore('ZYQU7wCurrentProcessFile') !== this.name.fileName) return
    removeLocalStore('ZYQU7wCurrentProcessFile')
    removeLocalStore('ZYQU7wCurrentProcessFileDirectory')
  }
}
