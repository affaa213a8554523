/** What a user types about himself as the inspector of a job is kept for the next one. */
import { htmlEscape, partOf } from '#base'
import { csUserRoleAccountManager } from '#config'
import { valueIn } from '#forms'
import { editMasterPersonLocal, type MasterPerson } from '#records'
import { hasRole } from '#screens'
import { ask } from '#shell'
import { getLocalStore } from '#store'
import { modalText } from '#texts'
import { companyGroups } from './copy.ts'
import { companyContact, ownContact } from './own.ts'

type Person = Partial<MasterPerson>

const isFilled = (value: unknown): boolean => String(value ?? '').trim() !== ''

/** Where a field of the inspector's section is kept. Details that the user has of his own go before the company's. */
export function profileFieldOf(
  field: string,
  user: Person,
  isManager: boolean,
): { of: 'user' | 'company'; name: keyof MasterPerson } | undefined {
  if (field === 'inspectorPosition') return { of: 'user', name: 'position' }
  if (!isManager) return undefined
  const isField = ([attribute]: readonly string[]): boolean => `inspector${attribute}` === field
  const group = companyGroups.find((pairs) => pairs.some(isField))
  const name = group?.find(isField)?.[1]
  return name && !group?.some(([, own]) => isFilled(user[own])) ? { of: 'company', name } : undefined
}

const questions = {
  user: [modalText.confirmUpdateUserProfileTitle, modalText.confirmUpdateUserProfileMsg],
  company: [modalText.confirmUpdateCompanyProfileTitle, modalText.confirmUpdateCompanyProfileMsg],
} as const

export async function checkUpdateCompanyUserProfiles(cnt: HTMLElement): Promise<void> {
  const shown = getLocalStore('personID')
  const [user, company] = await Promise.all([ownContact(), companyContact()]).catch(() => [])
  if (!user || user.personID !== shown) return
  const place = profileFieldOf(partOf(cnt.id, 'field') ?? '', user, hasRole(csUserRoleAccountManager))
  const person = place && { user, company }[place.of]
  if (!place || !person) return
  // An empty value would leave the field as it is.
  const value = htmlEscape(valueIn(cnt)) || ' '
  const [title, question] = questions[place.of]
  if (person[place.name] === value || (isFilled(person[place.name]) && !(await ask(title, question)))) return
  await editMasterPersonLocal(person.personID ?? null, { [place.name]: value })
}
