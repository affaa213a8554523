/** Assesses a changed value, and adds or removes its observation after the user has agreed. */
import { decodeHTML, partOf, raw, setMarkup, stored } from '#base'
import { blockID, filterObject, filterSIsections, filterType, modalIDs } from '#config'
import { recordOr, valueIn } from '#forms'
import { getcircuitNameFromID } from '#installation'
import type { InspectionJobData } from '#records'
import { closeEmptyModal, getCookieVal, keepYes, openDialog, setPageLoaded, setPageLoading } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { addCellFocus, readList, setCurrentActiveRowToStore } from '#tables'
import { addObservation } from '../records/observations.ts'
import { findAutomatic, type Place, removeAutomatic } from './scopes.ts'
import { type Trigger, triggerOf } from './triggers.ts'

/** A changed control, or what stands for one: the id tells the field and the record. */
export type Changed = HTMLElement | { id: string; checked: boolean }

interface Proposal {
  field: string
  trigger: Trigger
  adds: boolean
  place: Place
  text: string
}

const ratings: Readonly<Record<string, keyof InspectionJobData>> = {
  installationNomCurrRating: 'installationMainSwitchFuseRating',
  installationMainSwitchFuseRating: 'installationNomCurrRating',
}

/** The rating that a changed one is compared with; a record that cannot be read has none. */
async function otherRating(field: string): Promise<unknown> {
  const other = ratings[field]
  if (!other) return undefined
  const job = await getIDBStoreFromPrimaryKeyP('inspectionJobData', getLocalStore('inspectionJobDataID')).catch(
    () => undefined,
  )
  return job?.[other]
}

function nameOfRCD(id: string): string {
  const rcdid = recordOr(id, 'rcdid')
  const name = readList('rcd').find((one) => one.rcdid === rcdid)?.rcdname ?? getLocalStore('rcdname')
  return decodeHTML(String(name ?? ''))
}

/** Minor works list no observations. */
const without: readonly unknown[] = [filterType.iMEWMultiFilter, filterType.iMEWSingleFilter]

async function assess(changed: Changed): Promise<Proposal | undefined> {
  const { id } = changed
  const field = partOf(id, 'field') ?? ''
  const trigger = triggerOf(field)
  if (!trigger) return undefined
  const value = {
    text: changed instanceof HTMLElement ? valueIn(changed) : '',
    checked: 'checked' in changed && changed.checked === true,
  }
  const place: Place = {
    inspectionID: getLocalStore('inspectionID'),
    boardID: getLocalStore('boardID'),
    circuitID: trigger.scope === 'circuit' ? recordOr(id, 'circuitID') : null,
    rcdName: trigger.scope === 'RCD' ? nameOfRCD(id) : '',
  }
  const names = {
    board: decodeHTML(getLocalStore('boardName')),
    circuit: place.circuitID ? await getcircuitNameFromID(place.circuitID) : '',
    rcd: place.rcdName,
  }
  const fails = trigger.fails({ ...value, other: await otherRating(field) })
  return {
    field,
    trigger,
    adds: fails && !without.includes(getLocalStore('filterID')),
    place,
    text: trigger.text(names),
  }
}

/** Back to the cell that the value stands in, where there is one. */
function goOn(): void {
  addCellFocus()
  setPageLoaded()
}

async function addRmAutoObservation({ trigger, adds, place, text }: Proposal): Promise<void> {
  setPageLoading()
  const { scope, mark, item, outcome } = trigger
  if (adds) {
    const items = filterObject(filterSIsections, 'filterID', getLocalStore('filterID'))
    const { made, stored: kept } = addObservation({
      iInspection: place.inspectionID,
      boardID: place.boardID,
      circuitID: place.circuitID,
      ischeduleItem: (item && items?.[item]) ?? null,
      iObservationMark: mark,
      iOutcome: outcome,
      sobservationText: text,
    })
    // The store itself tells when the device did not keep it.
    await kept.catch(() => undefined)
    setCurrentActiveRowToStore(blockID.iObservationTable, made.observationGUID ?? '', true)
  } else await removeAutomatic(scope, mark, place)
  await closeEmptyModal(goOn)
}

/** What the open question is about. */
let asked: Proposal | undefined

/** The user can switch the questions off, for each field and for adding and removing apart. */
const optOut = ({ field, adds }: Proposal): string => (adds ? field : `${field}delete`)

async function confirmAddRmAutoObservation(proposal: Proposal): Promise<void> {
  const { adds, trigger, text } = proposal
  if (getCookieVal(optOut(proposal))) return addRmAutoObservation(proposal)
  asked = proposal
  await openDialog(adds ? modalIDs.addAutoObsModal : modalIDs.rmAutoObsModal, {
    callback: () => {
      const place = document.getElementById('obsText')
      if (place) setMarkup(place, adds ? stored(text) : raw(trigger.question))
    },
  })
}

/**
 * A value that fails offers an observation unless there is one; a value in order offers to remove it. Ends the busy
 * state and leads back to the table's cell.
 */
export async function assessAddRmAutoObservation(changed: Changed): Promise<void> {
  const proposal = await assess(changed)
  const isThere = proposal && findAutomatic(proposal.trigger.scope, proposal.trigger.mark, proposal.place).length > 0
  if (proposal && isThere !== proposal.adds) await confirmAddRmAutoObservation(proposal)
  else goOn()
}

const isTicked = (): boolean => document.querySelector<HTMLInputElement>('.dismiss-obs-popup')?.checked ?? false

export async function acceptProposal(): Promise<void> {
  const proposal = asked
  asked = undefined
  if (!proposal) return
  if (isTicked()) keepYes(optOut(proposal))
  await addRmAutoObservation(proposal)
}

/** The observation stays away, or stays. A ticked box ends the question for this field, and values then decide. */
export async function declineProposal(): Promise<void> {
  const proposal = asked
  asked = undefined
  if (proposal?.adds && isTicked()) keepYes(optOut(proposal))
  await closeEmptyModal(goOn)
}
