import { csUserRoleAddressManager } from '#config'
import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { hasRole } from '#screens'
import { setPageLoaded } from '#shell'
import { rowTag } from '#tables'
import { deletePsnCheck } from './delete.ts'
import { openContact } from './open.ts'

export async function personLinkClick(row: HTMLElement, event: Event): Promise<unknown> {
  const { record: personID, name } = rowTag(row)
  const target = event.target
  if (!personID || !(target instanceof Element)) return setPageLoaded()
  if (target.closest('.delete-button')) return deletePsnCheck(personID, name)
  const cell = target.closest<HTMLElement>('.kitepara')
  if (cell && hasRole(csUserRoleAddressManager)) return clickTable(cell, event)
  // Who does not manage the address book reads it on the contact's page.
  if (!cell && !checkForPageRedirect(target.closest('.detailLink') ?? target)) return setPageLoaded()
  return openContact(personID, name)
}
