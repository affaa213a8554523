/*
 * German messages for a change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both messages say the last change is lost and must be entered again, but the remedy differs:
 * free some space when storage is full, reload the page when it is closed.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Der Speicher dieses Geräts ist voll. Ihre letzte Änderung wurde nicht gespeichert. Geben Sie Speicherplatz frei und geben Sie die Änderung noch einmal ein.',
  DeviceStorageClosed:
    'Ihre letzte Änderung konnte auf diesem Gerät nicht gespeichert werden. Laden Sie die Seite neu und geben Sie die Änderung noch einmal ein.',
}
