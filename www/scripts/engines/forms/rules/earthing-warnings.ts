import { partOf } from '#base'
import { displayAlertMessage } from '#shell'
import { csOKButton, errAlert } from '#texts'
import { valueIn } from '../entry-types.ts'

type Warning = 'csAlertTNSandTNCS' | 'csAlertTNC' | 'csAlertIT'

const system = (name: string): string => `EarthSystem${name}`

/** What to tell about a system that was just ticked, given those that are ticked besides. */
export function earthingWarning(ticked: string, others: readonly string[]): Warning | undefined {
  const has = (name: string): boolean => others.some((other) => other.endsWith(system(name)))
  const is = (name: string): boolean => ticked.endsWith(system(name))
  if ((is('TNS') && has('TNCS')) || (is('TNCS') && has('TNS'))) return 'csAlertTNSandTNCS'
  if (is('TNC')) return 'csAlertTNC'
  return is('IT') ? 'csAlertIT' : undefined
}

const tell = (sTitleSpn: string, sMessage: string): unknown =>
  displayAlertMessage({ sTitleSpn, sMessage, sButton: csOKButton })

/** Warns about systems that are rare or exclude each other. The tick stays as it is. */
export function checkEarthSystem(box: HTMLInputElement): void {
  if (!box.checked) return
  const fieldOf = ({ id }: Element): string => partOf(id, 'field') ?? ''
  const others = [...document.querySelectorAll<HTMLInputElement>('.jsEarthSystem')]
    .filter((other) => other !== box && other.checked)
    .map(fieldOf)
  const warning = earthingWarning(fieldOf(box), others)
  if (warning) tell(errAlert.csAlertTitleWarning, errAlert[warning])
}

/** Without earlier records the regulation asks for more. */
export function checkRecordsAvailable(list: HTMLElement): void {
  if (valueIn(list) === 'No') tell(errAlert.csAlertTitleRegulation651_1, errAlert.csAlertRecordsAvailable)
}
