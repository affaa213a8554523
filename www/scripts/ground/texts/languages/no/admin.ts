import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Rollen din omfatter ikke denne siden. Kontoadministratoren kan gi deg en annen rolle.',
  ServiceRefused:
    'Skyen godtok ikke dette. Last inn siden på nytt, og prøv igjen. Hvis rollen din er endret, må du logge inn på nytt.',
  NameNotAdded: 'Dette navnet ble ikke lagt til. Det kan være i bruk allerede.',
  AddUserToSelectedCompany:
    'Vil du legge denne brukeren til i det valgte firmaet ({0})? Søk på nytt først hvis du vil opprette et nytt: Da er ikke noe firma valgt.',
  EnterRoleName: 'Skriv inn et navn på rollen.',
  EnterGroupName: 'Skriv inn et navn på gruppen.',
  MaxZsScaleNotUpdated: 'Skalaen for maksimal Zs ble ikke oppdatert',
  StrictSignNotUpdated: 'Streng signering ble ikke oppdatert',
}
