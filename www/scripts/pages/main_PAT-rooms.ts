import { joinAppliance } from '../appliance/index.ts'
import { startPage } from '../shell/index.ts'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  joinAppliance()
  await startPage()
}
