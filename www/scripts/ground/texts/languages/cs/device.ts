/*
 * Czech messages for a last change that could not be stored on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Each message puts the cure first, freeing space or reloading, because re-entering the change
 * before that would fail again.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'V tomto zařízení už není volné místo, proto se vaše poslední změna neuložila. Uvolněte místo a potom změnu zadejte znovu.',
  DeviceStorageClosed:
    'Vaši poslední změnu se v tomto zařízení nepodařilo uložit. Načtěte stránku znovu a potom změnu zadejte znovu.',
}
