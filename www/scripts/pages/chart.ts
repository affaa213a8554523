import { loadTexts } from '#ground/texts/language.ts'
import { getRuvoConstantsClientside, getRuvoPop, runLanguageFile } from '#ground/texts/language-files.ts'

await loadTexts()
await runLanguageFile(getRuvoConstantsClientside)
const { start } = await import('./chart-rooms.ts')
await start()
await runLanguageFile(getRuvoPop)
