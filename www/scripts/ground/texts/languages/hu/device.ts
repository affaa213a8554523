/*
 * Provides the Hungarian messages for a change that could not be saved on the device, one for
 * storage that is full and one for storage that cannot be written until the page is reloaded.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both messages say that the last change was lost, so they fit only a failed save. The order of
 * the advice matters: free space or reload first, then type the change again, since retyping
 * before the cause is gone would not get it saved.
 */
export const device: Texts['device'] = {
  DeviceStorageFull:
    'Ezen az eszközön nincs több szabad tárhely, ezért az utolsó módosítás mentése nem történt meg. Szabadítson fel helyet, majd írja be újra a módosítást.',
  DeviceStorageClosed:
    'Az utolsó módosítást nem sikerült ezen az eszközön menteni. Töltse be újra az oldalt, majd írja be újra a módosítást.',
}
