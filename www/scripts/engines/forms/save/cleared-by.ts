import { iSupplyTypeMain, iSupplyTypeNone } from '#config'
import { clearMarker, type Values } from '#records'

/** A board that is fed from elsewhere now must not keep its former feed from being deleted. */
const feed = { boardSupplySource: clearMarker, boardCircuitSupplySource: clearMarker }

/** Fields that lose their meaning with the new value of another one: field, value, what goes. */
const cleared: Readonly<Record<string, Readonly<Record<string, Values>>>> = {
  boardSupplyType: { [iSupplyTypeNone]: feed, [iSupplyTypeMain]: feed },
}

export const clearedBy = (field: string, value: unknown): Values | undefined => cleared[field]?.[String(value)]

/** A place within another one: a board's circuit, an asset's test. */
const within: Readonly<Record<string, string>> = { obsBoardID: 'obsCircuitID', obsAssetID: 'obsTestID' }

/** An observation that moves to another board leaves the old board's circuit behind. */
export function leftBehind(field: string, before: unknown, value: unknown): Values | undefined {
  const inner = within[field]
  return inner && before !== value ? { [inner]: clearMarker } : undefined
}
