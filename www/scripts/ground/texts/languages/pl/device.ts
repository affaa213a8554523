/*
 * Polish messages for a last change that the device could not store.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both ask for the change to be entered again, since it was not kept.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Na tym urządzeniu nie ma już wolnego miejsca, więc ostatnia zmiana nie została zapisana. Zwolnij trochę miejsca i wprowadź zmianę ponownie.',
  DeviceStorageClosed:
    'Ostatniej zmiany nie udało się zapisać na tym urządzeniu. Odśwież stronę i wprowadź zmianę ponownie.',
}
