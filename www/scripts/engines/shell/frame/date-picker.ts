import { html, raw } from '#base'
import { csDateSaveCall } from '#config'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { asks } from '../asks.ts'

const wired = new WeakSet<Element>()
const firstYear = 1950
const yearsAhead = 10

/**
 * Dates are typed as dd/mm/yyyy; the button beside the field opens the device's own calendar. It opens at the date field
 * that lies over the button. An iPhone opens it by a tap on that field only.
 */
export function addDateButtons(): void {
  const lastYear = Math.max(2025, new Date().getFullYear() + yearsAhead)
  const range = raw(`min="${firstYear}-01-01" max="${lastYear}-12-31"`)
  for (const input of document.querySelectorAll<HTMLInputElement>('input.date, input.date-filter')) {
    if (wired.has(input)) continue
    wired.add(input)
    input.insertAdjacentHTML(
      'afterend',
      `${html`<span class="choose-date"><button type="button" class="icon-btn open-calendar" title="${phrases.ChooseDate}"><i class="icon-calendar"></i></button>
        <input type="date" class="calendar" tabindex="-1" aria-hidden="true" ${input.matches('.date') && range}></span>`}`,
    )
    const calendar = input.nextElementSibling?.lastElementChild as HTMLInputElement
    calendar.addEventListener('pointerdown', () => showDate(calendar, input))
    calendar.addEventListener('change', (event) => {
      event.stopPropagation()
      take(input, fromISO(calendar.value), event)
    })
  }
}

const toISO = (text: string): string => text.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1')
const fromISO = (text: string): string => text.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$3/$2/$1')

function showDate(calendar: HTMLInputElement, { value }: HTMLInputElement): void {
  calendar.value = /^\d/.test(value) ? toISO(value) : ''
}

export function openCalendar(button: HTMLElement): void {
  const calendar = button.nextElementSibling as HTMLInputElement
  const input = button.parentElement?.previousElementSibling as HTMLInputElement
  if (input.disabled) return
  showDate(calendar, input)
  calendar.showPicker()
}

function take(input: HTMLInputElement, date: string, event: Event): void {
  input.value = date
  for (const other of input.closest('div')?.querySelectorAll<HTMLInputElement>('.datepickeralt') ?? [])
    other.value = date
  if (input.matches('.date-filter')) void asks.filterJobsList(getLocalStore('currentBlock'))
  // Other dates that narrow a search belong to no record.
  else if (input.matches('.saveControl')) void asks.saveControlByClass(input, event, csDateSaveCall)
}
