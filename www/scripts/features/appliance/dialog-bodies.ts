import { html } from '#base'
import { button, cancel, type Dialogs, fields, listField, mainButton, searchBox, textField } from '#shell'
import { buttonText, inEnglish, phrases } from '#texts'

/** Conductor cross-sections in mm², as the calculation looks them up by their text. */
const crossSections = '0.5 0.75 1.0 1.25 1.5 2.5 4.0 6.0 10.0 16.0 25.0 35.0 50.0 70.0 95.0 120.0 150.0'.split(' ')

/** Each control is named after its field of the job: the ids of bound controls are taken by the form below. */
const contact = (at: 'authoriser' | 'client') => {
  const labels = {
    Name: phrases.FullName,
    TradingTitle: phrases.TradingTitle,
    Address1: phrases.AddressLine1,
    Address2: phrases.AddressLine2,
    Address3: phrases.AddressLine3,
    Town: phrases.Town,
    County: phrases.County,
    Postcode: phrases.Postcode,
    Country: phrases.Country,
    Telephone: phrases.Telephone,
    Email: phrases.EmailAddress,
  }
  return fields(
    Object.entries(labels).map(([field, label]) => textField(`${at}${field}`, label, { class: 'jsEditPATContact' })),
  )
}

export const dialogs = {
  'pat-edit-auth': () => ({
    title: phrases.SignedOffBy,
    body: contact('authoriser'),
    buttons: html`${mainButton(buttonText.csSave, 'jsSavePATClient')}${cancel()}`,
  }),
  'pat-edit-client': () => ({
    title: phrases.Client,
    body: contact('client'),
    buttons: html`${mainButton(buttonText.csSave, 'jsSavePATClient')}${cancel()}`,
  }),
  'pat-cable-calc': () => ({
    title: phrases.ResistanceOfTheLead,
    body: html`${fields(
      textField('cableCalcLengthInMeters', phrases.LeadLength, { width: 6, after: 'm' }),
      listField(
        'cableCalcCrossSectionAreaSelect',
        phrases.CrossSection,
        crossSections.map((text) => ({ value: text, text })),
        {
          width: 6,
          after: 'mm²',
          box: 'cableCalcCrossSectionArea',
        },
      ),
    )}<p class="cable-limit" aria-live="polite">${phrases.LimitWithThisLead} <span id="cableResistanceInsert"></span> Ω</p>`,
    buttons: html`${mainButton(phrases.Apply, '', { id: 'cableCalcApply' })}${cancel()}`,
    focus: 'cableCalcLengthInMeters',
  }),
  'pat-asset-desc-search': ({ title: [question] }) => ({
    title: html`${question ?? phrases.SearchAppliances}`,
    body: searchBox('matching-PAT-focus', phrases.ApplianceID, 'searchPATBtn', 'PATsearchOutput', 'resetSearchPAT'),
    buttons: cancel(),
    // A phone's keyboard would lie over the answers.
    focus: question ? '' : 'matching-PAT-focus',
  }),
  'pat-add-option': ({ body: [id, label] }) => ({
    title: phrases.PATAddOther,
    body: fields(textField(String(id), label, { class: 'pat-addnewoptioninput' })),
    buttons: html`${mainButton(phrases.Add, 'pat-add-option-submit')}${cancel()}`,
    focus: String(id),
  }),
  'pat-new-appliance': () => ({
    title: html`<span id="newApplianceTitle">${phrases.PATSelectAppliance}</span>`,
    body: html`<div id="createPATtestChooseSection" class="choices">
        ${button(phrases.PATCreateNewAsset, { id: 'CREATENEWASSET' })}${button(phrases.PATSelectAsset, { id: 'SELECTASSETTEST' })}</div>
      <div id="selectNewAssetNoSection" class="hide">${fields(
        textField('selectNewAssetNo', phrases.PATEnterNewIDForAssetPlease, {
          limit: 50,
          placeholder: phrases.PATCreateNewAssetPlaceHolder,
        }),
      )}<p id="selectNewAssetOutput" class="help-inline" role="alert"></p></div>`,
    buttons: html`${mainButton(buttonText.ok, 'new-appliance-submit hide', { id: 'btnCnfOK' })}${cancel()}`,
    focus: 'CREATENEWASSET',
  }),
  'pat-change-company-reg': () => ({
    title: inEnglish('PAT Regulations Changed', phrases.RegulationEdition),
    body: html`<p>${phrases.WouldYouLikeToMakeThis_DefaultCompanyPAT}</p>`,
    buttons: html`${mainButton(buttonText.yes, 'make-company-regulations', { closes: true })}
      ${button(buttonText.no, { class: 'cancel-preview-report-modal-button', closes: true })}`,
  }),
  'pat-bluetooth': () => ({
    title: html`<span id="patTestTitle"></span>`,
    body: html`<div id="PATMessage" class="well wide-dialog" role="status"></div>
      <div id="powerOnslidecontainer" class="hide"><input type="range" id="powerOn" min="0" max="100" value="0" aria-label="${phrases.SwitchThePowerOn}"></div>
      <p id="PATPowerWarning" class="well bad hide">${phrases.TheApplianceWillBeLiveKeep}</p>
      <div id="patTestModal"></div>`,
    buttons: html`${button(buttonText.close, { id: 'btnPATTestClose', closes: true })}
      ${button(phrases.StopTheTest, { id: 'btnPATTestAbort', class: 'hide' })}`,
    focus: 'btnPATTestClose',
  }),
  'rqm-330connect1': () => ({
    title: html`<span id="patModalTitle">${phrases.ConnectTheRQM330}</span>`,
    body: html`<ul id="ListOfPATInstrumentsUL" class="choices"></ul>`,
    buttons: cancel(),
  }),
  'rqm-330connect2': () => ({
    title: phrases.ConnectTheRQM330,
    body: html`<p>${phrases.CompareTheTwoNumbersThenConfirm}</p>
      <dl class="pair"><dt>Orvanta</dt><dd id="rqm330OrvantaId"></dd><dt>RQM330</dt><dd id="rqm330InstrumentId"></dd></dl>
      <p id="patcountdown" aria-live="off"></p>`,
    buttons: cancel(),
  }),
  'rqm-330-remote-control': () => ({
    title: inEnglish('RQM330 Wireless Control', phrases.HowToRQM330Test),
    body: html`<p>${phrases.KeepRQM330InSight}</p><p>${phrases.PlugInOnlyWhenSafe}</p>`,
    buttons: mainButton(buttonText.ok, 'cancel-preview-report-modal-button', { closes: true }),
  }),
} satisfies Dialogs
