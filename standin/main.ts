import { loadTexts } from '#ground/texts/language.ts'

// Constants read their texts while they load.
await loadTexts('EN')
const { startStandin } = await import('./server.ts')

const port = Number(process.env.PORT) || 8080
/** LARGE=1 fills a first start with the data of a large company. */
const seeds = { insulation: true, ...(process.env.LARGE ? { jobs: 500, contacts: 5000, appliances: 1000 } : {}) }
const { address, logins } = await startStandin({ app: 'dist', data: '.standin', port, seeds })

console.log(`\nOrvanta is open at ${address}`)
console.log(`Simulated test instruments: ${address}/testers/\n`)
if (logins.length) {
  console.log('Demonstration accounts, shown only this once:')
  for (const { userName, password, about } of logins) console.log(`  ${userName}  ${password}  (${about})`)
} else
  console.log(
    'Accounts and data are those of the first start. To begin anew with new passwords, delete the folder .standin.',
  )
console.log('\nCtrl+C ends it.')
