import { joinAppliance } from '#appliance'
import { joinRQM550 } from '#rqm550'
import { startPage } from '#shell'
import { joinApplianceTester } from '#testers'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  joinAppliance()
  joinRQM550()
  joinApplianceTester()
  await startPage()
}
