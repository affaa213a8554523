import { returnObjectItem } from '#base'
import { type TableRow, tableLookup } from '#config'

/** The registry row of a store name; plain keys have none. */
export const registryRow = (sStore: string): TableRow | undefined => returnObjectItem(tableLookup, 'sStore', sStore)
