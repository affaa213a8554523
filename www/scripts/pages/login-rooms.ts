import { joinCloud } from '#cloud'
import { joinShell, startLoginPage } from '#shell'

export async function start(): Promise<void> {
  joinCloud()
  joinShell()
  await startLoginPage()
}
