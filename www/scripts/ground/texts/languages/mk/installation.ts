/*
 * Supplies the Macedonian wording for adding, deleting and re-supplying parts of an installation.
 * The import is type-only, so the module loads nothing at run time and is plain data, checked by
 * the compiler against the shared text type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In the two RCD refusals {0} is what would get another supply board and {1} the circuit or
 * circuits whose RCD sits on the present supply circuit. Keep the singular and plural versions in
 * step: both tell the user to pick the empty entry as RCD first.
 */
export const installation: Texts['installation'] = {
  Adding: 'Се додава...',
  AddingCircuit: 'Се додава струен круг {0}',
  AddingSupply: 'Се додава напојување {0}',
  CircuitTemplateLinks: 'Врски на шаблонот за струен круг',
  CircuitUsesRCDAhead:
    'Не може да ја смените напојувачката табла за {0}, бидејќи струјниот круг {1} има RCD на сегашниот напојувачки струен круг. Прво изберете го празниот запис како негов RCD.',
  CircuitsUseRCDsAhead:
    'Не може да ја смените напојувачката табла за {0}, бидејќи струјните кругови {1} имаат RCD на сегашниот напојувачки струен круг. Прво изберете го празниот запис како нивни RCD.',
  Checking: 'Се проверува...',
  Deleting: 'Се брише...',
  ExportChart: 'Извези {0}',
  NothingWasChanged: 'Ова не можеше да се изврши и ништо не е променето. Обидете се повторно.',
  SetDefaults: 'Постави стандардни вредности',
  DeleteThisBoard: 'Избриши ја оваа табла',
  DeleteThisCircuit: 'Избриши го овој струен круг',
  DeleteThisString: 'Избриши го овој стринг',
  DeleteThisRCD: 'Избриши го овој RCD',
  OpenTheRCD: 'Отвори го RCD',
  AllKindsOfUnit: 'Сите видови единици',
  AllAreas: 'Сите подрачја',
}
