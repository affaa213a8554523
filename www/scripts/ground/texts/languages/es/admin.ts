/*
 * Holds the Spanish messages about roles, users, groups and settings as one plain object, checked
 * at compile time against the admin part of Texts. The import is type-only, so nothing of the
 * dictionary is loaded at run time through it.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The role name 'Account Manager' stays in English beside its Spanish explanation, and its single
 * quotes are why that string has double ones. In AddUserToSelectedCompany, {0} is the selected
 * company and must survive any rewording. The text offers two ways: accept and the user joins that
 * company, or search again so that none is selected.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    "Su rol no incluye esta página. Su administrador de cuentas ('Account Manager') puede asignarle otro rol.",
  ServiceRefused:
    'La nube no lo ha aceptado. Actualice la página y vuelva a intentarlo. Si su rol ha cambiado, inicie sesión de nuevo.',
  NameNotAdded: 'No se ha añadido este nombre. Puede que ya esté en uso.',
  AddUserToSelectedCompany:
    '¿Quiere añadir este usuario a la empresa seleccionada ({0})? Para crear una nueva, busque antes otra vez: así no queda ninguna seleccionada.',
  EnterRoleName: 'Introduzca un nombre para el rol.',
  EnterGroupName: 'Introduzca un nombre para el grupo.',
  MaxZsScaleNotUpdated: 'Escala de la Zs máxima no actualizada',
  StrictSignNotUpdated: 'Firma estricta no actualizada',
}
