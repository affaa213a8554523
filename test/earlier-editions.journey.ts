import { expect, test } from 'vitest'
import { openApp } from './app.ts'

type Row = Record<string, unknown>

/** What a loaded edition defines for the whole page, as far as this journey calls it. */
interface Edition {
  board(values: Row): Row
  editboardLocal(boardID: string, changes: Row): Row
  getStore(key: string): Row[]
  synchinspection(synchType: string, sLocation: string): Promise<boolean>
  uploadTablesModalClick(): Promise<void>
}

test.each(['min', 'minX'])(
  'the package holds the record layer "%s", which works once a page loads it',
  async (name) => {
    const app = await openApp({ user: 'engineer' })
    const authToken = await app.page.evaluate(() => localStorage.getItem('authToken') ?? '')
    // Today's records use the same keys, so the edition gets a device of its own.
    const { page } = await app.device()
    await page.route('**/own.html', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }))
    await page.goto('/own.html')
    await page.evaluate(
      (token) => Object.assign(localStorage, { authToken: token, inspectionID: '1001', deviceID: '"17"' }),
      authToken,
    )
    const worker = await page.request.get('/service_worker_caching.js')
    expect(await worker.text()).not.toMatch(/ruvo-local-storage|legacy-/)
    await page.addScriptTag({ type: 'module', url: `/scripts/ruvo-local-storage.${name}.js` })
    await page.waitForFunction(() => 'synchinspection' in globalThis)

    const synchList = [{ synchType: 'ReplaceID', keyValue: 'a', keyOther: 812 }]
    app.standin.switches?.rules.push({ method: 'UploadboardData', answer: { tableID: 6, tickCount: 99, synchList } })
    const boards = await page.evaluate(async () => {
      const edition = globalThis as unknown as Edition
      localStorage.setItem('board', JSON.stringify([edition.board({ boardID: 'a', inspectionID: 1001 })]))
      edition.editboardLocal('a', { boardName: 'Cellar' })
      await edition.synchinspection('simpleSynchTables', 'journey')
      return edition.getStore('board')
    })
    expect(boards).toMatchObject([{ boardID: 'a', boardName: 'Cellar', clusterID: 812 }])

    await page.evaluate(() => (globalThis as unknown as Edition).uploadTablesModalClick())
    await expect.poll(() => page.getByRole('dialog').getByLabel('Boards').isVisible()).toBe(true)
  },
)
