import { blockID, sinstallationType } from '../../config/index.ts'
import { jobTypeHas } from '../../screens/index.ts'
import { displayAlertMessage } from '../../shell/index.ts'
import { csOKButton, errAlert } from '../../texts/index.ts'
import { partOf } from '../control-id.ts'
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

const newInstallation = 'New installation'
const previousInspection = (): HTMLElement | null => document.getElementById(`JsPlaceHolder${blockID.iPrevInspDetails}`)

/** A new installation has no previous inspection. */
export function ddlInstTypeChange(list: HTMLElement): void {
  previousInspection()?.classList.toggle('hide', valueIn(list) === newInstallation)
}

export function showHidePreviousInspection(): void {
  const list = document.getElementById(sinstallationType)
  const isNew = jobTypeHas('bJobTypeInstallation') && list !== null && valueIn(list) === newInstallation
  previousInspection()?.classList.toggle('hide', isNew)
}
