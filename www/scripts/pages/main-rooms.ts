import { joinFeature } from '#content'
import { askAgain } from '#observations'
import { startPage } from '#shell'
import { joinTesters } from '#testers'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  joinTesters()
  // Appliances are tested on a document of their own: this one only leads there.
  joinFeature('appliance')
  await startPage()
  askAgain()
}
