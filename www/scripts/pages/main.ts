import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./main-rooms.ts')
await start()
