import { html } from '#base'
import { optionsOf } from '#content'
import {
  blank,
  type Choice,
  cancel,
  type Dialogs,
  fields,
  listField,
  mainButton,
  plain,
  radios,
  textField,
} from '#shell'
import { boardFormTypeName, buttonText, modalText, phrases } from '#texts'

/** The circuit of a board that is not listed yet. `at` begins the ids of its controls. */
const feedingCircuit = (at: string) => html`
  ${textField(`${at}board-name-focus`, phrases.FeedingBoard)}
  ${listField(`${at}circuit-no-focus`, phrases.CircuitNumber, [], { width: 6 })}
  ${listField(`${at}circuit-phase-focus`, phrases.Phase, [blank, ...optionsOf('circuitPhases')], { width: 6 })}
  ${listField(`${at}OPD-BSEN`, phrases.Standard, [blank, ...optionsOf('deviceStandards')], { width: 4 })}
  ${listField(`${at}OPD-type`, phrases.DeviceType, [blank, ...optionsOf('deviceTypes')], { width: 4 })}
  ${listField(`${at}OPD-rating`, phrases.RatedCurrent, [blank, ...optionsOf('deviceRatings')], { width: 4 })}
  ${listField(`${at}polarity-confirmed-focus`, phrases.PolarityConfirmed, [blank, ...optionsOf('checks')])}`

/** In the order of the unit kinds of a board record. A page shows the kinds that its job knows. */
const unitKinds = (): Choice[] => {
  const classes = [
    'jsDistributionBoard',
    'jsPellmar hide',
    'jsPellmar hide',
    'jsPellmar hide',
    'jsDefault',
    'jsSolar hide',
    'jsSolar hide',
  ]
  return boardFormTypeName.map((label, kind) => ({
    value: kind,
    label,
    class: classes[kind],
    input: kind === 5 ? 'jsDefaultSolar' : '',
    checked: kind === 0,
  }))
}

export const dialogs = {
  // The opener says whether it is a board or another unit.
  'new-board-modal': ({ title: [title] }) => ({
    title: html`${title}`,
    close: 'cancel-board-button',
    body: html`
      <div id="defaultBrd">${fields(
        textField('board-name-focus', phrases.UnitName),
        listField('board-nophase-focus', phrases.Phases, plain(1, 2, 3), { box: 'defaultBrdNoPhases' }),
      )}</div>
      <div id="altBrdAreaType" class="hide">${fields(listField('unitAreaDDL', phrases.Area, [], { class: 'unitAreaDDL' }))}</div>
      <div id="altBrdAddAreaType" class="hide">${fields(textField('add-unit-area-name-focus', phrases.NameOfTheNewArea))}</div>
      ${radios('brdunittype', phrases.KindOfUnit, unitKinds(), 'jsUnitChoice')}`,
    buttons: html`${mainButton(buttonText.create, 'new-board-submit')}${cancel('cancel-board-button')}`,
    focus: 'board-name-focus',
  }),
  'choose-Board-Supply': ({ title: [name] }) => ({
    title: html`${phrases.SupplyOf} <span id="boardNameSupply">${name}</span>`,
    body: html`${radios('rblSupply', phrases.SuppliedFrom, [
      { value: 0, label: phrases.NoSupply, checked: true },
      { value: 1, label: phrases.SupplyOfTheJob },
      { value: 2, label: phrases.AnotherBoard },
      { value: 3, label: phrases.OtherSupplyDetails },
    ])}
      <div id="rblSupply0"></div>
      <div id="rblSupply1" class="hide">${fields(listField('ddl-main-supply-focus', phrases.SupplyOfTheJob))}</div>
      <div id="rblSupply2" class="hide">${fields(
        listField('supply-board-id-focus', phrases.FeedingBoard),
        listField('supply-circuit-id-focus', phrases.FeedingCircuit),
      )}</div>
      <div id="rblSupply3" class="hide"><p>${phrases.BoardThatSupplies} <span id="boardNameFed">${name}</span></p>
        ${fields(feedingCircuit('supply-'))}</div>`,
    buttons: html`${mainButton(buttonText.csSave, 'change-board-supply-submit')}${cancel()}`,
  }),
  'set-board-display-order': () => ({
    title: modalText.setBoardDisplayOrderTitle,
    body: html`<div id="board-display-order"></div>`,
    buttons: html`${mainButton(buttonText.csSave, 'set-brd-display-order')}${cancel('cancel-search-phrase-modal', 'btn1')}`,
  }),
  'change-supply-modal': () => ({
    title: html`${phrases.BoardThatSupplies} <span id="boardNameFed"></span>`,
    body: fields(feedingCircuit('supplycg-')),
    buttons: html`${mainButton(buttonText.create, 'change-supply-submit')}${cancel()}`,
  }),
  'new-supply-modal': () => ({
    title: phrases.NewSupply,
    body: fields(textField('name-focus', phrases.SupplyName)),
    buttons: html`${mainButton(buttonText.create, 'new-supply-submit')}${cancel()}`,
    focus: 'name-focus',
  }),
} satisfies Dialogs
