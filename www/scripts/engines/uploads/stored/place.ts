/**
 * The record or user that a file control belongs to. Read when the user acts: another record may be open when the
 * upload ends.
 */
import { partOf } from '#base'
import { htmlPage, tableIdent } from '#config'
import { recordOr, storedField } from '#forms'
import { jobID, tableFunctionLookup } from '#records'
import { getLocalStore } from '#store'
import { csuserIDRequired, phrases } from '#texts'
import { Stopped } from '../failure.ts'
import { isInProfileDialog } from '../profile-dialog.ts'
import { type StoredFile, storedFiles } from './files.ts'

export interface Place {
  file: StoredFile
  control: Element
  /** The record's id, or a user's. */
  owner: string
  /** Administrators change the signatures of users whose contact the device need not hold. */
  isUser: boolean
  iInspection: number | null
}

const isOnPage = (name: string): boolean => getLocalStore('sPage') === name

const isOfUser = (file: StoredFile): boolean =>
  file === storedFiles.ds && (isOnPage(htmlPage.csCompanyAdmin) || isOnPage(htmlPage.csKorrantAdmin))

function chosenUser(): string | null {
  const id = isOnPage(htmlPage.csKorrantAdmin)
    ? document.querySelector('#OVGuserListTableForUserManagement tr.active')?.id
    : document.querySelector<HTMLSelectElement>('#currentUser')?.value
  return id && id !== '0' ? id : null
}

/** Ids of the form's own controls end in letters where those of a table's cell name its record. */
const isOfRow = ({ id }: Element): boolean => partOf(id, 'row') !== undefined

function ownerOf(file: StoredFile, control: Element): string | null {
  if (isOfUser(file)) return chosenUser()
  if (file.keyInProfile && (isInProfileDialog(control) || isOnPage(htmlPage.csCompanyAdmin)))
    return getLocalStore(file.keyInProfile)
  return file === storedFiles.di && isOfRow(control) ? recordOr(control.id, file.key) : getLocalStore(file.key)
}

export function placeOf(file: StoredFile, control: Element): Place {
  const isUser = isOfUser(file)
  const owner = ownerOf(file, control)
  if (!owner) throw new Stopped(isUser ? csuserIDRequired : phrases.UploadHasNoRecord)
  return { file, control, owner, isUser, iInspection: getLocalStore('inspectionID') }
}

export const isStillShown = ({ file, control, owner }: Place): boolean => ownerOf(file, control) === owner

/** The service knows the documents of a job by the job's id, every other file by its record's. */
export function ownerIDs({ file, owner, iInspection }: Place): { number: number | null; guid: string | null } {
  if (file.iTable !== tableIdent.ciInspectionJobDataTable) return { number: null, guid: owner }
  const number = Number(jobID(iInspection))
  if (!(number > 0)) throw new Stopped(phrases.UploadNeedsSync)
  return { number, guid: null }
}

/** Where the pages of administrators keep the name of the signature that they show. */
export const shownSignature = (): HTMLElement | null => document.getElementById('currentImgSrc')

/** The name of the blob that the owner has now; empty without one. */
export async function findBlobFileName({ file, owner, isUser }: Place): Promise<string> {
  if (isUser) return shownSignature()?.textContent ?? ''
  return String((await storedField({ table: file.iTable, field: `${file.field}File`, recordID: owner })) ?? '')
}

export async function changeOwner({ file, owner, isUser }: Place, values: Record<string, unknown>): Promise<void> {
  if (isUser) return
  const table = tableFunctionLookup.find(({ iTable }) => iTable === file.iTable)
  if (!(await table?.fEditRoutine?.(owner, values))) throw new Stopped(phrases.UploadHasNoRecord)
}
