import { startAdministration } from '#admin'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  await startAdministration()
}
