import { joinCloud } from '#cloud'
import { joinShell, startChartPage } from '#shell'

export async function start(): Promise<void> {
  joinCloud()
  joinShell()
  await startChartPage()
}
