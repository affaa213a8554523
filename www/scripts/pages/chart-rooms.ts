import { joinCloud } from '../cloud/index.ts'
import { joinShell, startChartPage } from '../shell/index.ts'

export async function start(): Promise<void> {
  joinCloud()
  joinShell()
  await startChartPage()
}
