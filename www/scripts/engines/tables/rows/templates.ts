import { ciDefaultLengthLong } from '#config'
import { isLive } from '#records'
import { phrases } from '#texts'
import type { TableKind } from '../kind.ts'
import { readAll } from './stores.ts'

export const templates: TableKind = {
  table: 'circuitDefault',
  row: 'circuitDefault',
  rowClass: 'circuitDefaultSumm-link',
  look: 'list',
  name: () => phrases.Template,
  nameField: 'circuitDefaultRef',
  nameMaxLength: ciDefaultLengthLong,
  idField: 'circuitMasterID',
  load: async () => ({ rows: (await readAll('circuitMaster')).filter(isLive) }),
}
