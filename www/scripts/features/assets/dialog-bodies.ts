/*
 * Builds the two dialogs that add an asset, each as a function giving title, body, buttons and
 * first focus. Both use the same owner field and details block, so their controls have the same
 * ids. `dialog-lists.ts` finds, fills and hides the controls by these ids and `dialog.ts` reads
 * them, so an id must change in all three places together.
 */
import { html, type Markup } from '#base'
import { blank, cancel, type Dialogs, fields, listField, mainButton, plain, radios, textField, tick } from '#shell'
import { buttonText, phrases } from '#texts'

/** A list of what is known, and a field for what is not. */
const knownOrNew = (at: string, label: string, other: string, known: readonly string[] = []): Markup =>
  fields(
    listField(
      `${at}-focus`,
      label,
      [
        { ...blank, class: 'blank' },
        ...plain(...known),
        { value: 'Other', text: phrases.OtherValue, class: 'otherDF' },
      ],
      { width: 6 },
    ),
    textField(`${at}-other-focus`, other, { width: 6, boxClass: 'hide' }),
  )

const kinds = (): string[] => [
  phrases.HVBusBar,
  phrases.HVCable,
  phrases.HVCircuitBreaker,
  phrases.HVGenerator,
  phrases.HVIsolatorSwitch,
  phrases.HVMotor,
  phrases.HVTransformer,
]

/** Above the rest: he decides which assets and places are offered. */
const owner = (): Markup => fields(textField('assetOwner-focus', phrases.Owner))

/**
 * The place lists start with only the blank entry and "Other"; `fillPlaces` adds the known places.
 * Area and position stay hidden until the level above has a choice, and `chosen` answers an empty
 * text for whatever is inside `.hide`.
 */
const details = (): Markup => html`<div id="assetDetails">${fields(
  textField('asset-name-focus', phrases.HVAssetName),
  textField('assetNo-focus', phrases.AssetNumber, { width: 6 }),
  textField('assetSerialNo-focus', phrases.SerialNumber, { width: 6 }),
)}
  ${knownOrNew('assetType', phrases.AssetKind, phrases.OtherKindOfAsset, kinds())}
  ${knownOrNew('assetloc1', phrases.Site, phrases.NewSiteOfAsset)}
  <div id="assetLoc2-row" class="hide">${knownOrNew('assetloc2', phrases.Area, phrases.NewAreaOfAsset)}</div>
  <div id="assetLoc3-row" class="hide">${knownOrNew('assetloc3', phrases.PositionOfAsset, phrases.NewPositionOfAsset)}</div></div>`

/**
 * The keys are the names under which `joinAssets` registers the dialogs. In the second one "new"
 * is ticked at first, so `assetsList` starts hidden, and `fillAssetChooser` swaps it with the
 * details. The owner stands outside both blocks because he matters to either choice.
 */
export const dialogs = {
  'new-asset-modal': () => ({
    title: phrases.NewAsset,
    body: html`${owner()}${details()}`,
    buttons: html`${mainButton(buttonText.create, 'new-asset-submit')}${cancel()}`,
    focus: 'asset-name-focus',
  }),
  'newlink-asset-modal': () => ({
    title: phrases.AddAnAssetToTheJob,
    body: html`${radios('rad-asset', '', [
      { value: 'new', id: 'rad-newAsset', label: phrases.NewAsset, checked: true },
      { value: 'existing', id: 'rad-chooseAsset', label: phrases.ChooseAnExistingAsset },
    ])}${owner()}
      <div id="assetsList" class="hide">${fields(listField('assetsddl-focus', phrases.HVAsset, [blank]))}${tick('chkShowAll', phrases.ShowTheAssetsOfAllOwners)}</div>
      ${details()}`,
    buttons: html`${mainButton(phrases.Add, 'newlink-asset-submit')}${cancel()}`,
    focus: 'asset-name-focus',
  }),
} satisfies Dialogs
