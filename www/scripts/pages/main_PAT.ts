import { loadTexts } from '../texts/language.ts'

await loadTexts()
const { start } = await import('./main_PAT-rooms.ts')
await start()
