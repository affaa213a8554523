import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./generate-certificate-rooms.ts')
await start()
