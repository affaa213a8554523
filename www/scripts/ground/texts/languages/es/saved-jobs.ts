import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Datos no eliminados',
  alertMsgCloseJobOfflineLogout:
    'No tiene conexión y este dispositivo contiene cambios que no se han enviado a la nube. Se cerrará su sesión, pero sus datos permanecerán en este dispositivo.',
  csFileLoadAnyMessage: 'Elija el archivo del trabajo que quiere abrir.',
  JobFileNotWritten:
    'No se ha podido guardar el trabajo como archivo, por lo que sigue abierto. Libere espacio en este dispositivo y vuelva a intentarlo.',
  JobToSaveFirst: "Solo puede continuar cuando el trabajo '{0}' se haya guardado como archivo.",
  JobLeftUnsent:
    "Este dispositivo contiene cambios del trabajo '{0}' que todavía no han llegado a la nube. Abra el trabajo para enviarlos y vuelva a intentarlo.",
  JobNotSent:
    "Algunos cambios del trabajo '{0}' no han llegado a la nube. Están seguros en este dispositivo. Compruebe su conexión y vuelva a intentarlo.",
  KeptWhileWorkedOn: "Se ha deshecho la eliminación de '{0}', porque entretanto alguien ha hecho cambios.",
  ChangesUndone: "Se han deshecho algunos cambios en '{0}', porque no tiene permiso para hacerlos.",
  JobNotShared:
    "El trabajo '{0}' ya no se comparte con sus grupos de usuarios. Si todavía lo necesita, consulte a su administrador de cuentas ('Account Manager').",
  JobNotRemoved:
    'No se ha podido eliminar el último trabajo de este dispositivo. Cierre todas las demás páginas de Orvanta y vuelva a intentarlo.',
  csOfflineJobButtonCurrent: 'En este dispositivo',
  csOfflineJobMsg:
    'Está trabajando sin conexión. Puede continuar con el trabajo abierto, crear un trabajo o abrir uno que haya guardado como archivo de texto.',
  csOfflineJobMsgCordova:
    'Está trabajando sin conexión. Puede abrir los trabajos que están guardados en este dispositivo.',
  csOfflineJobTitle: 'Abrir un trabajo guardado',
  csOpenSavedJobMenu: 'Abrir trabajo desde archivo',
  SaveJobToFile: 'Guardar el trabajo abierto en un archivo',
  ClearLocalData: 'Vaciar este dispositivo',
  ClearLocalDataQuestion:
    'Sus cambios se enviarán a la nube. Después se eliminarán todos los datos de Orvanta de este dispositivo y tendrá que iniciar sesión de nuevo. ¿Quiere continuar?',
  ClearLocalDataNotSent: 'No se han podido enviar sus cambios a la nube, por lo que no se ha eliminado nada. ',
  ClearLocalDataOfferFile: '¿Quiere guardar el trabajo abierto como archivo?',
  csOfflineSavedJobListHeader: "El trabajo '{0}' se creó sin conexión y se guardó en el archivo '{1}'. ",
  csOfflineSavedJobChoice: '¿Quiere abrirlo desde ese archivo?',
  csOfflineSavedJobDoNotOpen:
    "Los datos del archivo '{0}' ya se han enviado a la nube. Abra mejor el trabajo '{1}' desde la lista de trabajos.",
  csSavedJobListHeader: "El trabajo '{0}' tiene en el archivo '{1}' cambios que no se han enviado a la nube. ",
  csSavedJobChoice:
    '¿Quiere abrir el archivo local o la copia en la nube? Si abre la copia en la nube, no se incluyen los cambios del archivo.',
  OtherFileChoice: 'El archivo que ha elegido no los contiene. ¿Desea abrirlo de todos modos?',
  FileMayBeSent:
    "Los cambios de este archivo del trabajo '{0}' se guardaron el {1} a las {2} y puede que desde entonces hayan llegado a la nube. Si lo abre, sustituirán allí a valores más recientes. ¿Quiere abrirlo de todos modos?",
  csSavedJobChoiceOffline:
    "Hay un archivo más reciente de este trabajo: '{0}'. El archivo que ha elegido se guardó el {1} a las {2}. ¿Quiere abrirlo de todos modos?",
  sOKMsgChangeUserNS:
    "El trabajo '{0}' tiene cambios que no se han enviado a la nube. ¿Quiere guardarlo como archivo de texto antes de cambiar de usuario?",
  sPDMsgChangeUserNS:
    "El trabajo '{0}' tiene cambios que no se han enviado a la nube y no se puede guardar como archivo, porque no está descargado por completo. Seleccione OK para cambiar de usuario y perder estos cambios, o Cancelar para conservarlos.",
  siOSMsgChangeUserNS:
    "El trabajo '{0}' tiene cambios que no se han enviado a la nube, y este navegador no puede guardar archivos. ¿Quiere cambiar de usuario sin una copia?",
  sOKMsgChangeJobNS:
    "No se ha podido guardar el trabajo '{0}' en la nube. ¿Quiere guardarlo como archivo de texto antes de abrir '{1}'?",
  sPDMsgChangeJobNS:
    "No se ha podido guardar el trabajo '{0}' ni en la nube ni como archivo, porque no está descargado por completo. Seleccione OK para abrir '{1}' y perder los cambios no guardados, o Cancelar para permanecer en este trabajo.",
  siOSMsgChangeJobNS:
    "No se ha podido guardar el trabajo '{0}' en la nube, y este navegador no puede guardar archivos. ¿Quiere abrir '{1}' sin una copia de sus cambios?",
  sOKMsgCloseJobNS:
    "No se ha podido guardar el trabajo '{0}' en la nube. Se modificó por última vez el {1} a las {2}. ¿Quiere guardarlo como archivo de texto antes de cerrarlo?",
  sPDMsgCloseJobNS:
    "No se ha podido guardar el trabajo '{0}' ni en la nube ni como archivo, porque no está descargado por completo. Seleccione OK para cerrarlo y perder los cambios no guardados, o Cancelar para dejarlo abierto.",
  siOSMsgCloseJobNS:
    "No se ha podido guardar el trabajo '{0}' en la nube, y este navegador no puede guardar archivos. ¿Quiere cerrarlo sin una copia de sus cambios?",
  sOKMsgNewJob:
    "Está trabajando sin conexión. ¿Quiere guardar el trabajo '{0}' como archivo de texto antes de crear '{1}'? Podrá volver a abrir el archivo más tarde.",
  sPDMsgNewJob:
    "Está trabajando sin conexión, y el trabajo '{0}' no se puede guardar como archivo, porque no está descargado por completo. Seleccione OK para crear '{1}' y perder los cambios no guardados, o Cancelar para permanecer en este trabajo.",
  siOSMsgNewJob:
    "Está trabajando sin conexión, y este navegador no puede guardar archivos. ¿Quiere crear '{1}' sin una copia de sus cambios en '{0}'?",
  sOKMsgOfflineJob:
    "Está trabajando sin conexión. ¿Quiere guardar el trabajo '{0}' como archivo de texto antes de abrir otro?",
  sPDMsgOfflineJob:
    "Está trabajando sin conexión, y el trabajo '{0}' no se puede guardar como archivo, porque no está descargado por completo. Seleccione OK para abrir otro trabajo y perder los cambios no guardados, o Cancelar para permanecer en este trabajo.",
  siOSMsgOfflineJob:
    "Está trabajando sin conexión, y este navegador no puede guardar archivos. ¿Quiere abrir otro trabajo sin una copia de sus cambios en '{0}'?",
  cordovaFileSection: 'Gestión del almacenamiento de la aplicación',
  cordovaFileSectionLabel: 'Archivos de trabajos en este dispositivo',
  cordovaAppFileOpenJobAlertNotSynced:
    'Nota: debe abrir un trabajo con conexión para que sus datos se sincronicen con la nube.',
  cordovaFileListTableHeaders_1: 'Nombre del trabajo',
  cordovaFileListTableHeaders_2: 'Nombre del archivo',
  cordovaFileListTableHeaders_3: 'Tamaño (KB)',
  cordovaFileListTableHeaders_4: 'Modificado',
  cordovaFileListTableHeaders_5: 'Todo sincronizado con la nube',
  cordovaFileListTableHeaders_6: 'Eliminar',
  cordovaAppFileListCurrentOpenJob: 'Trabajo abierto actualmente',
  cordovaFileListNone: 'No hay archivos de trabajos en este dispositivo.',
  cordovaTotalFileSize: 'Espacio total:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Copiar todo en la nube',
  cordovaFilesDelete: 'Eliminar seleccionados',
  cordovaFilesDeleteConfirmTitle: 'Confirmar eliminación de archivos',
  cordovaFilesDeleteConfirm:
    '¿Seguro que quiere eliminar los archivos seleccionados? Antes se guardará una copia en la nube.',
  cordovaFileDeleteNoneSelectedError: 'Ningún archivo seleccionado.',
  cordovaFileDeleteFileDoesNotExistErr: 'No se puede eliminar. El archivo no existe',
  cordovaFileDeleteError: 'Error al eliminar el archivo.',
  cordovaFileDeleteSuccess: 'Archivo eliminado.',
  cordovaFilesDeleteError1: 'Se ha producido un error al eliminar archivos de este dispositivo. Vuelva a intentarlo.',
  cordovaFilesDeleteError2:
    'Para eliminar archivos de su dispositivo necesita conexión a Internet; sin ella no se puede hacer la copia de seguridad en la nube. Compruebe su conexión a Internet y vuelva a intentarlo.',
  cordovaFileUploadStarted: 'Copia de seguridad de los archivos iniciada.',
  cordovaAllFilesUploadedToCloud:
    'Sus archivos de copia de seguridad se han copiado en la nube. Tenga en cuenta que todavía debe abrir los trabajos con datos sin sincronizar.',
  cordovaAppAllFilesUploadFail: 'Debe tener conexión para subir archivos a la nube.',
  cordovaViewFileModal1: 'Nombre de archivo {0}',
  cordovaViewFileModal2Emailfile: 'Enviar una copia de este archivo por correo electrónico',
  cordovaAppFileCannotOpenEmailClient: 'No tiene instalado ningún programa de correo electrónico adecuado.',
  cordovaAppFileOpenJobWarn:
    'Al abrir este trabajo se cerrará el trabajo actual, {0}. Los cambios se guardarán en la nube.',
  cordovaAppFileOpenJobError:
    'No se puede abrir el nuevo trabajo, porque ha habido un problema al guardar el trabajo actual en la nube. Compruebe su conexión a Internet y vuelva a intentarlo.',
  cordovaAppFileListCannotOpenInspection3: 'No puede abrir el trabajo desde este archivo, porque ya lo tiene abierto.',
  cordovaAppFileListCannotOpenInspection: `Los datos de este archivo ya se han enviado a la nube, y hay una versión más reciente del trabajo '{0}'. Ábralo desde la lista de trabajos. Si necesita ayuda, escriba a ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Los datos de este archivo ya se han enviado a la nube, y en el almacenamiento hay un archivo más reciente, '{0}'. Si necesita ayuda, escriba a ${supportLink}`,
}
