/*
 * Provides the two Spanish messages for a change that could not be stored on the device, checked
 * against the device part of Texts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both texts say that the last change was not saved and must be entered again, but the remedy
 * differs: free some space when storage is full, reload the page otherwise. Swapping them would
 * send the user to a step that does not help.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'A este dispositivo no le queda espacio de almacenamiento, por lo que su último cambio no se ha guardado. Libere espacio e introduzca de nuevo el cambio.',
  DeviceStorageClosed:
    'No se ha podido guardar su último cambio en este dispositivo. Vuelva a cargar la página e introduzca de nuevo el cambio.',
}
