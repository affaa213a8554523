import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./admin-rooms.ts')
await start()
