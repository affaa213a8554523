import type { Texts } from '../../dictionary.ts'

export const device: Texts['device'] = {
  DeviceStorageFull:
    'V tomto zariadení už nie je voľné miesto, preto sa vaša posledná zmena neuložila. Uvoľnite miesto a potom zmenu zadajte znova.',
  DeviceStorageClosed:
    'Vašu poslednú zmenu sa v tomto zariadení nepodarilo uložiť. Obnovte stránku a potom zmenu zadajte znova.',
}
