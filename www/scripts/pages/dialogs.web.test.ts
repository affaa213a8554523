import { beforeAll, expect, test } from 'vitest'
import { joinAppliance } from '#appliance'
import { html } from '#base'
import { modalIDs } from '#config'
import { registeredDialogs } from '#engines/shell/dialogs/catalogue.ts'
import { joinRQM550 } from '#rqm550'
import { generateModalHTML2, openDialog } from '#shell'
import { setStore } from '#store'
import { downloadedTablesModalClick } from '#sync'
import { joinTesters } from '#testers'
import { joinCommonRooms } from './common.ts'

beforeAll(() => {
  document.body.innerHTML = '<div id="mainForm"></div>'
  joinCommonRooms()
  joinTesters()
  joinAppliance()
  joinRQM550()
})

/** Ids and classes that the openers and handlers of a dialog look for. */
const relied: Partial<Record<keyof typeof modalIDs, string>> = {
  newInspModal:
    '#newJobModalSelectJobGroupTypeSection #newJobModalSelectJobTypeSection #newJobModalSelectJobTypeSectionLs #newJobModalenterNameSection #inspection-name-focus #newJobModalSelectedJob #newJobModalSelectedJobID #newInspectionPrevious1 #newInspectionPrevious2 .new-inspection-submit',
  copyJobModal: '#job-copy-name-focus #copy-as-reissue #copy-test-results .copy-job-submit .cancel-copy-job-button',
  chooseBrdCircuit: '#board-id-focus #circuit-id-focus .choose-board-button .close.cancel-copyjob-frombrdselect',
  newBoardModal:
    '#defaultBrd #board-name-focus #board-nophase-focus #defaultBrdNoPhases [name="brdunittype"] .jsUnitChoice .jsDefault .jsDistributionBoard .jsSolar .jsDefaultSolar #altBrdAreaType .unitAreaDDL #altBrdAddAreaType #add-unit-area-name-focus .jsPellmar .new-board-submit',
  chooseBoardSupplyModal:
    '[name="rblSupply"] #rblSupply0 #rblSupply1 #rblSupply2 #rblSupply3 #ddl-main-supply-focus #supply-board-id-focus #supply-circuit-id-focus #supply-board-name-focus #supply-circuit-no-focus #supply-circuit-phase-focus #supply-OPD-BSEN #supply-OPD-type #supply-OPD-rating #supply-polarity-confirmed-focus [id^="boardName"]',
  changeBoardSupply:
    '#supplycg-board-name-focus #supplycg-circuit-no-focus #supplycg-circuit-phase-focus #supplycg-OPD-BSEN #supplycg-OPD-type #supplycg-OPD-rating #supplycg-polarity-confirmed-focus',
  genModal:
    '#genTitle #genModalControl #saveGenControl #controlDefaultsCheckboxWrapper #controlDefaultsCheckbox #popoverDefaultCheckbox #tableOtherValBtn #genAutofillChoice .gen-autofill-fault .gen-autofill',
  newCircuitsModal:
    '#rblcircuit0 #rblcircuit5 #copy-board-id-focus #circuit-no-3phase-focus-batch #circuit-type-2phase-focus-batch [name="rblPhasePercircuit3"] [name="rblPhasePercircuit2"] #circuit-phase-2phase1-focus-batch #circuit-phase-2phase2-focus-batch .new-circuits-submit',
  newCircuitModal:
    '#circuit-status-msg #circuit-no-focus #circuit-phase-focus .copy-cct-board #copy-cct-board-id-focus #copy-circuit-id-focus #circuit-default-focus #select-rcd-id-focus .new-circuit-submit',
  searchSIPhraseModal:
    '#search-phrases .typeahead .jsPhrase .jsObsDesc .otherphrase-name-focus #addNewOptionArea .save-observation-description',
  contactSearchModalExtended:
    '#contactsTitle #contentSearchPopover #searchContactsUsers #searchContactsAddressBook #search-users-contacts #matching-user-focus #searchUsersBtn #resetSearchUsers #contactUsersOutput #search-contacts #matching-contact-focus #searchContactsBtn #resetSearchContacts #contactOutput',
  editProfileModal:
    '#editProfileACDInote #editProfileModalAddDetailsSectionNoDetails #editProfileModalAddDetailsSectionDetails #editProfileModalAddDetailsAccrLogoSection #editProfileModalAddDetailsAccrLogoSectionNoDetails #editProfileModalAddDetailsCompLogoSectionDetails #editProfileModalAddDetailsCompColSection #mycp #editProfileModalConfirmSection #editProfileModalSubmit #editProfileModalDetailsSummary #editProfileSignature .editProfileModalSignature #editProfileError',
  previewReport:
    '#trigger #syncMessages #syncProgressBar #syncFailMessages #progressBarChunkLength #syncIdentifier #previewReportStatus #status #progressBar #progressReport #failMessages .cancel-preview-report-modal-button',
  newLinkAssetModal:
    '#asset-name-focus #assetOwner-focus #assetNo-focus #assetSerialNo-focus #assetType-focus #assetType-other-focus .otherDF .blank #assetloc3-other-focus #assetLoc2-row #assetLoc3-row #rad-chooseAsset #chkShowAll #assetsList #assetsddl-focus',
  PATBluetoothModal:
    '#patTestTitle #patTestModal #PATMessage #btnPATTestClose #btnPATTestAbort #powerOnslidecontainer.hide #powerOn #PATPowerWarning',
  PATDataImportPart2:
    '#lblPatCoName #tblPATCSVcontents [name="patwithresults"][value="LASTTEST"] [name="patexistingdata"][value="SKIP"] #patStatus #status #progressBar',
}

test.each(Object.entries(relied))('%s holds what its handlers look for', async (role, parts) => {
  await openDialog(modalIDs[role as keyof typeof modalIDs], {
    titleTextSubs: ['T'],
    bodyTextSubs: ['a*mod', 'b', 'c', 'd'],
  })
  const missing = parts.split(' ').filter((part) => !document.querySelector(`#empty-modal ${part}`))
  expect(missing).toEqual([])
})

test('every registered dialog can be built, and left', async () => {
  for (const modalID of registeredDialogs()) {
    const { sFooter, sBody } = await generateModalHTML2({ modalID, bodyTextSubs: ['x', 'y', 'z', 'w'] })
    expect(`${sFooter}`, modalID).toContain('btn')
    expect(`${sBody}${sFooter}`, modalID).not.toContain('undefined')
  }
})

test('names that the opener gives are text, markup made by the app passes', async () => {
  await openDialog('copy-job-modal', { bodyTextSubs: ['"><b>$& Mill', html`<i id="types"></i>`] })
  expect((document.getElementById('job-copy-name-focus') as HTMLInputElement).value).toBe('"><b>$& Mill')
  expect(document.getElementById('types')).not.toBeNull()
})

test('the check of a job names it as it was typed', async () => {
  void setStore('inspectionName', 'Mill &amp; Co &lt;West&gt;')
  await downloadedTablesModalClick()
  expect(document.getElementById('downloadedTablesHeader')?.textContent).toContain('"Mill & Co <West>"')
})
