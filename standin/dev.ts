import { loadTexts } from '#ground/texts/language.ts'

await loadTexts('EN')
const { openDisk } = await import('./disk.ts')
const { seed } = await import('./seeds/index.ts')
const { Service } = await import('./service.ts')
const { serviceHandler } = await import('./handler.ts')

const service = new Service(openDisk('.standin'))
if (!service.accounts.users.length)
  for (const { userName, password } of await seed(service, { insulation: true }))
    console.log(`  ${userName}  ${password}`)

/** Answers the service calls of `npm run dev`. */
export const handler = serviceHandler(service)
