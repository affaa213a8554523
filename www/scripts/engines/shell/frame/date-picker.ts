import { html } from '#base'
import { csDateSaveCall } from '#config'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { asks } from '../asks.ts'

/** Dates are typed as dd/mm/yyyy; the button beside the field opens the device's own calendar. */
const wired = new WeakSet<Element>()
const firstYear = 1950
const yearsAhead = 10

let calendar: HTMLInputElement | undefined
let field: HTMLInputElement | undefined

export function addDateButtons(): void {
  for (const input of document.querySelectorAll('input.date, input.date-filter')) {
    if (wired.has(input)) continue
    wired.add(input)
    input.insertAdjacentHTML(
      'afterend',
      `${html`<button type="button" class="icon-btn open-calendar" title="${phrases.ChooseDate}"><i class="icon-calendar"></i></button>`}`,
    )
  }
}

const toISO = (text: string): string => text.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1')
const fromISO = (text: string): string => text.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$3/$2/$1')

export function openCalendar(button: HTMLElement): void {
  const input = button.previousElementSibling
  if (!(input instanceof HTMLInputElement) || input.disabled) return
  calendar ??= makeCalendar()
  field = input
  const lastYear = Math.max(2025, new Date().getFullYear() + yearsAhead)
  const ranged = input.matches('.date')
  calendar.min = ranged ? `${firstYear}-01-01` : ''
  calendar.max = ranged ? `${lastYear}-12-31` : ''
  calendar.value = /^\d/.test(input.value) ? toISO(input.value) : ''
  // The calendar opens where its own field stands.
  button.after(calendar)
  calendar.showPicker()
}

function makeCalendar(): HTMLInputElement {
  const made = Object.assign(document.createElement('input'), { type: 'date', className: 'calendar', tabIndex: -1 })
  made.ariaHidden = 'true'
  made.addEventListener('change', (event) => {
    event.stopPropagation()
    if (field) take(field, fromISO(made.value), event)
  })
  return made
}

function take(input: HTMLInputElement, date: string, event: Event): void {
  input.value = date
  for (const other of input.closest('div')?.querySelectorAll<HTMLInputElement>('.datepickeralt') ?? [])
    other.value = date
  if (input.matches('.date-filter')) void asks.filterJobsList(getLocalStore('currentBlock'))
  // Other dates that narrow a search belong to no record.
  else if (input.matches('.saveControl')) void asks.saveControlByClass(input, event, csDateSaveCall)
}
