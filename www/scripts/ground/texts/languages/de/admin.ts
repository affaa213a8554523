/*
 * Supplies the German messages for managing users, roles, groups and company settings, mainly
 * refusals and requests for a missing name.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * „Account Manager“ stays in English inside German quotation marks because it is a role name. In
 * AddUserToSelectedCompany, {0} is the selected company; its second sentence explains that
 * searching again clears that selection, which is how a new company gets created.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Ihre Rolle umfasst diese Seite nicht. Ihr „Account Manager“ kann Ihnen eine andere Rolle geben.',
  ServiceRefused:
    'Die Cloud hat das nicht angenommen. Laden Sie die Seite neu und versuchen Sie es erneut. Wenn sich Ihre Rolle geändert hat, melden Sie sich neu an.',
  NameNotAdded: 'Dieser Name wurde nicht hinzugefügt. Vielleicht wird er schon verwendet.',
  AddUserToSelectedCompany:
    'Möchten Sie diesen Benutzer zur ausgewählten Firma ({0}) hinzufügen? Um eine neue anzulegen, suchen Sie zuerst noch einmal: Dann ist keine ausgewählt.',
  EnterRoleName: 'Bitte geben Sie einen Namen für die Rolle ein.',
  EnterGroupName: 'Bitte geben Sie einen Namen für die Gruppe ein.',
  MaxZsScaleNotUpdated: 'Maßstab für den höchsten Zs-Wert nicht aktualisiert',
  StrictSignNotUpdated: 'Strenge Unterschriftenregel nicht aktualisiert',
}
