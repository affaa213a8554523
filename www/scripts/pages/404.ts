import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./404-rooms.ts')
start()
