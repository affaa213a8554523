import { type Content, html, stored } from '#base'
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
  tick,
} from '#shell'
import { getLocalStore } from '#store'
import { buttonText, modalText, phrases } from '#texts'
import { hasStrings } from './strings.ts'

/** "New circuit for DB2" */
const forBoard = (title: string) => {
  const board = getLocalStore('boardName')
  return board ? html`${title} ${modalText.newCctTitleForBrd} ${stored(board)}` : html`${title}`
}

/** What the dialogs call the circuits of the open board, and the board. */
const words = () =>
  hasStrings()
    ? {
        add: modalText.newCctTitleAddCctSolar,
        later: phrases.AddTheStringsLater,
        copy: phrases.CopyTheStringsOfAnotherUnit,
        batch: modalText.newCctTitleAddCctSolar,
        count: phrases.NumberOfStrings,
        board: phrases.Unit,
        open: phrases.OpenTheUnit,
        one: phrases.NewString,
        number: phrases.StringNumber,
        fromBoard: phrases.CopyFromUnit,
        fromCircuit: phrases.CopyFromString,
      }
    : {
        add: modalText.newCctTitleAddCct,
        later: phrases.AddTheCircuitsLater,
        copy: phrases.CopyTheCircuitsOfAnotherBoard,
        batch: phrases.AddSinglePhaseCircuits,
        count: phrases.NumberOfCircuits,
        board: phrases.Board,
        open: phrases.OpenTheBoard,
        one: modalText.newCctTitle,
        number: phrases.CircuitNumber,
        fromBoard: phrases.CopyFromBoard,
        fromCircuit: phrases.CopyFromCircuit,
      }

/** A string has no phase and no RCD. */
const notOfStrings = (): string => (hasStrings() ? 'hide' : '')

const batch = (phases: number, layout: Content = '') =>
  html`${fields(
    listField(`circuit-no-${phases}phase-focus-batch`, words().count, [], { width: 6 }),
    listField(`circuit-type-${phases}phase-focus-batch`, phrases.Template, [], { width: 6 }),
  )}${layout}`

const phaseLayout = (phases: number, across: string) =>
  radios(`rblPhasePercircuit${phases}`, phrases.PhasesOfEachCircuit, [
    { value: 0, label: phrases.OneCircuitOnEachPhase, checked: true },
    { value: 1, label: across },
  ])

/** The texts themselves belong to the feature that writes them; the values are its keys. */
const spareWays = (): Choice[] =>
  [phrases.Blank, '--', 'N/A', 'N/V', 'LIM'].map((label, value) => ({ value, label, input: 'circuit-spare-way-radio' }))

/** By kind of default: its label and what it offers. */
const circuitDefaults = () =>
  [
    listField('circuit-0-focus', phrases.TestVoltage, [blank, ...optionsOf('insulationVoltages')], { after: 'V' }),
    textField('circuit-1-focus', phrases.LineToLine, { after: 'MΩ', boxClass: 'set-phase-phase' }),
    textField('circuit-2-focus', phrases.LineToNeutral, { after: 'MΩ' }),
    textField('circuit-3-focus', phrases.LineToEarth, { after: 'MΩ' }),
    listField('circuit-4-focus', phrases.PolarityConfirmed, [blank, ...optionsOf('checks')]),
    listField('circuit-5-focus', phrases.AFDD, [blank, ...optionsOf('yesNoNA')]),
  ] as const

const rcdDefaults = () =>
  [
    listField('rcd-1-focus', phrases.ResidualCurrent, [blank, ...optionsOf('residualCurrents')], { after: 'mA' }),
    listField('rcd-2-focus', phrases.Poles, [blank, ...optionsOf('poles')]),
    textField('rcd-3-focus', phrases.TripTimeHalf, { after: 'ms' }),
    listField('rcd-4-focus', phrases.RCDTestButton, [blank, ...optionsOf('testButton')]),
  ] as const

export const dialogs = {
  'new-multiple-circuit-modal': () => ({
    title: forBoard(words().add),
    close: 'cancel-board-button',
    body: html`${radios('rblcircuit', '', [
      { value: 0, label: words().later, checked: true, after: html`<div id="rblcircuit0"></div>` },
      {
        value: 1,
        label: words().copy,
        after: html`<div id="rblcircuit1" class="hide">${fields(listField('copy-board-id-focus', words().board))}</div>`,
      },
      {
        value: 2,
        label: phrases.AddThreePhaseCircuits,
        after: html`<div id="rblcircuit2" class="hide">${batch(3, phaseLayout(3, phrases.OneCircuitAcrossAllThreePhases))}</div>`,
      },
      {
        value: 3,
        label: phrases.AddTwoPhaseCircuits,
        after: html`<div id="rblcircuit3" class="hide">${batch(2, phaseLayout(2, phrases.OneCircuitAcrossBothPhases))}
            ${fields(
              listField('circuit-phase-2phase1-focus-batch', phrases.FirstPhase, plain('L1', 'L2', 'L3'), { width: 6 }),
              listField('circuit-phase-2phase2-focus-batch', phrases.SecondPhase, plain('L1', 'L2', 'L3'), {
                width: 6,
              }),
            )}</div>`,
      },
      {
        value: 4,
        label: words().batch,
        after: html`<div id="rblcircuit4" class="hide">${batch(1)}${fields(
          listField('circuit-phase-1phase-focus-batch', phrases.Phase, [blank, ...plain('L1', 'L2', 'L3')], {
            boxClass: notOfStrings(),
          }),
        )}</div>`,
      },
      { value: 5, label: words().open, after: html`<div id="rblcircuit5"></div>` },
    ])}`,
    buttons: html`${mainButton(buttonText.done, 'new-circuits-submit')}${cancel('cancel-circuit-button')}`,
  }),
  'new-circuit-modal': () => ({
    title: forBoard(words().one),
    close: 'cancel-circuit-button',
    body: html`<div id="circuit-status-msg" class="well hide" role="status"></div>
      ${fields(
        listField('circuit-no-focus', words().number, [], { width: 6 }),
        listField('circuit-phase-focus', phrases.Phase, [blank, ...optionsOf('circuitPhases')], {
          width: 6,
          boxClass: notOfStrings(),
        }),
        listField('copy-cct-board-id-focus', words().fromBoard, [], { boxClass: 'copy-cct-board hide' }),
        listField('copy-circuit-id-focus', words().fromCircuit),
        listField('circuit-default-focus', phrases.Template),
        listField('select-rcd-id-focus', phrases.ProtectedByRCD, [], { boxClass: notOfStrings() }),
      )}`,
    buttons: html`${mainButton(buttonText.done, 'new-circuit-submit')}${cancel('cancel-circuit-button')}`,
    focus: 'circuit-no-focus',
  }),
  'new-circuit-default-modal': () => ({
    title: modalText.newCctDefTitle,
    close: 'cancel-circuit-default-button',
    body: html`${fields(textField('circuit-default-name-focus', phrases.TemplateName))}
      ${tick('circuitForSpareWayCheckbox', phrases.TemplateForASpareWay)}
      ${radios('circuit-spare-way', phrases.FillTheFieldsOfASpareWayWith, spareWays(), '')}`,
    buttons: html`${mainButton(buttonText.saveChanges, 'new-circuit-default-submit')}${cancel('cancel-circuit-default-button')}`,
    focus: 'circuit-default-name-focus',
  }),
  'set-circuit-default-modal': () => ({
    title: modalText.setCctDefTitle,
    close: 'cancel-set-circuit-default-button',
    body: fields(circuitDefaults()),
    buttons: html`${mainButton(buttonText.saveChanges, 'set-circuit-default-submit')}${cancel('cancel-set-circuit-default-button')}`,
  }),
  'set-rcd-default-modal': () => ({
    title: modalText.RCDDefTitle,
    close: 'cancel-set-rcd-default-button',
    body: fields(rcdDefaults()),
    buttons: html`${mainButton(buttonText.saveChanges, 'set-rcd-default-submit')}${cancel('cancel-set-rcd-default-button')}`,
  }),
} satisfies Dialogs
