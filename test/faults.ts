import { readFileSync } from 'node:fs'
import type { AxeResults } from 'axe-core'
import type { Page } from 'playwright'

const axe = readFileSync('node_modules/axe-core/axe.min.js', 'utf8')

/** What a screen reader, a keyboard or weak eyes would stumble over, with the first element of each kind. */
export async function faults(page: Page): Promise<string[]> {
  await page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })
  await page.evaluate(axe)
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: { run(): Promise<AxeResults> } }).axe.run(),
  )
  return violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`)
}
