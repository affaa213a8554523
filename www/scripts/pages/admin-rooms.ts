import { startAdministration } from '../admin/index.ts'
import { joinCommonRooms } from './common.ts'

export async function start(): Promise<void> {
  joinCommonRooms()
  await startAdministration()
}
