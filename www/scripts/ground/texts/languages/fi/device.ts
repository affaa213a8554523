/*
 * Finnish messages for two failed saves on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Full storage needs space freed first; closed storage needs a reload.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Tällä laitteella ei ole enää tallennustilaa, joten viimeisin muutoksesi ei tallentunut. Vapauta tilaa ja tee muutos uudelleen.',
  DeviceStorageClosed:
    'Viimeisintä muutostasi ei voitu tallentaa tälle laitteelle. Lataa sivu uudelleen ja tee muutos uudelleen.',
}
