/** Readings of a ring final circuit on its form: the value and the flag that the ring is open are stored together. */
import { forgetTyped, isFault, ringFaults, storedText } from '#forms'
import { clearMarker, editcircuitLocal } from '#records'
import { getDetailsInputID } from '#shell'
import { getLocalStore } from '#store'

const inputOf = (field: string): HTMLInputElement | null =>
  document.getElementById(getDetailsInputID(`*${field}*`)) as HTMLInputElement | null

const store = (values: Record<string, unknown>): Promise<unknown> =>
  // The store itself has told the user when the device kept nothing.
  editcircuitLocal(getLocalStore('circuitID'), values).catch(() => undefined)

export async function saveRingReading(control: { id: string; value: string }, field: string): Promise<void> {
  const flag = ringFaults[field] as string
  const checked = isFault(control.value)
  const box = inputOf(flag)
  if (box) box.checked = checked
  const isStored = await store({ [field]: storedText(control.value.trim() && control.value), [flag]: checked })
  if (isStored) forgetTyped(control.id)
}

/** What a ticked or cleared fault box makes of the reading; nothing leaves a measured value as it is. */
function readingAfterBox(checked: boolean, reading: string): string | undefined {
  if (!reading) return checked ? 'X' : clearMarker
  return isFault(reading) && !checked ? clearMarker : undefined
}

export async function saveFaultBox(box: HTMLInputElement, flag: string): Promise<void> {
  const field = Object.keys(ringFaults).find((reading) => ringFaults[reading] === flag) as string
  const input = inputOf(field)
  const value = readingAfterBox(box.checked, input?.value ?? '')
  if (input) input.value = box.checked ? 'X' : ''
  await store({ ...(value !== undefined && { [field]: value }), [flag]: box.checked })
}
