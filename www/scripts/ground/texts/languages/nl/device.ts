/*
 * Supplies the two Dutch messages for a change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The remedies differ: free up space when storage is full, reload the page when it is closed. Both
 * end by asking for the change again, since it was not kept.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Dit apparaat heeft geen opslagruimte meer, dus uw laatste wijziging is niet opgeslagen. Maak ruimte vrij en voer de wijziging daarna opnieuw in.',
  DeviceStorageClosed:
    'Uw laatste wijziging kon niet op dit apparaat worden opgeslagen. Laad de pagina opnieuw en voer de wijziging daarna nogmaals in.',
}
