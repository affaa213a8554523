import { tableIdent } from '#config'
import { showValue } from '#forms'
import { changeinspection, type Inspection } from '#records'
import type { Change, Rule } from '#store'
import { signing } from './copy.ts'
import { linkOf, type Role } from './sections.ts'

const approvalOf = (role: Role): string => `${role}SignaturePermission`

/** A name that was typed over, while the section keeps its contact and his approval. */
const isTypedOver =
  ({ before, after }: Change) =>
  (role: Role): boolean => {
    const [name, link, approval] = [`${role}Name`, linkOf(role), approvalOf(role)]
    const isApproved = Boolean(before?.[approval] && after[approval])
    return isApproved && Boolean(before?.[name]) && before?.[name] !== after[name] && before?.[link] === after[link]
  }

/** Nobody's signature is printed beside another name than the one that he has approved it for. */
export const approvalsHoldForNames: Rule = {
  tables: ['inspection'],
  async settle(changes, { change }) {
    for (const each of changes) {
      if (each.sStore !== 'inspection' || each.arrived) continue
      const ended = signing.filter(isTypedOver(each))
      if (ended.length === 0) continue
      const values = Object.fromEntries(ended.map((role) => [approvalOf(role), false]))
      await change('inspection', [each.after as unknown as Inspection], (job) => changeinspection(job, values))
    }
  },
}

/** The box is seen to be cleared. */
export function showApprovals(changes: readonly Change[]): void {
  for (const { sStore, before, after, followed } of changes) {
    if (sStore !== 'inspection' || !followed) continue
    for (const field of signing.map(approvalOf))
      if (before?.[field] && !after[field])
        showValue({ table: tableIdent.ciInspectionTable, field, recordID: Number(after.inspectionID) }, false)
  }
}
