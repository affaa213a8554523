/*
 * Holds the Portuguese messages for a change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both messages say the last change is lost and must be entered again, but the remedy before that
 * differs: free some space, or reload the page.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Este dispositivo não tem espaço livre, pelo que a sua última alteração não foi guardada. Liberte espaço e introduza a alteração novamente.',
  DeviceStorageClosed:
    'Não foi possível guardar a sua última alteração neste dispositivo. Recarregue a página e introduza a alteração novamente.',
}
