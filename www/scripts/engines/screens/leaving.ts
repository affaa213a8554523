import { page } from '#config'
import { isApp } from '#platform'
import { asks } from './asks.ts'

/** The search for a tester belongs to the block that started it. */
export function stopTesterSearch(): void {
  if (isApp()) clearInterval(page.connectBTInterval)
}

/** What the user was typing is stored before its form goes. False: a rule refused the value, and he stays with it. */
export async function isTypedValueSaved(): Promise<boolean> {
  return !asks.checkBlockSaved.answered || (await asks.checkBlockSaved('MoveToBlock')) !== false
}
