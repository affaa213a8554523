import { html, type Markup, raw } from '#base'
import { phrases } from '#texts'
import { type OptionList, optionsOf } from '../options.ts'
import { drawButtons } from './buttons.ts'
import { type Control, layout } from './control.ts'
import type { Field, Width } from './field.ts'
import { applies } from './job-types.ts'
import { justify } from './justify.ts'
import { type Kind, kindOf, labelOf } from './kinds.ts'
import type { Form, Part } from './part.ts'
import { documentControl, pictureControl } from './uploads.ts'

const classes = (...names: (string | readonly string[] | false | undefined)[]): string =>
  names.flat().filter(Boolean).join(' ')
const hint = (field: Field): string => (field.hint ? phrases[field.hint] : ' ')
const saved = (field: Field, ...more: (string | false | undefined)[]): string =>
  classes(!field.unbound && 'saveControl', field.must && 'noBlank', field.marks, ...more)

const blank = html`<option value=""></option>`
const options = (list: OptionList): Markup[] =>
  optionsOf(list).map(({ value, text }) => html`<option value="${value}">${text}</option>`)

const input = (control: Control, type: string, ...marks: string[]): Markup =>
  html`<input type="${type}"${keyboard(control.field)} id='${control.id}' class='${saved(control.field, ...marks)}' placeholder="${hint(control.field)}"${control.field.max && html` maxlength="${control.field.max}"`}>`

/** What has a unit is a quantity. */
function keyboard(field: Field): Markup | undefined {
  const keys = field.keys ?? ('text' in field && field.unit ? 'decimal' : undefined)
  return keys && html` inputmode="${keys}"`
}

const choice = (box: Markup, text: string): Markup => html`<label class="choice">${box}${text}</label>`

/** The id stands in single quotes and the unit in a span after the control: the renderer looks for both. */
const draw: Record<Kind, (control: Control) => Markup> = {
  text: (control) => input(control, 'text'),
  number: (control) => input(control, 'text'),
  area: ({ id, field }) =>
    html`<textarea id='${id}' class='${saved(field)}' rows="3" placeholder="${hint(field)}"></textarea>`,
  date: (control) =>
    html`${input(control, 'text', 'date')}<input type="hidden" id='${control.id}*dpa' class="datepickeralt">`,
  tick: ({ id, field }) => html`<input type="checkbox" id='${id}' class='${saved(field)}'>`,
  list: ({ id, field }) =>
    html`<select id='${id}' class='${saved(field)}'>${'list' in field && [field.full ? '' : blank, options(field.of), field.other && other()]}</select>`,
  filled: ({ id, name, field }) =>
    html`<select id='${id}' class='${saved(field, 'whitetext')}'>${blank}</select>${showAll(name)}`,
  outcome: ({ id, field }) =>
    html`<span class="outcome"><select id='${id}' class='${saved(field)}'>${blank}${options('outcomes')}</select></span>`,
  radio: ({ id, field }) =>
    html`<div class="${classes('radios', field.marks)}" id='${id}' role="radiogroup" aria-label="${phrases[labelOf(field)]}">${
      'radio' in field &&
      optionsOf(field.of).map(({ value, text }, i) =>
        choice(html`<input type="radio" name='${id}' id='${id}*${i}' class="saveControl" value="${value}">`, text),
      )
    }</div>`,
  ticks: ({ id, name, field }) =>
    html`<div class="${classes('radios', field.marks)}" role="group" aria-label="${phrases[labelOf(field)]}">${
      'ticks' in field &&
      optionsOf(field.of).map(({ text }, i) =>
        choice(html`<input type="checkbox" id='${i === 0 ? id : `${id}${i}`}' class="saveControl ${name}">`, text),
      )
    }</div>`,
  image: ({ id, field }) => pictureControl(id, phrases[labelOf(field)]),
  file: ({ id, field }) => documentControl(id, phrases[labelOf(field)], classes('uneditable-input', field.marks)),
  hidden: ({ id, field }) => html`<input type="hidden" id='${id}' class='${saved(field)}'>`,
  shown: ({ id, field }) =>
    html`<input type="text" id='${id}' class="${classes('uneditable-input', field.marks)}" readonly tabindex="-1">`,
}

const other = (): Markup => html`<option class="other" value="">${phrases.OtherValue}</option>`

/** Beside a list of instruments: show those of every kind and holder. The class names the list's kind of test. */
function showAll(name: string): Markup | undefined {
  const kind = name.match(/TI(?:Cont|InsRes|Loop|RCD|Electrode|Other)/)?.[0]
  return kind
    ? choice(html`<input type="checkbox" class="jsShowAllTI ${kind}">`, phrases.ShowAllInstruments)
    : undefined
}

const hasOwnLabel = (kind: Kind): boolean => kind === 'radio' || kind === 'ticks'

function box(control: Control, width: Width): Markup {
  const { field, id } = control
  const kind = kindOf(field)
  const label = phrases[labelOf(field)]
  const look = `control-group w${width}${isShort(field) ? ' short' : ''}`
  if (kind === 'tick') return html`<div class="${look}">${choice(draw.tick(control), label)}</div>`
  // The heading of its part names a picture.
  if (kind === 'image') return html`<div class="${look}"><div class="controls">${draw.image(control)}</div></div>`
  const unit = field.unitWord ? phrases[field.unitWord] : field.unit
  const caption = hasOwnLabel(kind)
    ? html`<span class="control-label">${label}</span>`
    : html`<label class="control-label" for='${id}'>${label}</label>`
  return html`<div class="${look}${kind === 'outcome' && ' verdict-box'}">${caption}<div class="controls">${draw[kind](control)}<span>${unit}</span>${drawButtons(field.buttons, field.pointer)}</div></div>`
}

const wide: Partial<Record<Kind, Width>> = { area: 12, ticks: 12, file: 12, image: 6 }
export const widthOf = (field: Field): Width => field.w ?? wide[kindOf(field)] ?? 4
/** Leaves room for a second box beside it on a phone: what was given little room, readings and dates. */
const isShort = (field: Field): boolean =>
  widthOf(field) === 3 || (widthOf(field) === 4 && (field.unit !== undefined || 'date' in field))

function drawPart(part: Part, all: Control[], jobType: number, block: number): Markup {
  const hidden = all.filter(({ field }) => 'hidden' in field)
  const controls = all.filter((control) => !hidden.includes(control))
  const widths = justify(controls.map(({ field }) => widthOf(field)))
  // A rule finds a marked heading by one word of its id; the other words keep ids apart.
  const titleId = part.titleId ?? (part.marks && `${part.marks} part${block}${part.title}`)
  const title =
    part.title && html`<h3 class="part-title"${titleId && html` id="${titleId}"`}>${raw(phrases[part.title])}</h3>`
  const content = html`${title}${part.note && html`<p class="part-note">${phrases[part.note]}</p>`}${
    part.help && applies(part.help, jobType) && raw(phrases[part.help.text])
  }${
    controls.length > 0 &&
    html`<div class="fields">${controls.map((control, i) => box(control, widths[i] as Width))}</div>`
  }${hidden.map(draw.hidden)}${part.extra?.(jobType, block)}`
  // What is hidden is the parent of the heading, so such a part gets a parent of its own.
  return titleId || part.id ? html`<section${part.id && html` id="${part.id}"`}>${content}</section>` : content
}

/** The markup of a form for a job type; empty when the job type shows none of its fields. */
export const formMarkup = (block: number, form: Form, jobType: number): Markup =>
  html`${layout(block, form).map(({ part, controls }) => {
    const shown = applies(part, jobType) ? controls.filter(({ field }) => applies(field, jobType)) : []
    const drawn = shown.length > 0 || (part.extra && applies(part, jobType))
    return drawn && drawPart(part, shown, jobType, block)
  })}`
