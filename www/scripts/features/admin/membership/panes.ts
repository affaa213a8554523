/** The two panes of a family, of which one shows at a time. */
import { byId, type Content, html, type Markup, showById } from '#base'
import { fields, listField } from '#shell'
import { htmlWords } from '#texts'
import { chosenIn } from '../lists.ts'
import { action, listBox, transfer } from '../markup.ts'
import type { EventRow } from '../page.ts'
import { type Family, type Pane, panesOf } from './families.ts'
import { clearBoxes, fillYesNoBoxes, switchItems } from './pairs.ts'

function drawPane(pane: Pane, other: Pane, belowChoice?: Content): Markup {
  // The second word is skipped because it labels the button that leads to this pane, and that
  // button stands in the other one. The positions must match `PaneWords`.
  const [heading, , choice, inside, outside, remove, add] = pane.family.words[pane.lists]
  const [, toOther] = pane.family.words[other.lists]
  // The groups pane starts with the class `hide`, so the members pane is the one seen first. The
  // drop-down gets its id as its class as well, since `paneEvents` finds it by class.
  return html`<div id="${pane.panel}" class="${pane.lists === 'groups' && 'hide'}">
    <div class="pane-head"><h3>${htmlWords[heading]}</h3>${action(htmlWords[toOther], `show${other.name}`)}</div>
    ${fields(listField(pane.choice, htmlWords[choice], [], { class: pane.choice }))}${belowChoice}
    ${transfer(
      { list: listBox(pane.inBox, htmlWords[inside], true), move: [htmlWords[remove], `delete${pane.name}`] },
      { list: listBox(pane.notInBox, htmlWords[outside], true), move: [htmlWords[add], `add${pane.name}`] },
    )}</div>`
}

/** What is given stands below the drop-down of groups, and below that of members. */
export function drawPanes(family: Family, ofGroup?: Content, ofMember?: Content): Markup {
  const [members, groups] = panesOf(family)
  return html`${drawPane(members, groups, ofGroup)}${drawPane(groups, members, ofMember)}`
}

function switchPanes(shown: Pane, hidden: Pane): void {
  showById(shown.panel, true)
  showById(hidden.panel, false)
}

/**
 * `panesOf` gives members first and groups second, which are just the `shown` and `hidden` that
 * `switchPanes` expects.
 */
export const showMembersPane = (family: Family): void => switchPanes(...panesOf(family))

export function paneEvents(family: Family): EventRow[] {
  // Selectors come from the same names that `drawPane` gives its buttons. For users in groups
  // these are `.groupListBoxUser`, `.addUsersInGroup`, `.deleteUsersInGroup` and
  // `.showUsersInGroup`. Choosing the blank entry clears both panes, not just this one.
  const eventsOf = (pane: Pane, other: Pane): EventRow[] => [
    ['change', `.${pane.choice}`, () => (chosenIn(pane.choice) ? fillYesNoBoxes(pane) : clearBoxes(family))],
    ['click', `.add${pane.name}`, () => switchItems(pane, true)],
    ['click', `.delete${pane.name}`, () => switchItems(pane, false)],
    [
      'click',
      `.show${pane.name}`,
      () => {
        // The other pane has to be hidden and this one visible before the focus moves, because a
        // hidden button cannot take it.
        switchPanes(pane, other)
        // The button that was pressed has gone with its pane.
        byId(`show${other.name}`)?.focus()
      },
    ],
  ]
  const [members, groups] = panesOf(family)
  return [...eventsOf(members, groups), ...eventsOf(groups, members)]
}
