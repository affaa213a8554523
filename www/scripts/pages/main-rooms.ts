import { joinFeature } from '../content/index.ts'
import { startPage } from '../shell/index.ts'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  // Appliances are tested on a document of their own: this one only leads there.
  joinFeature('appliance')
  await startPage()
}
