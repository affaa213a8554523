import { blockID } from '#config'
import { getLocalStore } from '#store'
import { htmlWords } from '#texts'
import { families } from '../membership/families.ts'
import { drawGroupManager, groupEvents, groupListBoxDataBind } from '../membership/groups.ts'
import type { AdminPage } from '../page.ts'
import { drawSwitches, groupedSections, groupTickBoxesBind, toggleGrouping } from './grouping.ts'
import { drawSummary, fillSummaryLists } from './summary.ts'

/** A company's user groups, and what belongs to each. */
export function groupPage(): AdminPage {
  // An address book that is too large to be listed is not asked for.
  const isListed = ({ member }: { member: string }) =>
    member !== 'MasterPerson' || !getLocalStore('bHideAddressElements')
  const shown = Object.values(families).filter((family) => family.group === 'Group' && isListed(family))
  const pageLoadGroupAdmin = async (): Promise<boolean> =>
    (await Promise.all([groupListBoxDataBind(shown), groupTickBoxesBind()])).every(Boolean)
  return {
    code: 'GA',
    sections: [
      [blockID.iGroupManager, htmlWords.UserGroupManager, drawGroupManager()],
      [blockID.iToggleGrouping, htmlWords.ToggleGrouping, drawSwitches()],
      ...groupedSections(),
      [blockID.iUserSummary, htmlWords.UserSummary, drawSummary()],
    ],
    events: [
      ...groupEvents(shown),
      ['change', '.toggle-group', (box) => toggleGrouping(box as HTMLInputElement)],
      ['change', '.userSummaryListBox', fillSummaryLists],
      // Memberships may have changed in another section.
      ['click', `.adm${blockID.iUserSummary}`, fillSummaryLists],
    ],
    fill: pageLoadGroupAdmin,
  }
}
