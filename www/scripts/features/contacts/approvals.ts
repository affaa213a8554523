import { tableLookup } from '#config'
import { showValue } from '#forms'
import { tableFunctionLookup } from '#records'
import type { Change, Rule } from '#store'
import { signing } from './copy.ts'
import { linkOf } from './sections.ts'

/** Fields of one signature: the approval, and who it is about. */
interface Signature {
  approval: string
  link: string
  name: string
}

/** Boards and supplies show the name of the contact that they are linked to. */
const signatures = {
  inspection: signing.map((role) => ({
    approval: `${role}SignaturePermission`,
    link: linkOf(role),
    name: `${role}Name`,
  })),
  board: [{ approval: 'boardSignaturePermission', link: 'boardPersonID', name: 'boardPersonID' }],
  supply: [{ approval: 'supplySignaturePermission', link: 'supplyPersonID', name: 'supplyPersonID' }],
} as const satisfies Record<string, readonly Signature[]>

type Signed = keyof typeof signatures
const isSigned = (sStore: string): sStore is Signed => sStore in signatures

const isChanged = ({ before, after }: Change, field: string): boolean =>
  String(before?.[field] ?? '') !== String(after[field] ?? '')

/** A name that was typed over, while the section keeps its contact and his approval. */
const isTypedOver = (change: Change, { approval, link, name }: Signature): boolean =>
  Boolean(change.before?.[approval] && change.before[name]) && isChanged(change, name) && !isChanged(change, link)

/** What two devices have made of one record: on one he approved his signature, the other put somebody in his place. */
function isJoined(change: Change, { approval, link, name }: Signature): boolean {
  const { own = [] } = change
  const person = [link, name]
  return own.includes(approval)
    ? person.some((field) => !own.includes(field) && isChanged(change, field))
    : isChanged(change, approval) && person.some((field) => own.includes(field))
}

const isEnded =
  (change: Change) =>
  (signature: Signature): boolean =>
    Boolean(change.after[signature.approval]) && (change.arrived ? isJoined : isTypedOver)(change, signature)

/** For a job's record that has taken over the changes of another copy: the approvals in it that nobody has given. */
export const approvalsEndedBy = (
  copy: Change['after'],
  joined: Change['after'],
  own: Change['own'],
): Record<string, false> =>
  Object.fromEntries(
    signatures.inspection
      .filter(isEnded({ sStore: 'inspection', before: copy, after: joined, arrived: true, own }))
      .map(({ approval }) => [approval, false]),
  )

/** Nobody's signature is printed beside another name than the one that he has approved it for. */
const approvalsHoldIn = (sStore: Signed): Rule => ({
  tables: [sStore],
  async settle(changes, tables) {
    const change = tableFunctionLookup.find((row) => row.sStore === sStore)?.fchangeRoutine
    for (const each of changes.filter((one) => one.sStore === sStore)) {
      const ended = signatures[sStore].filter(isEnded(each))
      if (ended.length === 0) continue
      const values = Object.fromEntries(ended.map(({ approval }) => [approval, false]))
      await tables.change(sStore, [each.after as never], (record) => change?.(record, values))
    }
  },
})

export const approvalsHoldForNames = Object.keys(signatures).filter(isSigned).map(approvalsHoldIn)

/** The box is seen to be cleared. */
export function showApprovals(changes: readonly Change[]): void {
  for (const { sStore, before, after, followed } of changes) {
    const row = tableLookup.find((each) => each.sStore === sStore)
    if (!row?.iTable || !isSigned(sStore) || !followed) continue
    for (const { approval: field } of signatures[sStore])
      if (before?.[field] && !after[field])
        showValue({ table: row.iTable, field, recordID: after[row.sID] as string | number }, false)
  }
}
