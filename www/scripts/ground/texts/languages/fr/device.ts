/*
 * Supplies the two French messages for a change that the device could not store.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both texts say the last change is lost and must be typed again, so they fit only after a failed
 * write. The remedy differs: free some space, or reload the page.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    "Cet appareil n'a plus d'espace de stockage, votre dernière modification n'a donc pas été enregistrée. Libérez de l'espace, puis saisissez à nouveau la modification.",
  DeviceStorageClosed:
    "Votre dernière modification n'a pas pu être enregistrée sur cet appareil. Rechargez la page, puis saisissez à nouveau la modification.",
}
