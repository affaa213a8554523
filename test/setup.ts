import { vi } from 'vitest'
import { loadTexts } from '#ground/texts/language.ts'

if (typeof indexedDB === 'undefined') await import('fake-indexeddb/auto' as string)
await loadTexts('EN')

// In a browser the files of one run share their origin: each starts with an empty device.
if (typeof document !== 'undefined') {
  localStorage.clear()
  await new Promise((resolve) => {
    const request = indexedDB.deleteDatabase('newDatabase')
    request.onsuccess = request.onerror = request.onblocked = resolve
  })
}

// With all cores busy a page needs more than the second that a wait has by itself.
const { waitFor } = vi
vi.waitFor = (check, options) => waitFor(check, typeof options === 'number' ? options : { timeout: 10_000, ...options })
