import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { start } = await import('./login-rooms.ts')
await start()
