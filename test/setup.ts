import { loadTexts } from '../www/scripts/texts/language.ts'

if (typeof indexedDB === 'undefined') await import('fake-indexeddb/auto' as string)
await loadTexts('EN')
