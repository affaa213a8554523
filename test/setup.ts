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
