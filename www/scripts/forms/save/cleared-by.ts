import { iSupplyTypeMain, iSupplyTypeNone } from '../../config/index.ts'
import { clearMarker, type Values } from '../../records/index.ts'

/** A board that is fed from elsewhere now must not keep its former feed from being deleted. */
const feed = { boardSupplySource: clearMarker, boardCircuitSupplySource: clearMarker }

/** Fields that lose their meaning with the new value of another one: field, value, what goes. */
const cleared: Readonly<Record<string, Readonly<Record<string, Values>>>> = {
  boardSupplyType: { [iSupplyTypeNone]: feed, [iSupplyTypeMain]: feed },
}

export const clearedBy = (field: string, value: unknown): Values | undefined => cleared[field]?.[String(value)]
