/** The sections of the test page, without values. */
import { type Content, html, type Markup } from '#base'
import { phrases } from '#texts'
import { visualChecks } from '../results/kinds.ts'
import { box, iconButton, passAllButton, saved, sectionHead, threeWay } from './controls.ts'

function list(id: string, label: string, mark: string, width: string, after?: Content): Markup {
  return box(id, label, width, html`<select id="${id}" class="${saved} ${mark}"></select>${after}`)
}

const placeList = (id: string, label: string, mark: string, adds: string): Markup =>
  list(id, label, mark, 'w6', iconButton('add-new-option', 'plus', adds, `${id}*other`))

const number = 'AssetDetails*TXTLargeWith2BTNs*asset*assetNo*2*1'
const description = 'AssetDetails*TXTLargeWithSuggestion*asset*assetName*3*1'
const notes = 'AssetDetails*TXTNotes*asset*assetNotes*6*1'

const picture = (): Markup => html`<div class="add-img-item">
  <i class="icon-plug"></i><img id="AssetDetails*IMGWithAddBUTTON*asset*assetImageFile*1*1" alt="${phrases.Photo}">
  <p>${phrases.PATImgNotAvailable1}</p>
  <input type="file" id="uploadPATImg" class="takes-photo" accept="image/*" hidden>
  <button type="button" id="addNewPATimg" class="btn" title="${phrases.PATTakePhoto}"><i class="icon-camera"></i></button></div>`

const details = (): Markup => html`<section id="AssetDetails">
  <div class="fields">
    ${box(
      number,
      phrases.ApplianceID,
      'w12',
      html`<input type="text" id="${number}" class="${saved}" maxlength="50" autocomplete="off" autocapitalize="characters" spellcheck="false" enterkeyhint="next" placeholder="${phrases.PATMsgEnterIDForAsset}">
        ${iconButton('pat-search-assetno', 'search', phrases.SearchAppliances)}${iconButton('search-QR', 'scan', phrases.PATScanNumber)}`,
      '',
      html`<div id="numberShared" class="help-inline hide" role="status">${phrases.PATNumberShared}</div>`,
    )}
    ${box(
      description,
      phrases.Description,
      'w12',
      html`<input type="text" id="${description}" class="${saved}" maxlength="100" autocomplete="off" list="search-asset-desc"><datalist id="search-asset-desc"></datalist>`,
    )}
    ${list('AssetDetails*DDLarge*asset*assetType*4*1', phrases.ApplianceClass, 'jsChooseAssetClass', 'w6')}
    ${list('AssetDetails*DDLarge*asset*companyTestGroupID*4*2', phrases.PATTestGroupLabel, 'jsChooseTestGroup', 'w6')}
    ${placeList('AssetDetails*DDLargeWithBTN*asset*siteID*5*1', phrases.PATSecAssetSite, 'assetSiteList', phrases.PATAddSite)}
    ${placeList('AssetDetails*DDLargeWithBTN*asset*locationID*5*2', phrases.Location, 'assetLocationList', phrases.PATAddLocation)}
  </div>
  <div class="asset">${picture()}<div class="fields">
    ${box(notes, phrases.Notes, 'w12', html`<textarea id="${notes}" class="${saved}" rows="2" maxlength="9999"></textarea>`)}
  </div></div>
</section>`

const visual = (): Markup => html`<section id="sectionVisual">
  ${sectionHead(phrases.VisualInspection, passAllButton())}
  ${Object.entries(visualChecks).map(
    ([key, label], row) =>
      html`<div class="check"><span>${phrases[label]}</span>${threeWay(`VISUAL*RAD3*test*${key}*${row + 2}*2`, key, phrases[label])}</div>`,
  )}
</section>`

const closing = (): Markup => html`<section id="sectionPATTester">
  <div class="fields">${list('PATTester*DDLarge*test*testerInstrument*2*1', phrases.TesterHead, 'jsPATtis', 'w12', iconButton('', 'bolt', phrases.ConnectTheRQM330, 'connectPATbt2'))}</div>
  <div id="sectionRiskAssessment" class="fields">
    ${list('RiskAssessment*DDLarge*test*riskAssessmentVisual*2*1', phrases.PATNextVisualIn, '', 'w6')}
    ${list('RiskAssessment*DDLarge*test*riskAssessmentElectrical*2*2', phrases.PATNextElectricalIn, '', 'w6')}
  </div>
  <div class="form-buttons">
    <button type="button" id="showSectionNextTestDate" class="btn" aria-controls="sectionRiskAssessment"></button>
    <button type="button" class="btn pat-print-label"><i class="icon-print"></i> ${phrases.PATPrintTheLabel}</button>
  </div>
</section>`

/** What an appliance is, and what was found: side by side where the screen is wide enough. */
export const testPage = (): Markup => html`${details()}${visual()}<section id="sectionResults"></section>${closing()}`
