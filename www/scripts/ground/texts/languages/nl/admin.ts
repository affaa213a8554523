/*
 * Gives the Dutch wording for administration pages: refusals, failed updates, prompts for a
 * missing name and one question. It is constant data with no logic, checked against the shared
 * text type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Only AddUserToSelectedCompany takes a value: {0} is the selected company. It also explains that
 * searching again clears the selection, which is how a new company gets created, so the wording
 * depends on that behaviour.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Deze pagina hoort niet bij uw rol. Uw accountbeheerder kan u een andere rol geven.',
  ServiceRefused:
    'De cloud heeft dit niet geaccepteerd. Vernieuw de pagina en probeer het opnieuw. Als uw rol is gewijzigd, meld u dan opnieuw aan.',
  NameNotAdded: 'Deze naam is niet toegevoegd. Misschien is de naam al in gebruik.',
  AddUserToSelectedCompany:
    'Wilt u deze gebruiker toevoegen aan het geselecteerde bedrijf ({0})? Zoek eerst opnieuw om een nieuw bedrijf aan te maken: dan is er geen geselecteerd.',
  EnterRoleName: 'Voer een naam voor de rol in.',
  EnterGroupName: 'Voer een naam voor de toegangsgroep in.',
  MaxZsScaleNotUpdated: 'Schaal voor de maximale Zs niet bijgewerkt',
  StrictSignNotUpdated: 'Strikt ondertekenen niet bijgewerkt',
}
