/** Before a report the user is asked, step by step, for what it would lack. */
import { csUserRoleAccountManager, filterFlags, filterObject, modalIDs } from '#config'
import { companyContact, ownContact } from '#contacts'
import { isLive } from '#records'
import { hasRole } from '#screens'
import { getCompanyColour, getCookieVal, keepYes, showCompanyColour } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { readAll } from '#tables'
import { keepSignature } from '#uploads'
import { type ReportDialog, showParts } from '../dialog.ts'
import { isOnJobsList } from '../run/boards.ts'
import {
  checkDisplayEditProfileModal,
  type Needs,
  type Profile,
  profileNeeds,
  type Step,
  steps,
  stepsFor,
} from './needs.ts'
import { updateEditProfileModal } from './summary.ts'

const declined = 'editProfilePopup'

/** `undefined` without both own contacts, into which the answers would go. */
async function readProfile(wantsSignatures: boolean): Promise<Profile | undefined> {
  const [user, company, boards, job] = await Promise.all([
    ownContact(),
    companyContact(),
    readAll('board'),
    isOnJobsList() ? undefined : getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')),
  ])
  if (!user || !company) return undefined
  // The uploads of the dialog find their records by these.
  void setStore('privatePersonID', user.personID)
  void setStore('privateCompanyID', company.personID)
  const flags = filterObject(filterFlags, 'filterID', job?.filterID, 'switchFlags')
  const isManager = hasRole(csUserRoleAccountManager)
  return { user, company, job, flags, boards: boards.filter(isLive), isManager, wantsSignatures }
}

const at = 'editProfileModal'
const parts: Readonly<Record<Step, string>> = {
  signers: 'editProfileACDInote',
  signature: `${at}AddDetailsSection`,
  accreditation: `${at}AddDetailsAccrLogoSection`,
  logo: `${at}AddDetailsCompLogoSection`,
  colour: `${at}AddDetailsCompColSection`,
  confirm: `${at}ConfirmSection`,
}
/** These first ask whether to add the picture now, and then show the controls that do. */
const pictures: readonly Step[] = ['signature', 'accreditation', 'logo']

function walkThrough(body: HTMLElement, needs: Needs, hasDefaultColour: boolean): void {
  let way = stepsFor(needs, hasDefaultColour, false)
  let place = 0
  const opened = new Set<Step>()

  const editProfileModalMoveToSection = (to: number): void => {
    place = to
    const step = way[place] ?? 'confirm'
    const isQuestion = pictures.includes(step) && !opened.has(step)
    for (const each of steps) showParts([parts[each]], each === step)
    showParts([`${parts[step]}NoDetails`, `${at}AddNow`], isQuestion)
    showParts([`${parts[step]}Details`], !isQuestion)
    showParts([`${at}Next`], isQuestion || step === 'signers')
    showParts([`${at}Done`], opened.has(step) || step === 'colour')
    showParts([`${at}Submit`], step === 'confirm')
    showParts([`${at}Previous`], place > 0)
    // The pressed button may be gone.
    if (!(document.activeElement as HTMLElement | null)?.offsetParent) document.getElementById('empty-modal')?.focus()
  }
  const goOn = (): void => editProfileModalMoveToSection(place + 1)
  const buttons: Readonly<Record<string, () => void>> = {
    Next: goOn,
    Done: () => void keepSignature(body).then((isKept) => isKept && goOn()),
    Previous: () => editProfileModalMoveToSection(place - 1),
    AddNow: () => {
      opened.add(way[place] ?? 'confirm')
      editProfileModalMoveToSection(place)
    },
    Edit: () => {
      way = stepsFor(needs, hasDefaultColour, true)
      for (const step of pictures) opened.add(step)
      editProfileModalMoveToSection(way.indexOf('signature'))
    },
  }
  for (const [name, act] of Object.entries(buttons)) document.getElementById(at + name)?.addEventListener('click', act)
  editProfileModalMoveToSection(0)
}

/** Settles when the report may go on. True: the user was asked, and may have changed something. */
export async function promptForProfile(dialog: ReportDialog, wantsSignatures: boolean): Promise<boolean> {
  if (getCookieVal(declined)) return false
  const profile = await dialog.until(readProfile(wantsSignatures).catch(() => undefined))
  const needs = profile && profileNeeds(profile)
  if (!profile || !needs || !checkDisplayEditProfileModal(needs)) return false
  const colour = needs.keepsLogos ? await dialog.until(getCompanyColour().catch(() => undefined)) : undefined

  const body = await dialog.show(modalIDs.editProfileModal)
  updateEditProfileModal(profile, needs)
  walkThrough(body, needs, colour?.isDefault ?? false)
  if (needs.keepsLogos) void showCompanyColour()
  await dialog.pressed(`${at}Submit`)
  if (document.querySelector('#editProfileModalDecline:checked')) keepYes(declined)
  return true
}
