/** A company decides for four kinds of record whether its users see all of them, or those of their own groups. */
import { byId, html, type Markup, showById } from '#base'
import { blockID, tableIdent } from '#config'
import { ask, tick } from '#shell'
import { csConfirmToggleGrouping, fill, htmlWords, insideSentence, phrases, type WordKey } from '#texts'
import { type Family, families } from '../membership/families.ts'
import { clearBoxes } from '../membership/pairs.ts'
import { drawPanes, showMembersPane } from '../membership/panes.ts'
import type { Section } from '../page.ts'
import { runAjaxCall } from '../service.ts'

/**
 * One row of the table below. It ties a kind's switch, its section and the request that toggles it
 * together, so a further kind needs a row and no new code in the functions that follow.
 */
interface Kind {
  family: Family
  /**
   * The number by which the service knows the kind: it comes back as dbTableID and is sent as
   * iTable.
   */
  iTable: number
  block: number
  /**
   * Id of the tick box, also given to it as a class. It has to be unique among the kinds, because
   * toggleGrouping finds the row by it.
   */
  box: string
  /** Beginning of the ids of its two panels. */
  panels: string
  words: readonly [menuEntry: WordKey, box: WordKey, turnedOff: WordKey]
}

const kinds: readonly Kind[] = [
  {
    family: families.inspectionGroup,
    iTable: tableIdent.ciInspectionTable,
    block: blockID.iJobGroup,
    box: 'chkGroupInspections',
    panels: 'inspection',
    words: ['JobGroupManager', 'UseGroupingForJobs', 'GroupingIsTurnedOffGo'],
  },
  {
    family: families.masterTestInstrumentGroup,
    iTable: tableIdent.ciMasterTestInstrumentTable,
    block: blockID.iTestInstrumentGroup,
    box: 'chkGroupMasterTestInstruments',
    panels: 'masterTestInstrument',
    words: ['TestInstrumentGr', 'UseGroupingForTestIns', 'GroupingIsTurnedOffGoTo'],
  },
  {
    family: families.circuitMasterGroup,
    iTable: tableIdent.ciCircuitMasterTable,
    block: blockID.iCircuitMasterGroup,
    box: 'chkGroupCircuitMasters',
    panels: 'CircuitMaster',
    words: ['CircuitTemplateGrou', 'UseGroupingForCircuit', 'GroupingIsTurnedOffGoToTogg'],
  },
  {
    family: families.masterPersonGroup,
    iTable: tableIdent.ciMasterPersonTable,
    block: blockID.iMasterPersonGroup,
    box: 'chkGroupContacts',
    panels: 'Contact',
    words: ['ContactGroupManager', 'UseGroupingForContact', 'ToggleGroupsPageForContacts'],
  },
]

/** Boxes and panels say nothing until the service has told what holds. */
export const drawSwitches = (): Markup =>
  html`<div class="well"><p>${htmlWords.TurnGroupingOnOrOffF}</p><p>${htmlWords.IfYouTurnGroupingOnU}</p><p>${htmlWords.IfYouTurnGroupingOnA}</p></div>
    <fieldset id="groupingSwitches" class="fields" aria-label="${htmlWords.ToggleGrouping}" disabled>${kinds.map(
      ({ box, family, words: [, label] }) =>
        html`<div class="control-group w12 ${family.member === 'MasterPerson' && 'grpContactCheck'}">${tick(box, htmlWords[label], { class: `toggle-group ${box}` })}</div>`,
    )}</fieldset>`

/**
 * Both panels start hidden, since the state is not yet known. showHideGroupingPanels later shows
 * exactly one of them.
 */
export const groupedSections = (): Section[] =>
  kinds.map(({ block, family, panels, words: [menuEntry, , turnedOff] }) => [
    block,
    htmlWords[menuEntry],
    html`<p id="${panels}NoGroupPanel" class="well hide">${htmlWords[turnedOff]}</p><div id="${panels}GroupPanel" class="hide">${drawPanes(family)}</div>`,
  ])

/**
 * The one place that shows a state, used at load and after a toggle, so tick and panels cannot
 * drift apart. Lists of a kind that is not grouped are cleared, and so hold no old entries when
 * grouping is turned on again.
 */
function showHideGroupingPanels({ box, family, panels }: Kind, isGrouped: boolean): void {
  const control = byId<HTMLInputElement>(box)
  if (control) control.checked = isGrouped
  showById(`${panels}GroupPanel`, isGrouped)
  showById(`${panels}NoGroupPanel`, !isGrouped)
  if (isGrouped) showMembersPane(family)
  else clearBoxes(family)
}

export async function groupTickBoxesBind(): Promise<boolean> {
  const answer = await runAjaxCall<{ companyGroups?: { dbTableID: number; useGroups: boolean }[] }>(
    'GroupTickBoxesBind',
    {},
  )
  // Without an answer the switches stay disabled and the panels hidden, because an unticked box
  // would claim that grouping is off.
  if (!answer) return false
  // Keeps the table numbers whose grouping is on. A kind that the answer leaves out, or an answer
  // with no companyGroups at all, counts as off.
  const grouped = answer.companyGroups?.filter(({ useGroups }) => useGroups).map(({ dbTableID }) => dbTableID) ?? []
  for (const kind of kinds) showHideGroupingPanels(kind, grouped.includes(kind.iTable))
  byId('groupingSwitches')?.removeAttribute('disabled')
  return true
}

export async function toggleGrouping(box: HTMLInputElement): Promise<void> {
  // The browser has already changed the box when this runs, so bSet is the state the user wants
  // and !bSet the one before.
  const [kind, bSet] = [kinds.find((one) => one.box === box.id), box.checked]
  if (!kind) return
  const question = fill(csConfirmToggleGrouping, insideSentence(phrases[kind.family.word]))
  // Only turning off is asked about. If the user unticks chkGroupContacts, bSet is false and the
  // question appears; if he declines, no request is sent and the box is ticked again. A failed
  // request ends in the same way. Setting the box from code fires no change event, so this does
  // not start over.
  const wanted = bSet || (await ask(phrases.Confirm, question))
  if (wanted && (await runAjaxCall('ToggleGrouping', { iTable: kind.iTable, bSet }))) showHideGroupingPanels(kind, bSet)
  else box.checked = !bSet
}
