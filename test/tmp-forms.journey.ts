import { test } from 'vitest'
import { openApp } from './app.ts'

test('look', async () => {
  const { page } = await openApp({ user: 'owner' })
  await page.waitForTimeout(4000)
  console.log(
    await page.evaluate(async () => {
      const [database] = await indexedDB.databases()
      return new Promise((done) => {
        const opening = indexedDB.open(database?.name ?? '')
        opening.onsuccess = () => {
          const r = opening.result.transaction('inspection').objectStore('inspection').getAll()
          r.onsuccess = () => {
            done(
              r.result.map((x) => [
                x.inspectionID,
                typeof x.inspectionID,
                x.filterID,
                x.inspectionJobDataID,
                x.inspectionStatus,
              ]),
            )
            opening.result.close()
          }
        }
      })
    }),
  )
  console.log(await page.evaluate(() => Object.keys(localStorage).join()))
})
