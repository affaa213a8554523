import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'Su cuenta todavía no está activa. Abra el enlace del correo electrónico que le hemos enviado y vuelva a iniciar sesión.',
  JobsOfAnotherUser:
    'No tiene conexión, y los trabajos de este dispositivo pertenecen a {0}. Necesita conexión para iniciar sesión con otro usuario.',
  JobsNotChangedYet:
    'La conexión se perdió antes de que llegaran sus trabajos, por lo que este dispositivo conserva los del último usuario. Vuelva a iniciar sesión cuando tenga conexión.',
  UnsentWorkOfLastUser:
    '{0} tiene en este dispositivo cambios que no se han enviado a la nube. Para enviarlos, inicie sesión como {0}. Si continúa, se perderán.',
  UnsentWorkKeep: 'Conservar los cambios',
  UnsentWorkLose: 'Continuar sin ellos',
  LogoutKeepsJobs:
    'Los trabajos que ha abierto en este dispositivo permanecen en él y puede seguir abriéndolos sin conexión.',
  LogoutKeepsLastJob:
    'El último trabajo que ha abierto permanece en este dispositivo y puede seguir abriéndolo sin conexión.',
  LogoutClearsDevice: 'Eliminar todos los datos de Orvanta de este dispositivo',
  LogoutOffline: 'No tiene conexión. Necesita conexión para volver a iniciar sesión.',
  LogoutUnsent:
    'Algunos cambios de este dispositivo no han llegado a la nube. Para enviarlos, vuelva a iniciar sesión aquí antes de que lo haga otra persona.',
  LogoutOnly: 'Solo cerrar sesión',
  LogoutAndClear: 'Eliminar los datos y cerrar sesión',
  DatabaseNotOpen:
    'No se pueden abrir los registros de este dispositivo. Primero cierre la sesión y vuelva a iniciarla. Si eso no ayuda, elimine los datos del dispositivo: después, sus trabajos volverán desde la nube.',
  DatabaseLosesUnsent: 'Los cambios que no se han enviado a la nube se perderán definitivamente.',
  DatabaseDeleteAnyway: 'Eliminarlos de todos modos',
  PageNotFound: 'Esta página no existe',
  PageNotFoundHint: 'Puede que la dirección sea antigua o esté mal escrita. Inicie sesión para ir a sus trabajos.',
}
