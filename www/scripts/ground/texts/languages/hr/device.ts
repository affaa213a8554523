import type { Texts } from '../../dictionary.ts'

export const device: Texts['device'] = {
  DeviceStorageFull:
    'Na ovom uređaju nema više slobodne memorije, pa vaša posljednja izmjena nije spremljena. Oslobodite prostor i ponovno unesite izmjenu.',
  DeviceStorageClosed:
    'Vaša posljednja izmjena nije se mogla spremiti na ovaj uređaj. Ponovno učitajte stranicu i unesite izmjenu još jednom.',
}
