import { scheduleItems } from './items.ts'

/** "4.01" as people read it: "4.1". */
export const formatSiNo = (itemNo: string): string => itemNo.trim().replace(/\.0([1-9])(?!\d)/g, '.$1')

/** "4.1" as the items hold it, so that numbers sort as texts: "4.01". */
export const unformatSiNo = (itemNo: string): string => itemNo.trim().replace(/\.([1-9])(?!\d)/g, '.0$1')

/** The number of an item as people read it, or "". */
export function findSINoFromSIID(scheduleItemID: number | string): string {
  const id = Number.parseInt(String(scheduleItemID), 10)
  const item = scheduleItems().find((row) => row.statusCode !== 'D' && row.scheduleItemID === id)
  return item ? formatSiNo(item.scheduleItemNo) : ''
}
