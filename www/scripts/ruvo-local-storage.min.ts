import { loadTexts } from '#ground/texts/language.ts'

await loadTexts()
const { define } = await import('./legacy/index.ts')
await define(false)
