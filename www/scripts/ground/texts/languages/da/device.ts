/*
 * Holds two Danish messages for a latest change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both texts put the remedy before re-entering the change, since the unsaved input has to be typed
 * again.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Denne enhed har ikke mere lagerplads, så din seneste ændring er ikke gemt. Frigør plads, og indtast derefter ændringen igen.',
  DeviceStorageClosed:
    'Din seneste ændring kunne ikke gemmes på denne enhed. Indlæs siden igen, og indtast derefter ændringen igen.',
}
