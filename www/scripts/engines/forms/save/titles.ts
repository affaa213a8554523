import type { Mark } from '#config'
import { findBlock } from '#content'
import { clearMarker, type MasterPerson } from '#records'
import { fillBlockData, fillPageTitle, SetHeaderBarTitle } from '#screens'
import { refreshBlock } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, type KeyOf, setStore, traced } from '#store'
import { valueIn } from '../entry-types.ts'

const lastValue = (selector: string): string => {
  const control = [...document.querySelectorAll<HTMLElement>(selector)].at(-1)
  return control ? valueIn(control) : ''
}

/** The address line that stands for a contact, as it is stored. */
const addressName = (person: MasterPerson | undefined): string | null | undefined =>
  person &&
  [
    person.tradingTitle,
    person.address1,
    person.postcode,
    person.address2,
    person.address3,
    person.town,
    person.county,
  ].find(Boolean)

async function showTradingTitle(): Promise<void> {
  const person = await getIDBStoreFromPrimaryKeyP('masterPerson', getLocalStore('personID'))
  showAs('tradingTitle', addressName(person) ?? null)
}

function showAs(key: KeyOf<string>, name: string | null): void {
  void setStore(key, name)
  fillPageTitle()
}

/** Titles that show a value, by the class of its control. */
const titles: readonly [mark: Mark, show: (value: string) => void][] = [
  [
    'refreshinspection',
    (name) => {
      void setStore('inspectionName', name)
      SetHeaderBarTitle()
    },
  ],
  ['refreshboard', (name) => showAs('boardName', name)],
  ['refreshcircuitNo', (number) => showAs('circuitName', `${number}${lastValue('.refreshcircuitPhase')}`)],
  ['refreshcircuitPhase', (phase) => showAs('circuitName', `${lastValue('.refreshcircuitNo')}${phase}`)],
  ['refreshRCD', (name) => showAs('rcdname', name)],
  ['refreshTradingTitle', () => void showTradingTitle().catch(traced('dosaveRefresh'))],
  ['refreshContact', (name) => showAs('personName', name)],
  ['refreshcircuitDefault', (name) => showAs('circuitDefaultName', name)],
  ['refreshAsset', (name) => showAs('assetName', name)],
  ['refreshTest', (name) => showAs('testName', name)],
  ['refreshTI', (name) => showAs('tiName', name)],
]

/**
 * Shows what a save has changed beside its own field. The controls of a form stay: whoever has gone on to the next one
 * keeps his place.
 */
export function showSaved(): void {
  const block = findBlock(getLocalStore('currentBlock') ?? -1)
  if (block?.sBlockType === 'Details') void fillBlockData(block.blockID, true)
  else refreshBlock()
}

const redrawing: readonly Mark[] = ['ddlCircuitRCD', 'refreshBlock']

/** A stored value shows at once wherever it names something. */
export function dosaveRefresh(control: HTMLElement, written: unknown): void {
  // Controls with such a mark hold text.
  const value = written === clearMarker ? '' : (written as string)
  for (const [mark, show] of titles) if (control.classList.contains(mark)) show(value)
  // A cell shows the name of its RCD by itself; only without one it falls back to the supply's.
  const isNamedInCell = control.classList.contains('kitecontrol') && value !== ''
  if (!isNamedInCell && redrawing.some((mark) => control.classList.contains(mark))) showSaved()
}
