import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./main-pat-rooms.ts')
await start()
