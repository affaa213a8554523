/*
 * Gives the Norwegian notices for a change this device could not store: both ask for it to be
 * entered again, after freeing space or reloading.
 */
import type { Texts } from '../../dictionary.ts'

export const device: Texts['device'] = {
  DeviceStorageFull:
    'Denne enheten har ikke mer lagringsplass, så den siste endringen din er ikke lagret. Frigjør plass, og legg inn endringen på nytt.',
  DeviceStorageClosed:
    'Den siste endringen din kunne ikke lagres på denne enheten. Last inn siden på nytt, og legg inn endringen igjen.',
}
