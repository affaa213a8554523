/** The editors of summary tables, with the lists that are made of what the device holds. */
import {
  html,
  type Markup,
  parseIntWithNull,
  parseLowerCase,
  parseUpperCase,
  sort_by,
  sort_by_two,
  stored,
} from '#base'
import { blockID, guidEmpty } from '#config'
import { type CellEditor, ruvoControls } from '#content'
import { isLive } from '#records'
import { getStore, type Row, same } from './store.ts'
import { links } from './tables.ts'

/** Columns counted from 0. */
export const iCircuitDefaultCol = 0
export const ciRCDColumn = 16
export const iTIIssuedToCol = 10

/** The circuit summary of these editions. */
export const iCctDetSummary = 28

/**
 * The filter makes a new array, so the sorting below does not disturb the stored list.
 */
const live = (key: string): Row[] => (getStore<Row[]>(key) ?? []).filter(isLive)

/**
 * What a list and its options have in common; without a class of its own an option gets
 * 'outcome-select'.
 */
interface Look {
  title: string
  id: string
  marks: string
  /** Class of the options. */
  option?: string
}

const option = ({ option: mark = 'outcome-select' }: Look, value: unknown, text: unknown): Markup =>
  html`<option class="${mark}" value="${stored(value)}">${stored(text)}</option>`

/**
 * Starts with an empty option, so that a cell can be blank. The {1} in the id is passed on as it
 * stands.
 */
const list = (look: Look, entries: readonly Markup[]): string =>
  html`<div class="kitebox"><p class="kitetitle"><a class="kitetitle">${look.title}</a></p><select class="kitecontrol ${look.marks}" id="${look.id}">${option(look, '', '')}${entries}</select></div>`.toString()

function templateList(): string {
  const look = {
    title: 'Set type',
    id: '1*8*circuitMasterID*0*28*-3*{1}*cct',
    marks: 'circuitSumm-link circuitDesignationID saveControl input-small',
  }
  const templates = live('circuitMaster').sort(sort_by('circuitDefaultRef', false, parseUpperCase))
  return list(
    look,
    templates.map(({ circuitMasterID, circuitDefaultRef }) => option(look, circuitMasterID, circuitDefaultRef)),
  )
}

/**
 * Offers the RCDs of the board whose id is stored as boardID, so the list is right only for that
 * board. After them come a choice for "N/A", with a value that differs from blank, and one for
 * adding an RCD. The latter has the same empty value as the blank option and is told apart by its
 * class jsAddRCD.
 */
function rcdList(): string {
  const look = {
    title: 'RCD',
    id: '1*8*rcdid*0*28*12*{1}*cct',
    marks: 'circuitSumm-link ddlCircuitRCD saveControl input-small',
    option: 'outcome-select jsRCD',
  }
  const rcds = live('rcd')
    .filter(({ boardID }) => boardID === getStore('boardID'))
    .sort(sort_by_two('rcddisplayOrder', 'rcdname', false, parseIntWithNull, parseLowerCase))
  return list(look, [
    ...rcds.map(({ rcdid, rcdname }) => option(look, rcdid, rcdname)),
    html`<option value="${guidEmpty}"><i>N/A</i></option>`,
    html`<option class="jsAddRCD" value=""><i>Add RCD</i></option>`,
  ])
}

/** The first address of a contact, for people. */
function addressOf({ personID, personAddressID }: Row): string {
  // An address from the link table goes before the one in the contact's own row. With neither, or
  // when the address is no longer live, the result is an empty text.
  const link = (getStore<Row[]>(links) ?? []).find((one) => one.personID === personID)
  const id = link?.addressID ?? personAddressID
  const address = id ? live('masterAddress').find(({ addressID }) => addressID === id) : undefined
  return [address?.tradingTitle, address?.address1, address?.postcode].filter(Boolean).join(', ')
}

/**
 * An entry reads "name @ title, street, postcode". Missing parts are dropped together with their
 * separators, so a contact without an address shows the name alone.
 */
function contactList(): string {
  const look = {
    title: 'Issued To',
    id: '1*23*tiissuedToID*0*46*10*{1}*ti',
    marks: 'TISumm-link conID conSetType saveControl input-mini',
  }
  const contacts = live('masterPerson').sort(sort_by('name', false, parseUpperCase))
  return list(
    look,
    contacts.map((contact) =>
      option(look, contact.personID, [contact.name, addressOf(contact)].filter(Boolean).join(' @ ')),
    ),
  )
}

/**
 * Holds the functions and not their results: a list has to be made when it is asked for, since the
 * rows and the current board change.
 */
const made: readonly (readonly [block: number, column: number, make: () => string])[] = [
  [iCctDetSummary, iCircuitDefaultCol, templateList],
  [iCctDetSummary, ciRCDColumn, rcdList],
  [blockID.iTestInstrumentSummary, iTIIssuedToCol, contactList],
]

/**
 * Compares with same because a block may come as a number or as text.
 */
const findControls = (block: unknown): readonly CellEditor[] | undefined =>
  ruvoControls.find(({ blockID: id }) => same(id, block))?.controls

/**
 * Answers a function that finds the editor of a cell and, for the columns in made, fills in a
 * fresh list first. The copies for the circuit summary belong to this call and are shared by later
 * lookups.
 */
export function createCellEditors() {
  /** Today's circuit table has other columns: its editors are copied, so that theirs stay as they are. */
  let ofCircuits: CellEditor[] | undefined
  const controlsOf = (block: unknown): readonly CellEditor[] | undefined => {
    if (!same(block, iCctDetSummary)) return findControls(block)
    // Copied at the first request and then reused. Each editor is a new object, so setting keyName
    // below leaves the one in ruvoControls alone.
    ofCircuits ??= findControls(blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary)?.map((editor) => ({ ...editor }))
    return ofCircuits
  }

  /** The editor of a column, or null for a block without one. A list stays in it until it is made anew. */
  return function getRuvoControl(iBlock: number | string, iCol: number | string): CellEditor | null {
    // Editors stand in column order, so the column is the index: '16' and 16 both pick the RCD
    // column of the circuit summary. A column past the end gives null, like an unknown block.
    const editor = controlsOf(iBlock)?.[Number(iCol)]
    const make = made.find(([block, column]) => same(block, iBlock) && same(column, iCol))?.[2]
    if (editor && make) editor.keyName = make()
    return editor ?? null
  }
}
