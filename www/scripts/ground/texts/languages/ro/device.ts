/*
 * Two Romanian messages for a change that could not be stored on the device; both ask the user to
 * enter it again.
 */
import type { Texts } from '../../dictionary.ts'

export const device: Texts['device'] = {
  DeviceStorageFull:
    'Pe acest dispozitiv nu mai este spațiu de stocare, așa că ultima modificare nu a fost salvată. Eliberați spațiu, apoi introduceți modificarea din nou.',
  DeviceStorageClosed:
    'Ultima modificare nu a putut fi salvată pe acest dispozitiv. Reîncărcați pagina, apoi introduceți modificarea din nou.',
}
