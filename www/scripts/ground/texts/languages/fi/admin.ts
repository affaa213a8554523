import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Roolisi ei sisällä tätä sivua. Yrityksesi Account Manager voi antaa sinulle toisen roolin.',
  ServiceRefused:
    'Pilvi ei hyväksynyt tätä. Päivitä sivu ja yritä uudelleen. Jos roolisi on muuttunut, kirjaudu sisään uudelleen.',
  NameNotAdded: 'Tätä nimeä ei lisätty. Se voi olla jo käytössä.',
  AddUserToSelectedCompany:
    'Haluatko lisätä tämän käyttäjän valittuun yritykseen ({0})? Jos haluat luoda uuden, hae ensin uudelleen: silloin mitään yritystä ei ole valittuna.',
  EnterRoleName: 'Anna roolille nimi.',
  EnterGroupName: 'Anna ryhmälle nimi.',
  MaxZsScaleNotUpdated: 'Suurimman sallitun Zs:n asteikkoa ei päivitetty',
  StrictSignNotUpdated: 'Tiukkaa allekirjoitussääntöä ei päivitetty',
}
