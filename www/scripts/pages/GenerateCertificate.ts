import { loadTexts } from '../texts/language.ts'

await loadTexts()
const { start } = await import('./GenerateCertificate-rooms.ts')
await start()
