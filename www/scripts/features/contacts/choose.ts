import { partOf } from '#base'
import { blockID } from '#config'
import { findBlock } from '#content'
import { checkBlockSaved, perform } from '#forms'
import {
  clearMarker,
  editboardLocal,
  editinspectionLocal,
  editMasterPersonLocal,
  editMasterTestInstrumentLocal,
  editSupplyLocal,
  editTestLocal,
  type Inspection,
  type MasterPerson,
  type Values,
} from '#records'
import { RefreshPage } from '#screens'
import { ask, closeEmptyModal, displayAlertMessage, keepScrollPosition } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, removeLocalStore, setStore } from '#store'
import { GetPATClientSitesLocations } from '#tables'
import { csChangeConfirmTitle, csConfirmChange, csOKButton, errAlert, fill } from '#texts'
import { sectionFrom, sectionFromSection } from './copy.ts'
import { companyContact, ownContact } from './own.ts'
import { currentBlock, isApplianceDetails, linkOf, placeOf, type Role, roleOf, wordOf } from './sections.ts'

const instrumentLists: readonly (number | null)[] = [
  blockID.iTestInstrumentSummary,
  blockID.iTestInstrumentSummaryArchived,
]

/** These records keep only who it was, and show his name. */
const named: readonly (number | null)[] = [
  blockID.iSupplyEarthingTEIC,
  blockID.iBoardDetailsandTestResults,
  blockID.iUnitDetails,
  blockID.iTestInstrumentDetails,
  ...instrumentLists,
  blockID.iTestResult,
]

const sectionOf = async (person: MasterPerson, role: Role): Promise<Values<Inspection>> =>
  sectionFrom(person, role, await companyContact().catch(() => undefined))

async function setMaster(block: number | null, person: MasterPerson): Promise<unknown> {
  const role = roleOf(block)
  if (role) return editinspectionLocal(getLocalStore('inspectionID'), await sectionOf(person, role))
  const { personID } = person
  const kind = findBlock(block ?? -1)?.sNameField
  if (kind === 'masterTestInstrument') {
    const inRow = instrumentLists.includes(block) ? partOf(getLocalStore('currentTIID') ?? '', 'record') : undefined
    return editMasterTestInstrumentLocal(inRow ?? getLocalStore('testInstrumentID'), {
      tiissuedToID: personID,
      tidateIssued: new Date().toISOString(),
    })
  }
  if (kind === 'test') return editTestLocal(getLocalStore('testID'), { personID })
  if (kind === 'supply')
    return editSupplyLocal(getLocalStore('supplyID'), {
      supplyPersonID: personID,
      supplySignaturePermission: false,
    })
  return editboardLocal(getLocalStore('boardID'), { boardPersonID: personID, boardSignaturePermission: false })
}

/** Copies a contact into the section on screen. */
async function changeSlaveMaster(person: MasterPerson): Promise<void> {
  const block = currentBlock()
  const place = placeOf(block)
  if (!place) return
  if (named.includes(block) && !person.name) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleInfo,
      sMessage: errAlert.csAlertContactNoName,
      sButton: csOKButton,
    })
    return
  }
  keepScrollPosition()
  await closeEmptyModal()
  const isDone = await perform('changeSlaveMaster', async () => {
    if (!(await setMaster(block, person))) throw new Error('the device has no record of the section')
    await editMasterPersonLocal(person.personID ?? null, { [place.flag]: true })
    if (!isApplianceDetails() || roleOf(block) !== 'client') return
    await setStore('inspectionClientID', person.personID)
    await GetPATClientSitesLocations()
  })
  // What was typed before has given way to a contact that the address book has.
  if (isDone) removeLocalStore('contactEditedNotSaved')
  await RefreshPage()
}

/** An entry of the search was chosen. */
export async function changeMaster(personID: string): Promise<void> {
  const person = await getIDBStoreFromPrimaryKeyP('masterPerson', personID)
  if (person) await changeSlaveMaster(person)
}

export const openJob = async (): Promise<Inspection | undefined> => {
  const inspectionID = getLocalStore('inspectionID')
  return inspectionID ? getIDBStoreFromPrimaryKeyP('inspection', inspectionID) : undefined
}

/** Whoever stands in the section on screen is not lost without a question. */
const givesWay = (role: Role): Promise<boolean> => ask(csChangeConfirmTitle, fill(csConfirmChange, wordOf(role)))

export async function useMyContact(): Promise<void> {
  const person = await ownContact()
  if (!person) return
  const role = roleOf(currentBlock())
  const job: Record<string, unknown> = { ...(await openJob()) }
  const own: Record<string, unknown> = role ? await sectionOf(person, role) : {}
  const isLost = ['Name', 'TradingTitle', 'Address1'].some((part) => {
    const kept = job[role + part]
    return kept && kept !== own[role + part]
  })
  if (!role || !isLost || (await givesWay(role))) await changeSlaveMaster(person)
}

/** Copies another section of the job into the one on screen. */
export async function copyPersonDetails(from: Role, to: Role): Promise<void> {
  if ((await checkBlockSaved('MoveToBlock')) === false) return
  const job = await openJob()
  if (!job) return
  if ((job as Record<string, unknown>)[`${to}Name`] && !(await givesWay(to))) return
  const values = sectionFromSection(job, from, to)
  const personID = values[linkOf(to)]
  // Who inspects stays an inspector in the address book, whatever else he does.
  const flag = placeOf(from === 'inspector' ? blockID.iinspectorDetails : currentBlock())?.flag
  keepScrollPosition()
  await perform('setOnePersonFromAnother', async () => {
    await editinspectionLocal(job.inspectionID, values)
    if (flag && personID && personID !== clearMarker) await editMasterPersonLocal(String(personID), { [flag]: true })
  })
  await RefreshPage()
}
