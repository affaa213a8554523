/** The tests of a group in its editor. Each line is a stored test, or the template from which one would be made. */
import { controlId, decodeHTML, html, type Markup } from '#base'
import { blockID, tableIdent } from '#config'
import type { MasterCompanyAtomicTest } from '#records'
import { phrases } from '#texts'
import { box, iconButton } from '../page/controls.ts'
import { isInUse } from '../results/document.ts'
import { limitWords, nameOf, settingOf } from '../results/labels.ts'
import { hasLimit, isAt180 } from '../results/rows.ts'
import { isOfTemplate, leakageLimits, type Template, templateAtomicTestsByClass } from './templates.ts'

function line(template: Template, templateNo: number, row: number, test?: MasterCompanyAtomicTest): Markup {
  const { kind, settings, values } = template
  type Field = keyof typeof values
  const idOf = (field: string, entry: number): string =>
    controlId({
      updateRow: row,
      table: tableIdent.ciCompanyAtomicTestTable,
      field,
      entry,
      block: blockID.iPATTestGroupAtomicTests,
      sequence: templateNo,
      record: test?.companyAtomicTestID,
    })
  const storedIn = (field: Field): string => decodeHTML(String((test ?? values)[field] ?? ''))

  const list = (field: Field, label: string, offered: readonly string[], textOf: (value: string) => string): Markup => {
    const [id, value] = [idOf(field, 3), storedIn(field)]
    const options = (offered.includes(value) ? offered : [value, ...offered]).map(
      (each) => html`<option value="${each}" ${each === value && 'selected'}>${textOf(each)}</option>`,
    )
    return box(id, label, 'w3 short', html`<select id="${id}" class="saveControl">${options}</select>`)
  }
  const figure = (field: Field, label: string, unit: string, button?: Markup | undefined): Markup => {
    const id = idOf(field, 0)
    return box(
      id,
      label,
      'w3 short',
      html`<input type="text" id="${id}" class="saveControl input-with-keyboard" inputmode="decimal" maxlength="12" autocomplete="off" value="${storedIn(field)}"><span>${unit}</span>${button}`,
      button && 'input-with-button',
    )
  }

  const limit = `${phrases.PATLimit}, ${limitWords(kind)}`
  const name = nameOf(kind, isAt180(values.testSubtype))
  return html`<div class="atomicTest flex" role="group" aria-label="${name}">
    <label class="choice designview-col-button"><input type="checkbox" id="${idOf('statusCode', 6)}" class="saveControl" ${test && isInUse(test) && 'checked'}> <b>${name}</b></label>
    <div class="fields">
      ${settings.length > 0 && list('testSubtype', phrases.PATSetting, settings, settingOf)}
      ${
        kind.atomicTestType === 'LEAKAGE'
          ? list('testLimit', limit, leakageLimits, (value) => `${value} ${kind.unit}`)
          : hasLimit(kind) &&
            figure(
              'testLimit',
              limit,
              kind.unit,
              kind.dependsOnCable &&
                iconButton('JsPATCableCalc', 'calculator', phrases.ResistanceOfTheLead, String(row)),
            )
      }
      ${figure('duration', phrases.csDuration, 's')}${figure('repetition', phrases.PATRepetitions, '×')}
    </div></div>`
}

/** Tests that are switched on all show, also two of a kind: none may judge an appliance unseen. */
export function designView(assetClass: string, tests: readonly MasterCompanyAtomicTest[]): Markup {
  const lines = templateAtomicTestsByClass(assetClass).flatMap((template, templateNo) => {
    const own = tests.filter((test) => isOfTemplate(test, template))
    const shown = own.some(isInUse) ? own.filter(isInUse) : [own[0]]
    return shown.map((test) => ({ template, templateNo, test }))
  })
  return html`<h3 class="part-title">${phrases.PATTestsOfGroup}</h3>
    ${lines.length === 0 && html`<p class="well">${phrases.PATChooseClassOfGroup}</p>`}
    ${lines.map(({ template, templateNo, test }, i) => line(template, templateNo, i + 1, test))}`
}
