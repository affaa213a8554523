/*
 * Holds the Danish messages for administering users, roles, groups and companies, mostly refusals
 * and prompts for a missing name. They are constant strings looked up by key.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In AddUserToSelectedCompany, {0} is the selected company's name. The text also tells the user
 * that searching again clears the selection, so it has to change if that behaviour does.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Din rolle omfatter ikke denne side. Din Account Manager kan give dig en anden rolle.',
  ServiceRefused:
    'Skyen accepterede ikke dette. Opdater siden, og prøv igen. Hvis din rolle er ændret, så log ind igen.',
  NameNotAdded: 'Dette navn blev ikke tilføjet. Det er måske allerede i brug.',
  AddUserToSelectedCompany:
    'Vil du tilføje denne bruger til det valgte firma ({0})? Søg igen først, hvis du vil oprette et nyt: Så er intet firma valgt.',
  EnterRoleName: 'Indtast et navn til rollen.',
  EnterGroupName: 'Indtast et navn til gruppen.',
  MaxZsScaleNotUpdated: 'Skala for maksimal Zs ikke opdateret',
  StrictSignNotUpdated: 'Skærpet underskrift ikke opdateret',
}
