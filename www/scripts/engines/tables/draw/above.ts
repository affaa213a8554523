/** What stands above a table: the button that adds a row, and a word when there is no row or when readings fail. */
import { html, type Markup, raw, stored } from '#base'
import { blockID, filterType } from '#config'
import type { BlockEntry } from '#content'
import { jobTypeHas } from '#screens'
import { getLocalStore } from '#store'
import { fill, helpText, insideSentence, phrases, usefulPhrases } from '#texts'
import type { DrawnRow } from '../compose/rows.ts'
import type { Table } from '../compose/table.ts'

interface Adding {
  /** Class by which the owner of the records knows the button. */
  routine: string
  /**
   * A function, so that the phrase is read when the button is drawn and not when the module loads.
   * For the board list the wording also depends on the job type at that moment.
   */
  caption: () => string
}

const adding = (routine: string, caption: () => string): Adding => ({ routine, caption })
const circuit = adding('addCct', () => phrases.newCctTitle)
const rcd = adding('addRCD', () => phrases.newRCDTitle)
const contact = adding('create-new-blank-person', () => phrases.newPersonTitle)

/** Inverters and combiner boxes in place of boards. */
const hasUnits = (): boolean => jobTypeHas('bJobTypeSolar')

/**
 * An entry alone does not bring the button: the block must ask for it with addTableAddButton, the
 * owner of the records must offer the routine, and the filter bar must not have it already.
 */
const buttons: Readonly<Record<number, Adding>> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: circuit,
  [blockID.iCircuitSummaryTEIC]: circuit,
  [blockID.iStringDetails]: adding('addCct', () => phrases.NewString),
  [blockID.iRcdDetSummary]: rcd,
  [blockID.iRCDSummaryTEIC]: rcd,
  [blockID.iObservationTable]: adding('addObs', () => phrases.AddAnObservation),
  [blockID.iTestInstrumentSummary]: adding('display-new-ti-modal', () => phrases.newTestInstTitle),
  [blockID.iPersonSummary]: contact,
  [blockID.iPersonPositionSummary]: contact,
  [blockID.iCircuitMasterSummary]: adding('display-new-circuit-default-modal', () => phrases.newCctDefTitle),
  [blockID.iBoardList]: adding('display-new-board-modal', () => (hasUnits() ? phrases.NewUnit : phrases.NewBoard)),
  [blockID.ijobsList]: adding('display-new-inspection-modal', () => phrases.NewJob),
  [blockID.iTestTable]: adding('display-new-test-modal', () => phrases.HVNewTest),
  [blockID.iAssetTable]: adding('display-newlink-asset-modal', () => phrases.NewAsset),
  [blockID.iPATAssetTable]: adding('display-newlink-patasset-modal', () => phrases.PATSelectAppliance),
}

const defaults = (routine: string): Adding => adding(routine, () => phrases.SetDefaults)

/** One value for all rows that lack it; the order of the boards where their column has no room. */
const others: Readonly<Record<number, Adding>> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: defaults('set-circuit-default'),
  [blockID.iCircuitSummaryTEIC]: defaults('set-circuit-default'),
  [blockID.iStringDetails]: defaults('set-circuit-default'),
  [blockID.iRcdDetSummary]: defaults('set-rcd-default'),
  [blockID.iRCDSummaryTEIC]: defaults('set-rcd-default'),
  [blockID.iBoardList]: adding('board-order-link', () => phrases.DisplayOrder),
}

/**
 * Needs just an entry in the list and an offered routine; neither addTableAddButton nor the filter
 * bar matters here. aboveTable asks for it when the table has rows.
 */
function otherButton({ blockID: id }: BlockEntry, offers: (action: string) => boolean): Markup {
  const button = others[id]
  if (!button || !offers(button.routine)) return html``
  return html`<button type="button" class="btn ${button.routine}">${button.caption()}</button>`
}

const addingTo = ({ blockID: id, addTableAddButton: wanted }: BlockEntry): Adding | undefined =>
  wanted ? buttons[id] : undefined

/** The bar above a list may have the button already. */
const isInBar = ({ routine }: Adding): boolean => document.querySelector(`#filterBar .${routine}`) !== null

/**
 * Looks for the filter bar on the page, so place puts up the bar before it calls writeAbove; in
 * the other order the button could stand twice. Empty markup means no button, and aboveTable
 * relies on that when it decides whether to invite.
 */
export const addTableAddButton = (block: BlockEntry, offers: (action: string) => boolean): Markup => {
  const button = addingTo(block)
  if (!button || !offers(button.routine) || isInBar(button)) return html``
  return html`<button type="button" id="addBtnInTable" class="btn addBtnInTable ${button.routine}"><i class="icon-plus"></i> ${button.caption()}</button>`
}

/** What the first row would be. */
const nouns: Readonly<Record<number, () => string>> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: () => insideSentence(usefulPhrases.csCircuit),
  [blockID.iCircuitSummaryTEIC]: () => insideSentence(usefulPhrases.csCircuit),
  [blockID.iStringDetails]: () => insideSentence(phrases.String),
  [blockID.iRcdDetSummary]: () => usefulPhrases.csRCD,
  [blockID.iRCDSummaryTEIC]: () => usefulPhrases.csRCD,
  [blockID.iObservationTable]: () => insideSentence(usefulPhrases.Observation),
  [blockID.iTestInstrumentSummary]: () => usefulPhrases.csTestInstrument,
  [blockID.iPersonSummary]: () => usefulPhrases.csContact,
  [blockID.iPersonPositionSummary]: () => usefulPhrases.csContact,
  [blockID.iCircuitMasterSummary]: () => usefulPhrases.csCircuitTemplate,
  // Asks for the job type at each drawing, as the caption of the button does, so that the message
  // and the button speak of the same thing.
  [blockID.iBoardList]: () => insideSentence(hasUnits() ? usefulPhrases.Unit : usefulPhrases.csBoard),
  [blockID.ijobsList]: () => insideSentence(usefulPhrases.csJob),
  [blockID.iTestTable]: () => insideSentence(usefulPhrases.csTest),
  [blockID.iAssetTable]: () => insideSentence(phrases.HVAsset),
  [blockID.iPATAssetTable]: () => insideSentence(phrases.Test),
  [blockID.iPATTestGroupTable]: () => insideSentence(phrases.TestGroup),
}

const jobs = (): string => helpText.csOnTableNoFilterHelpMessage
const appliances = (): string => phrases.OnTableNoFilterHelpMessagePAT
const company = (): string => helpText.csOnTableNoFilterHelpMessage2

/**
 * A block without an entry gets no word about filters even while one is on, and aboveTable then
 * treats it as unfiltered.
 */
const filterTexts: Readonly<Record<number, () => string>> = {
  [blockID.ijobsList]: jobs,
  [blockID.iJobsArchived]: jobs,
  [blockID.iJobsForApproval]: jobs,
  [blockID.iJobsApproved]: jobs,
  [blockID.iPATAssetTable]: appliances,
  [blockID.iPATTestGroupTable]: company,
  [blockID.iAllAssetsTable]: company,
  [blockID.iAllAssetsTableArchived]: company,
  [blockID.iPersonSummary]: company,
  [blockID.iPersonPositionSummary]: company,
}

/** Tells that filters, not a lack of records, leave the table empty. */
export function addTableHelpMsgIfFilter({ blockID: id }: BlockEntry): Markup {
  // Either of two marks in the store counts: a list with at least one entry, or a flag that is
  // exactly true. An empty list is no filter.
  const filters = getLocalStore('includeColVals')
  const isFiltered = (Array.isArray(filters) && filters.length > 0) || getLocalStore('tableFiltered') === true
  // False without a filter, undefined for a block without a text; both end in empty markup, which
  // is what aboveTable tests for.
  const text = isFiltered && filterTexts[id]?.()
  return text
    ? html`<div id="tableHelpMessageClearFiltersContainer"><div id="tableHelpMessage">${raw(text)}</div></div>`
    : html``
}

export function addTableAddButtonNoItemsHelpMsg({ blockID: id }: BlockEntry): Markup {
  // The noun is used twice, at the end of the message and as the value handed to fill. A block
  // without a noun gets an empty string, so that the word undefined cannot appear in the sentence.
  const noun = nouns[id]?.() ?? ''
  const text = fill(`${helpText.csOnTableHelpMessage} ${noun}`, noun)
  return html`<div id="tableHelpMessageContainer"><div id="arrowUp"></div><div id="tableHelpMessage">${raw(text)}</div></div>`
}

/** The button that adds a test group is in the menu below the list. */
const noTestGroups = (): Markup =>
  html`<div id="tableHelpMessageContainer"><div id="tableHelpMessage">${raw(phrases.NoTestGroupYet)}</div></div>`

/** Circuits whose earth fault loop would not trip the device in time. */
function failNote(rows: readonly DrawnRow[]): Markup {
  // The mark comes with the drawn row. A reading typed into a cell therefore counts here once
  // followCells has redrawn its row and had writeAbove ask again.
  const circuits = rows.filter(({ zsFails }) => zsFails).map(({ row }) => row)
  const [first] = circuits
  if (!first) return html``
  // Number 3 with phase L1 gives 3L1; number 7 without a phase gives 7, because a missing part
  // adds nothing.
  const name = (row: typeof first): string => `${row.circuitNo ?? ''}${row.circuitPhase ?? ''}`
  // A single circuit is named with its measured and its permitted value. From two on the text has
  // room for the names alone, joined as in 3L1, 7.
  const text =
    circuits.length === 1
      ? fill(
          phrases.CircuitZsAboveMaximum,
          name(first),
          stored(first.circuitMaxMeasEarthFaultLoopImp),
          stored(first.circuitMaxZsPerm),
        )
      : fill(phrases.CircuitsZsAboveMaximum, circuits.map(name).join(', '))
  return html`<div class="well bad fail-note"><b>${raw(text)}</b></div>`
}

/**
 * The functions above answer empty markup, not undefined, when they have nothing to show, so
 * emptiness is read off the text.
 */
const isEmptyMarkup = (markup: Markup): boolean => markup.toString() === ''

/**
 * With rows: both buttons and the note on failing readings. Without rows: the adding button at
 * most, and one message at most, where the word about filters goes before the invitation. The
 * messages share an element id, so two of them must not stand together.
 */
export function aboveTable(block: BlockEntry, { rows, plan }: Table): Markup {
  const { offers, setting, loaded } = plan.table
  const button = addTableAddButton(block, offers)
  if (rows.length > 0) return html`${button}${otherButton(block, offers)}${failNote(rows)}`
  const filtered = addTableHelpMsgIfFilter(block)
  // This block has no entry among the adding buttons, so the invitation below could not come up
  // for it. With a filter on, it goes on and shows the filter text instead.
  if (block.blockID === blockID.iPATTestGroupTable && isEmptyMarkup(filtered)) return noTestGroups()
  const adds = addingTo(block)
  // An invitation to add the first row needs the button that adds it; without a connection jobs may only be out of reach.
  const invites =
    isEmptyMarkup(filtered) &&
    adds &&
    (isInBar(adds) || !isEmptyMarkup(button)) &&
    loaded.online !== false &&
    setting.jobType !== filterType.iPATFilter
  // Both may be missing: an empty job list without a filter, whose loader answered online as
  // false, shows the button alone. A loader that leaves online undefined counts as connected.
  return html`${button}${invites ? addTableAddButtonNoItemsHelpMsg(block) : filtered}`
}
