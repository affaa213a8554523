import { blockID, synchTypeName } from '#config'
import type { BlockHooks } from '#content'
import { shellAsks } from '#shell'
import { reportText } from '#texts'
import { contactSections } from '../contact-sections.ts'
import { plainTitle } from '../draw/titles.ts'
import { SetHelpWellsMyProfile } from '../profile/help-wells.ts'
import {
  offerSavingContact,
  restrictAddressPermissions,
  restrictPrivatePersonPermissions,
} from '../profile/permissions.ts'

/** The first two parts of the page, each with title and buttons; the optional ones after them show on request. */
const alwaysShown = 6

export function showOptionalParts(shown: boolean): void {
  const parts = document.querySelectorAll('#JsPlaceHolder > *')
  for (const part of [...parts].slice(alwaysShown)) part.classList.toggle('hide', !shown)
  document.querySelector('.show-myprofile-sections')?.classList.toggle('hide', shown)
}

function fillLogos(): void {
  SetHelpWellsMyProfile(blockID.iUserContactCompLogoDetailsOptional)
  showOptionalParts(false)
}

/** A profile may have changed the user's groups. The optional parts stand on one page, so the last one asks for all. */
async function syncGroupsAfterProfile(): Promise<void> {
  if (!shellAsks.synchinspection.answered) return
  const synced = await shellAsks.synchinspection(synchTypeName.csSimpleSynchCall, 'Group - Sync')
  if (synced && shellAsks.syncGroups.answered) await shellAsks.syncGroups()
}

const optionalPart = (block: number, title: keyof typeof reportText): BlockHooks => ({
  fNamePlusHTML: () => plainTitle(reportText[title]),
  fBlockFillFunction: () => SetHelpWellsMyProfile(block),
})

export const profileHooks: Readonly<Record<number, BlockHooks>> = {
  ...Object.fromEntries(contactSections.map((section) => [section, { fBlockFillFunction: offerSavingContact }])),
  [blockID.iPersonDetails]: { fBlockFillFunction: restrictAddressPermissions },
  [blockID.iUserContactDetails]: { fBlockFillFunction: restrictPrivatePersonPermissions },
  [blockID.iCompanyContactDetailsUserAccount]: { fBlockFillFunction: restrictPrivatePersonPermissions },
  [blockID.iUserContactAddressDetailsOptional]: {
    fBlockFillFunction: () => SetHelpWellsMyProfile(blockID.iUserContactAddressDetailsOptional),
  },
  [blockID.iUserContactCompLogoDetailsOptional]: { fBlockFillFunction: fillLogos },
  [blockID.iUserContactEmailDetailsOptional]: optionalPart(
    blockID.iUserContactEmailDetailsOptional,
    'OptionalPersonalCompanyEmail',
  ),
  [blockID.iUserContactPhoneDetailsOptional]: optionalPart(
    blockID.iUserContactPhoneDetailsOptional,
    'OptionalPersonalCompanyPhoneNumber',
  ),
  [blockID.iUserContactCompAccDetailsOptional]: {
    ...optionalPart(blockID.iUserContactCompAccDetailsOptional, 'OptionalPersonalAccreditiationDetails'),
    fBlockDataFillFunction: syncGroupsAfterProfile,
  },
}
