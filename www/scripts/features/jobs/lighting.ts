/** The classification of an emergency-lighting system, shown beside the fields that it is made of. */
import { displayAlertMessage } from '#shell'
import { csOKButton, errAlert } from '#texts'

const facilities = [
  ['lightingFacilityTestDevice', 'A'],
  ['lightingFacilityRemoteRest', 'B'],
  ['lightingFacilityInhibiting', 'C'],
  ['lightingFacilityTALuminaire', 'D'],
  ['lightingFacilityNRLamp', 'E'],
  ['lightingFacilityAutoTest', 'F'],
  ['lightingFacilityIllSign', 'G'],
] as const

/** More do not fit into the code. */
const mostFacilities = 4

interface Control {
  id: string
  value: string
  checked?: boolean
}

/** System, mode, facilities and duration, as far as they are known: "X-1-AB-180". */
export function lightingCode(controls: readonly Control[]): string {
  const given = (field: string): string => controls.findLast(({ id }) => id.includes(field))?.value ?? ''
  const letters = controls
    .filter(({ checked }) => checked)
    .map(({ id }) => facilities.find(([field]) => id.includes(field))?.[1] ?? '')
  const parts = [given('lightingSystemType'), given('lightingModeOfOperation'), letters.join('')]
  return [...parts, given('lightingDuration')].filter((part) => part !== '').join('-')
}

export function lightingCreateCode(): void {
  const place = document.querySelector('.lgtCode')
  if (place) place.textContent = lightingCode([...document.querySelectorAll<HTMLInputElement>('.jsLgt')])
}

export function lightingCheckFacilities(box: HTMLInputElement): void {
  if (!box.checked || document.querySelectorAll('.jsLgtFacility:checked').length <= mostFacilities) return
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: errAlert.csAlert4Facilities,
    sButton: csOKButton,
  })
  box.checked = false
  // The tick was stored already.
  box.dispatchEvent(new Event('change', { bubbles: true }))
}
