import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./chart-rooms.ts')
await start()
