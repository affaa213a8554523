/** The key-value storage of the device: texts by key, read and written at once, shared by all pages. */

class MemoryStorage implements Storage {
  private readonly entries = new Map<string, string>()
  get length(): number {
    return this.entries.size
  }
  key = (index: number): string | null => [...this.entries.keys()][index] ?? null
  getItem = (key: string): string | null => this.entries.get(key) ?? null
  setItem = (key: string, text: string): void => void this.entries.set(key, text)
  removeItem = (key: string): void => void this.entries.delete(key)
  clear = (): void => this.entries.clear()
}

let storage: Storage | undefined

/** Where a browser has none or refuses it, entries live as long as the page. */
function device(): Storage {
  if (storage) return storage
  try {
    // Node has an object of this name that works only with a file.
    if (typeof document !== 'undefined') storage = globalThis.localStorage
  } catch {
    // A browser that blocks site data throws on the mere access.
  }
  storage ??= new MemoryStorage()
  return storage
}

let tellChanged = (_key: string): void => {}
/** Names every key that this page writes or removes from now on. */
export const followKeys = (follower: typeof tellChanged): void => {
  tellChanged = follower
}

export const keyValue = {
  get: (key: string): string | null => device().getItem(key),
  /** Throws when the device has no space left; the old text then stays. */
  set(key: string, text: string): void {
    if (device().getItem(key) === text) return
    device().setItem(key, text)
    tellChanged(key)
  },
  remove(key: string): void {
    device().removeItem(key)
    tellChanged(key)
  },
  clear: (): void => device().clear(),
  keys(): string[] {
    const from = device()
    return Array.from({ length: from.length }, (_, index) => from.key(index) as string)
  },
}

/** Whether what is written outlives the page. */
export const supports_html5_storage = (): boolean => !(device() instanceof MemoryStorage)
