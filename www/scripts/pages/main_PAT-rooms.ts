import { joinAppliance } from '../appliance/index.ts'
import { joinRQM550 } from '../rqm550/index.ts'
import { startPage } from '../shell/index.ts'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  joinAppliance()
  joinRQM550()
  await startPage()
}
