import { joinCloud } from '../cloud/index.ts'
import { joinShell, startLoginPage } from '../shell/index.ts'

export async function start(): Promise<void> {
  joinCloud()
  joinShell()
  await startLoginPage()
}
