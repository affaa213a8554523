/*
 * Supplies the Spanish wording for warnings, errors, questions and confirmations, from login and
 * connection trouble to test results and their automatic observations. It is one constant object
 * with no logic: a caller picks a text by key, and numbered marks such as {0} show where values
 * belong. Some texts are plain sentences and others carry paragraph or line-break tags, so those
 * read properly only where they are put in as markup. The type-only import ties the keys to the
 * shared dictionary type and leaves nothing behind at run time.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * A mark's number names a value, not its place in the sentence, so order may change and a mark may
 * repeat. In YouCannotChooseThisA01, with {0} as DB1 and {1} as DB2, the text says that DB2 cannot
 * feed DB1 because DB2 is itself fed from DB1; swapping the numbers reverses the meaning. Many
 * values follow a colon, which spares the sentence an article or gender agreement. Near-identical
 * entries differ in outcome: YouHaveUncheckedTheA2 asks whether to remove the observation,
 * YouHaveUncheckedTheA0 announces its removal, and YouHaveUncheckedTheP0 says it stays listed.
 * Merging them would misinform the user.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Información',
  ActionNeeded: 'Acción necesaria',
  Warning: 'Advertencia',
  YouAreWorkingOffline: 'Está trabajando sin conexión',
  NoObservationDescrip: 'Falta la descripción de la observación',
  NoScheduleItemSelect: 'Ningún punto de inspección seleccionado',
  NoOutcomeSelected: 'Ningún resultado seleccionado',
  OfflineSaveNotPossib: 'No se puede guardar sin conexión',
  Regulation6511: 'Apartado 651.1',
  Error: 'Error',
  Conflict: 'Conflicto',
  Sorry: 'Lo sentimos',
  ServerError: 'Error del servidor',
  Success: 'Operación realizada',
  Redirect: 'Redirección',
  PleaseLoginAgain: 'Inicie sesión de nuevo',
  ErrorAddingLogMessag0: 'No se ha podido escribir una entrada del registro: {0}',
  BrRoutineBrStatus012:
    '<p>El servicio no ha podido hacerlo. Su trabajo está seguro en este dispositivo. Vuelva a intentarlo dentro de unos minutos.</p><p>{0}<br />Rutina: {1}<br />Estado: {2}</p>',
  ThereWasAnError01: 'Se ha producido un error: {0}. {1}',
  YouCanOnlyTickFourFa: 'En las funciones puede marcar cuatro como máximo. Quite una marca antes de poner otra.',
  ThisIsNotLinkedToAIn01: 'Sin vínculo con la agenda: {0} ({1}). Elija primero un contacto de la agenda.',
  ThisIsAUserFromYourCompany:
    "Este contacto es un usuario de su empresa. Los usuarios cambian sus propios datos en 'Mi perfil'.",
  YouHaveChangedTheNam0:
    "Ha cambiado un nombre ({0}). ¿Quiere actualizar el contacto en la agenda? Seleccione 'No' para que el cambio solo valga en este trabajo.",
  YouCanOnlyWhenYouAre0: 'Esto solo es posible con conexión: {0}. Conéctese a Internet y vuelva a intentarlo.',
  TheFileApisAreNotFul:
    'Este navegador no puede leer archivos. Utilice una versión actual de su navegador y vuelva a intentarlo.',
  CannotBeBlank0: 'Este campo no puede estar vacío: {0}.',
  YouMustEnterTextInto: 'Introduzca un nombre, un nombre comercial o la primera línea de la dirección.',
  TheWebsiteHasNotBeen:
    'Orvanta no se ha guardado por completo para el uso sin conexión. Mantenga la conexión y actualice la página antes de trabajar sin ella.',
  YouCannotChooseThisA01:
    '{1} no puede alimentar a {0}, porque {1} se alimenta a su vez desde {0}. Elija otra alimentación.',
  SupplyChoiceError: 'No se ha podido cambiar la alimentación. Vuelva a elegirla.',
  PleaseSelectAnInspec: 'Este contacto no tiene nombre. Elija un contacto que tenga nombre.',
  ThereWasAnErrorDelet01: 'No se ha podido eliminar: {0} {1}. Vuelva a intentarlo.',
  ThereWasAnErrorDelet0: 'Se ha producido un error al eliminar: {0}. Vuelva a intentarlo.',
  YouCannotDeleteBecau01:
    'No se puede eliminar: {0}. Todavía se utiliza en: {1}. Cambie o elimine primero estos elementos.',
  BSDoesNotListThisDev76714:
    'BS 7671 no indica una Zs máxima para este dispositivo. Introduzca el valor según los datos del fabricante.',
  TheDeviceSelectedIsA415:
    'El dispositivo seleccionado es un dispositivo diferencial. Introduzca su Zs máxima según la tabla 41.5 de BS 7671.',
  JobHasNotFullyDownlo:
    'El trabajo no se ha descargado por completo, por lo que no se puede guardar como archivo. Mantenga la conexión hasta que termine la descarga y vuelva a intentarlo.',
  UnfortunatelyItIsNot:
    'Este navegador no puede guardar el trabajo como archivo. Mantenga la conexión mientras trabaja o utilice la aplicación Orvanta.',
  FileNotFound: 'No se ha encontrado el archivo. Vuelva a elegirlo.',
  FileIsNotReadable: 'No se puede leer el archivo. Compruebe que no esté abierto en otro programa y vuelva a elegirlo.',
  FileReadCancelled: 'Se ha cancelado la lectura del archivo.',
  FieldNotGreaterThanLimit: '{0} no puede ser mayor que {1}.',
  YouCannotImportThisJ:
    'Este trabajo pertenece a otra empresa, por lo que no se puede abrir aquí. Inicie sesión con la cuenta desde la que se guardó.',
  WarningYouHaveChecke:
    'Ha marcado IT. Los esquemas IT son poco frecuentes y no se utilizan en la red pública del Reino Unido. Compruebe el esquema de distribución.',
  WarningYouHaveChecke_2:
    'Ha marcado TN-S y TN-C-S. Un suministro tiene normalmente un solo esquema de distribución. Compruebe su selección.',
  WarningYouHaveChecke_3:
    'Ha marcado TN-C. Los esquemas TN-C son poco frecuentes y necesitan una autorización especial. Compruebe el esquema de distribución.',
  FailedTryAgainWhenYo0:
    'No se ha podido hacer: {0}<br />Vuelva a intentarlo cuando tenga una buena conexión a Internet.',
  YourLoginAttemptWasN:
    'El nombre de usuario o la contraseña no son correctos. Compruebe ambos y vuelva a iniciar sesión.',
  ThereAreNoToChooseFr001: "Todavía no hay nada que elegir: {0}. Añada primero un elemento en '{1}'.",
  ItHasNotBeenPossible0:
    'El trabajo no se puede abrir sin conexión. Puede continuar con {0} o abrir un trabajo que haya guardado como archivo de texto.',
  YouCannotBecauseYouA0:
    'No tiene conexión, por lo que esto no es posible: {0}. Conéctese a Internet y vuelva a intentarlo.',
  ThereAreNoTestInstru: "No hay instrumentos de medida para elegir. Añada primero uno en 'Instrumentos de medida'.",
  YourLoginHasExpiredS: 'Su sesión ha caducado. Inicie sesión de nuevo. Sus datos están seguros en este dispositivo.',
  MustBeANumber0: '{0} debe ser un número.',
  MustBeADate: '{0} debe ser una fecha, por ejemplo 25/03/2026.',
  NotSavedTypedText: 'No se ha guardado. Lo que ha escrito se conserva aquí: vuelva a intentarlo.',
  ThereIsAnObservation: 'Hay una observación automática para el punto que acaba de cambiar. ¿Quiere quitarla?',
  YouHaveUncheckedTheA2:
    'Ha desmarcado la casilla de falta de continuidad que generó una observación automática. ¿Quiere quitar la observación?',
  YouHaveUncheckedTheP0:
    'Ha desmarcado la casilla del conductor de protección. La observación correspondiente ({0}) sigue en la lista de observaciones.',
  ThereIsAnObservation_2:
    'Hay una observación automática para este calibre. ¿Quiere quitarla ahora que el calibre ha cambiado?',
  YouHaveChangedTheFai:
    'Ha cambiado el resultado no apto del ensayo a la mitad de la corriente asignada. ¿Quiere quitar su observación?',
  YouHaveChangedTheTri: 'Ha cambiado el tiempo de disparo. ¿Quiere quitar su observación?',
  PThisFieldHasPreviou:
    '<p>La polaridad de la alimentación de este cuadro generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PThisFieldHasPreviou_2:
    '<p>La polaridad de este circuito generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PThisFieldHasPreviou_3:
    '<p>La polaridad del suministro de la instalación generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PThisFieldHasPreviou_4:
    '<p>La secuencia de fases de este cuadro generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PThisFieldHasPreviou_5:
    '<p>La secuencia de fases de la instalación generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PThisFieldHasPreviou_6:
    '<p>El ensayo funcional del protector de sobretensiones (SPD) de este cuadro generó anteriormente una observación.</p><p>¿Quiere quitarla?</p>',
  PObservationsHaveBee:
    '<p>Hay observaciones C1, C2 o FI que no están marcadas como ajenas al alcance de los trabajos.</p><p>Un certificado de trabajos nuevos no debería contenerlas. Resuelva y elimine estas observaciones antes de emitir el certificado.</p>',
  PYouAreWorkingOfflin:
    '<p>Está trabajando sin conexión y este trabajo no está guardado en este dispositivo.</p><p>Conéctese a Internet para abrirlo o abra un trabajo que esté guardado en este dispositivo.</p>',
  PleaseSelectA0: 'Seleccione: {0}.',
  ItHasNotBeenPossible: 'No se ha podido crear el diferencial combinado (RCBO). Introduzca de nuevo su nombre.',
  AnErrorOccurredReadi: 'No se ha podido leer el archivo. Vuelva a elegirlo.',
  WhereNoPreviousDocum:
    'Cuando no hay registros de inspecciones anteriores, el apartado 651.1 pide investigar la instalación antes de realizar la inspección y los ensayos.',
  PThereWasAnErrorPAll0111:
    '<p>Se ha producido un error: {0}.</p><p>Todos los cambios siguen guardados en este dispositivo ({1}). Se volverán a enviar en la próxima sincronización.</p>',
  YouAlreadyHaveAJobWi: 'Ya tiene un trabajo con el mismo nombre o número. Cámbielo y vuelva a intentarlo.',
  UploadFailed: 'La subida ha fallado. Vuelva a intentarlo.',
  YouMustSelectAValidF0: 'Seleccione un archivo válido ({0}).',
  WithTheSameName: 'con el mismo nombre',
  TheMeasuredZsIsGreat: 'La Zs medida es mayor que la Zs máxima admisible.',
  TheObservationForThe: 'La Zs medida está ahora dentro del límite. Se ha quitado su observación.',
  YourLoginRequestHasF:
    'No se ha podido iniciar sesión. Compruebe su conexión a Internet y vuelva a intentarlo dentro de unos minutos.',
  ItLooksAsIfYouAreOff:
    'Parece que no tiene conexión. Conéctese a Internet para iniciar sesión o utilice el inicio de sesión sin conexión, si se ofrece.',
  YouHaveNotSelectedRCD:
    'No hay ningún diferencial seleccionado para este circuito. Seleccione primero un diferencial.',
  BondOrContinuityInTG:
    'Un grupo de ensayos puede contener el ensayo de resistencia del conductor de protección o el de continuidad, pero no ambos. Desactive primero el otro ensayo.',
  PThereWasAnErrorPItL0:
    '<p>Se ha producido un error: {0}.</p><p>Parece que estos datos pertenecen a otro usuario. Inicie sesión con su propia cuenta y vuelva a intentarlo.</p>',
  ThereWasAnError012: 'Se ha producido un error ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'No ha añadido ninguna descripción a esta observación.',
  YouHaveNotSelectedAn: 'No ha seleccionado ningún resultado para esta observación.',
  AContactWillOnlyBeCr: 'Un contacto solo se crea si tiene nombre.',
  YouCannotOverwriteAC: 'No puede sobrescribir un contacto con un nombre vacío.',
  SelectTheYouWantFrom0: 'Seleccione en la lista el elemento que desea: {0}.',
  DeviceIdsDoNotMatch: 'Este archivo se guardó en otro dispositivo.',
  DownloadFailedSomePo:
    'La descarga ha fallado. Algunos menús desplegables no estarán disponibles hasta que recupere la conexión a Internet.',
  PBackupOfLocalDataFa:
    '<p>No se ha podido hacer la copia de seguridad de los datos de este dispositivo.</p><p>Su trabajo sigue guardado aquí. La copia de seguridad se volverá a intentar más tarde.</p>',
  MaxZsHasBeenSetTo0: 'La Zs máxima se ha fijado en {0}.',
  ThisPageCannotBeShow: 'No se puede mostrar esta página. Elija otra página en el menú.',
  ItHasNotBeenPossible0_2: 'No ha sido posible: {0}. Vuelva a intentarlo cuando tenga conexión.',
  ThereIsNoDeviceInThe:
    'Este circuito no tiene dispositivo de protección. Introduzca primero su norma, tipo y calibre.',
  CantContactServerYou0: 'No se puede acceder al servidor. Puede continuar con {0}.',
  CantContactServerYou:
    'No se puede acceder al servidor. Puede abrir un trabajo que haya guardado como archivo de texto.',
  YouHaveNotSelectedAS: 'No ha seleccionado ningún punto de inspección para esta observación.',
  ObservationAddedForA: 'Se ha añadido una observación por la falta de continuidad.',
  ObservationAddedForF: 'Se ha añadido una observación por el calibre del fusible.',
  ObservationAddedForF_2: 'Se ha añadido una observación por el ensayo no apto a la mitad de la corriente asignada.',
  YouHaveUncheckedTheA0: 'Ha desmarcado la casilla de falta de continuidad ({0}). Se quitará su observación.',
  YouHaveUncheckedTheA: 'Ha desmarcado la casilla de falta de continuidad. Se quitará su observación.',
  PCObservationsHaveBe3:
    '<p>Hay observaciones C3 en este trabajo.</p><p>Un certificado de trabajos nuevos no debería contenerlas. Resuélvalas antes de emitir el certificado.</p>',
  CantContactServerPle: 'No se puede acceder al servidor. Actualice la página.',
  YouHaveEnteredABSENF: 'Ha introducido la norma de un diferencial combinado (RCBO). ¿Quiere crear el RCBO?',
  TheRCDForCircuitCann0: 'No se ha podido configurar el diferencial del circuito {0}. Vuelva a seleccionarlo.',
  PThisNewVersionHasNo:
    '<p>Esta versión de Orvanta todavía no está configurada para su empresa.</p><p>Se le llevará a nuestro sitio web.</p>',
  YouWillNowBeReDirect: 'Ahora se le llevará a la página correcta.',
  PleaseWaitWhileThePa: 'Espere mientras se actualiza la página.',
  YouCannotUseThisFunc: 'No puede utilizar esta función mientras se sincronizan los datos. Espere un momento.',
  ThereWasAConflict012: 'Se ha producido un conflicto ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Los valores máximos de Zs solo están disponibles para tiempos de corte de 0,4 y 5 segundos. Introduzca usted el valor.',
  TheMeasuredZsIsGreat_2: 'La Zs medida es mayor que la Zs máxima admisible. Se ha añadido una observación.',
  csMaintenanceModeLoginTitle: 'Orvanta se está actualizando',
  csMaintenanceModeMessage:
    'No puede iniciar sesión durante la actualización. Vuelva a intentarlo dentro de unos minutos. Sus datos están seguros en este dispositivo.',
}
