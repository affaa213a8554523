/*
 * Gives the Hungarian wording for managing users, roles, groups and company settings, as a plain
 * object checked against the admin section of Texts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In AddUserToSelectedCompany the {0} stands in brackets after the noun, so the company name needs
 * no Hungarian case ending. The role name Account Manager is left in English inside the quotes.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Ez az oldal nem tartozik az Ön szerepköréhez. Cégének „Account Manager” szerepkörű felhasználója adhat Önnek másik szerepkört.',
  ServiceRefused:
    'A felhő ezt nem fogadta el. Frissítse az oldalt, és próbálja újra. Ha megváltozott a szerepköre, jelentkezzen be újra.',
  NameNotAdded: 'Ez a név nem lett hozzáadva. Lehet, hogy már foglalt.',
  AddUserToSelectedCompany:
    'Szeretné hozzáadni ezt a felhasználót a kiválasztott céghez ({0})? Új cég létrehozásához előbb keressen újra: ekkor egy cég sincs kiválasztva.',
  EnterRoleName: 'Adja meg a szerepkör nevét.',
  EnterGroupName: 'Adja meg a csoport nevét.',
  MaxZsScaleNotUpdated: 'A megengedett Zs aránya nem frissült',
  StrictSignNotUpdated: 'A szigorú aláírási szabály nem frissült',
}
