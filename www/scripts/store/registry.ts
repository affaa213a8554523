import { returnObjectItem } from '../base/index.ts'
import { type TableRow, tableLookup } from '../config/index.ts'

/** The registry row of a store name; plain keys have none. */
export const registryRow = (sStore: string): TableRow | undefined => returnObjectItem(tableLookup, 'sStore', sStore)
