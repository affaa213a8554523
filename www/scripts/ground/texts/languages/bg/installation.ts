import type { Texts } from '../../dictionary.ts'

export const installation: Texts['installation'] = {
  Adding: 'Добавяне...',
  AddingCircuit: 'Добавя се токов кръг {0}',
  AddingSupply: 'Добавя се захранване {0}',
  CircuitTemplateLinks: 'Връзки на шаблона на токов кръг',
  CircuitUsesRCDAhead:
    'Не можете да смените захранващото табло на {0}, защото токовият кръг {1} използва RCD на сегашния захранващ токов кръг. Първо изберете празния запис за неговото RCD.',
  CircuitsUseRCDsAhead:
    'Не можете да смените захранващото табло на {0}, защото токовите кръгове {1} използват RCD на сегашния захранващ токов кръг. Първо изберете празния запис за тяхното RCD.',
  Checking: 'Проверка...',
  Deleting: 'Изтриване...',
  ExportChart: 'Експортиране на {0}',
  NothingWasChanged: 'Това не можа да се изпълни и нищо не е променено. Опитайте отново.',
  SetDefaults: 'Задаване на стойности по подразбиране',
  DeleteThisBoard: 'Изтриване на това табло',
  DeleteThisCircuit: 'Изтриване на този токов кръг',
  DeleteThisString: 'Изтриване на този стринг',
  DeleteThisRCD: 'Изтриване на това RCD',
  OpenTheRCD: 'Отваряне на RCD',
  AllKindsOfUnit: 'Всички видове блокове',
  AllAreas: 'Всички области',
}
