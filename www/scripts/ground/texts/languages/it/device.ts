/*
 * Holds the two Italian messages for a change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both texts say that the last change was lost and must be entered again; they differ in the step
 * before that, which is freeing space when storage is full and reloading the page otherwise.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    "Su questo dispositivo non c'è più spazio di memoria, quindi la tua ultima modifica non è stata salvata. Libera spazio, poi inserisci di nuovo la modifica.",
  DeviceStorageClosed:
    'Non è stato possibile salvare la tua ultima modifica su questo dispositivo. Ricarica la pagina, poi inserisci di nuovo la modifica.',
}
