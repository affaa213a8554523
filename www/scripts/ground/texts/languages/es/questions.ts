import type { Texts } from '../../dictionary.ts'

export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Confirmar eliminación',
  csReplaceConfirmTitle: 'Confirmar sustitución',
  csSaveConfirmTitle: 'Confirmar guardado',
  csUpdateConfirmTitle: 'Confirmar actualización',
  csNotSavedConfirmTitle: 'No se puede guardar sin conexión',
  csDuplicateConfirmTitle: 'Confirmar nombre duplicado',
  csDuplicateArchiveTitle: 'Confirmar archivado',
  csSettingConfirmTitle: 'Confirmar ajuste',
  csChangeConfirmTitle: 'Confirmar cambio',
  csResetConfirmTitle: 'Confirmar restablecimiento',
  csOpenJobConfirmTitle: 'Confirmar apertura del trabajo',
  csDeleteContactConfirmTitle: 'Confirmar',
  csConnectionExpiredConfirmTitle: 'Conexión caducada',
  csSignaturesConfirmTitle: 'Añadir firmas',
  csAreYouSureConfirmTitle: '¿Está seguro?',
  csCopyResultsConfirm: 'Confirmar copia de resultados',
  csCopyResultsMsg:
    'Al seleccionar OK, asume la responsabilidad de comprobar que los resultados de ensayo copiados son correctos para cada circuito.',
  csDeleteConfirm: "¿Quiere eliminar esto: {0} '{1}'?",
  csDeleteConfirmGeneral: '¿Quiere eliminar este elemento ({0})?',
  csDeleteConfirmboard: "¿Quiere eliminar esto del cuadro '{2}': {0} '{1}'?",
  csDeleteConfirmboardSolar: "¿Quiere eliminar esto de la unidad '{2}': {0} '{1}'?",
  csDeleteConfirmFrom: "¿Quiere eliminar esto de aquí ({2}): {0} '{1}'?",
  csDeleteConfirmInUse: 'Este elemento ({0}) se utiliza en: {1}. ¿Quiere eliminarlo de todos modos?',
  csConfirmDuplicate: "Ya existe: {0} '{1}'. ¿Quiere crear otro elemento {2}?",
  csConfirmDuplicateMultiple: 'Ya tiene {0}: {1} {2}',
  csConfirmSetcircuitIR:
    '¿Quiere fijar en este valor la resistencia de aislamiento de los circuitos existentes de este cuadro? Solo cambian las lecturas vacías y las que aún tienen el valor anterior de este campo.',
  csConfirmChange: '¿Quiere cambiar esto: {0}?',
  csConfirmUpdate: '¿Quiere actualizar los datos de {0} en la {1}?',
  csConfirmUpdateNoName: '¿Quiere actualizar la {1}?',
  ChoiceHasOwnChecklist:
    'Otra opción tiene su propia lista de comprobación, a la que no pasan todas las respuestas dadas hasta ahora. ¿Desea cambiar la opción?',
  csConfirmReset: '¿Quiere restablecer los datos ({0}) a los valores ({1}) de {2}?',
  csConfirmUnset: '¿Quiere quitar todos estos datos: {0} ({1})?',
  csConfirmChangeOutcome: 'Si cambia este campo ({0}), se quita el contenido actual de: {1}. ¿Quiere cambiarlo?',
  csConfirmRCDChange:
    'El diferencial de este circuito es un RCBO, pero la norma de su dispositivo de protección no es la de un RCBO. ¿Quiere quitar el diferencial del circuito?',
  csConfirmVersionLoad: 'Hay una nueva versión de Orvanta. ¿Quiere cargarla ahora?',
  csConfirmSignatures: '¿Quiere añadir firmas a este informe?',
  csConfirmSetDefaults:
    'Va a fijar los valores predeterminados de: {0}. Al seleccionar OK, confirma que ha comprobado todos los puntos. Los resultados que difieran de los valores predeterminados se cambiarán.',
  csConfirmOverWriteResults:
    '¿Quiere utilizar esto: {0}? Los resultados de los ensayos actuales ({1}) se sobrescribirán con los del elemento elegido.',
  csConfirmMoveToArchive:
    "Solo un usuario con el rol 'Account Manager' (administrador de cuentas) puede restaurar un trabajo archivado. ¿Quiere archivar este trabajo?",
  csValues: 'valores',
  csUnsetsoIT: 'la lista de inspección',
  csUnsetlighting: 'el sistema de alumbrado de emergencia',
  csUnsetFire: 'el sistema de alarma de incendios',
  csConfirmDeleteContacts:
    '<p>Al cerrar sesión puede eliminar los contactos de este dispositivo. Se descargan de nuevo la próxima vez que inicie sesión; hasta entonces no están disponibles sin conexión.</p><p>¿Quiere eliminarlos ahora?</p>',
  csConfirmDeleteUser: '¿Quiere eliminar este usuario?',
  csConfirmEditUsr: 'Si cambia el nombre de un usuario, cambia en todos sus informes. ¿Quiere cambiar el nombre?',
  csConfirmEditUsrEmail:
    'Si cambia la dirección de correo electrónico de un usuario, cambia también su nombre de usuario: iniciará sesión con la nueva dirección. ¿Quiere cambiarla?',
  csConfirmEditAccountHolderDetails: '¿Quiere actualizar los datos del titular de la cuenta?',
  csConfirmEditAccountHolderTelDetails: '¿Quiere actualizar el número de teléfono del titular de la cuenta?',
  csConfirmEditAccountHolderEmail: '¿Quiere actualizar la dirección de correo electrónico del titular de la cuenta?',
  csConfirmObservation: 'observación',
  csConfirmDupContactAdd1: 'Dirección:',
  csConfirmDupContactTT: 'Nombre comercial:',
  csConfirmDupContactName: 'Nombre del contacto:',
  csConfirmArchiveTI: '¿Quiere archivar este instrumento de medida en lugar de eliminarlo?',
  csConfirmDupContact: 'uno o varios contactos con estos datos',
  csConfirmDupContact2: '<p>¿Quiere añadir este contacto de todos modos?</p>',
  csConfirmToggleGrouping:
    '¿Quiere desactivar la agrupación ({0})? Todos los usuarios verán entonces todos los elementos de este tipo de su empresa.',
  csConfirmLoseiOSData: 'Los cambios que no se han enviado a la nube se perderán. ¿Quiere continuar sin una copia?',
}
