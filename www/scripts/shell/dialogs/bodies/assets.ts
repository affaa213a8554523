/*
 * Builds the contents of two dialogs for creating an asset: each entry is a function that makes
 * its title, body and buttons anew when called. Both show one shared set of fields, in which the
 * board type and the three places are each a list with a text field that starts hidden.
 */
import { html, type Markup } from '../../../base/index.ts'
import { buttonText, phrases } from '../../../texts/index.ts'
import type { Dialogs } from '../entry.ts'
import { cancel, fields, listField, mainButton, textField, tick } from '../fields.ts'

/** A list of what is known, and a field for what is not. */
const knownOrNew = (at: string, label: string, row = ''): Markup =>
  html`<div ${row && html`id="${row}"`}>${fields(
    listField(`${at}-focus`, label, [
      { value: '', text: '', class: 'blank' },
      { value: 'Other', text: phrases.OtherValue, class: 'otherDF' },
    ]),
    textField(`${at}-other-focus`, phrases.HVOther, { boxClass: 'hide' }),
  )}</div>`

/**
 * Both dialogs carry these same ids, so they must not stand in the document together: a lookup by
 * id would find the first one only.
 */
const asset = (): Markup => html`${fields(
  textField('asset-name-focus', phrases.UnitName),
  textField('assetOwner-focus', phrases.Owner),
  textField('assetNo-focus', phrases.CompanyNumber, { width: 6 }),
  textField('assetSerialNo-focus', phrases.SerialNumber, { width: 6 }),
)}
  ${knownOrNew('assetType', phrases.BoardType)}
  ${knownOrNew('assetloc1', phrases.Site)}
  ${knownOrNew('assetloc2', phrases.Area, 'assetLoc2-row')}
  ${knownOrNew('assetloc3', phrases.Position, 'assetLoc3-row')}`

/**
 * In the second dialog the radio button for a new asset starts checked and the list of existing
 * ones starts hidden; change one only with the other.
 */
export const assets: Dialogs = {
  'new-asset-modal': () => ({
    title: phrases.NewAsset,
    body: asset(),
    buttons: html`${mainButton(buttonText.create, 'new-asset-submit')}${cancel()}`,
    focus: 'asset-name-focus',
  }),
  'newlink-asset-modal': () => ({
    title: phrases.AddAnAssetToTheJob,
    body: html`<label class="choice"><input type="radio" name="rad-asset" id="rad-chooseAsset"> <span>${phrases.ChooseAnExistingAsset}</span></label>
      <div id="assetsList" class="hide">${fields(listField('assetsddl-focus', phrases.HVAsset))}${tick('chkShowAll', phrases.ShowTheAssetsOfAllOwners)}</div>
      <label class="choice"><input type="radio" name="rad-asset" id="rad-newAsset" checked> <span>${phrases.NewAsset}</span></label>
      ${asset()}`,
    buttons: html`${mainButton(buttonText.create, 'newlink-asset-submit')}${cancel()}`,
  }),
}
