/** All that one user sees through his groups. */
import { html, type Markup } from '#base'
import { fields, listField } from '#shell'
import { getLocalStore } from '#store'
import { htmlWords } from '#texts'
import { chosenIn, fillItemListBox, type Item } from '../lists.ts'
import { listBox } from '../markup.ts'
import { runAjaxCall } from '../service.ts'

/**
 * The first word of each pair makes both the id of the list box and the key in the answer:
 * inspection gives inspectionsForUserSummaryListBox and inspectionList.
 */
const lists = [
  ['group', 'GroupsForSelectedUser'],
  ['inspection', 'JobsForSelectedUser'],
  ['masterTestInstrument', 'TestInstrumentForSelecte'],
  ['circuitMaster', 'CircuitTemplatesForSelect'],
  ['masterPerson', 'ContactsForSelectedUsers'],
] as const

export const drawSummary = (): Markup =>
  html`${fields(listField('userSummaryListBox', htmlWords.CompanyUsers, [], { class: 'userSummaryListBox' }))}${lists.map(
    ([kind, label]) =>
      html`<div class="fields ${kind === 'masterPerson' && 'grpContactSumm'}">${listBox(`${kind}sForUserSummaryListBox`, htmlWords[label])}</div>`,
  )}`

export async function fillSummaryLists(): Promise<void> {
  const listUserID = chosenIn('userSummaryListBox')
  const params = { listUserID, bHideAddressElements: getLocalStore('bHideAddressElements') }
  // With no user chosen nothing is asked, and the undefined answer empties all the lists below. A
  // failed request does the same, so the entries of an earlier user do not remain under another
  // name.
  const answer = listUserID ? await runAjaxCall<Record<string, Item[]>>('GetSummaryLists', params) : undefined
  // If another user was chosen during the wait, this answer is dropped; the call started by that
  // change fills the lists.
  if (chosenIn('userSummaryListBox') !== listUserID) return
  for (const [kind] of lists) fillItemListBox(`${kind}sForUserSummaryListBox`, answer?.[`${kind}List`])
}
