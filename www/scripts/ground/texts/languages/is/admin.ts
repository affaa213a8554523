import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Hlutverk þitt nær ekki til þessarar síðu. Umsjónarmaður aðgangsins getur gefið þér annað hlutverk.',
  ServiceRefused:
    'Skýið samþykkti þetta ekki. Endurhlaðu síðuna og reyndu aftur. Ef hlutverki þínu hefur verið breytt skaltu skrá þig inn aftur.',
  NameNotAdded: 'Þessu heiti var ekki bætt við. Það er ef til vill þegar í notkun.',
  AddUserToSelectedCompany:
    'Viltu bæta þessum notanda við valda fyrirtækið ({0})? Til að stofna nýtt skaltu fyrst leita aftur: þá er ekkert valið.',
  EnterRoleName: 'Sláðu inn heiti á hlutverkið.',
  EnterGroupName: 'Sláðu inn heiti á hópinn.',
  MaxZsScaleNotUpdated: 'Kvarði fyrir hámark Zs ekki uppfærður',
  StrictSignNotUpdated: 'Ströng undirritun ekki uppfærð',
}
