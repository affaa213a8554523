import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Ролята Ви не включва тази страница. Вашият Account Manager може да Ви даде друга роля.',
  ServiceRefused:
    'Облакът не прие това. Обновете страницата и опитайте отново. Ако ролята Ви е променена, влезте отново.',
  NameNotAdded: 'Това име не е добавено. Може вече да се използва.',
  AddUserToSelectedCompany:
    'Искате ли да добавите този потребител към избраната фирма ({0})? За да създадете нова, първо потърсете отново: тогава няма избрана фирма.',
  EnterRoleName: 'Въведете име на ролята.',
  EnterGroupName: 'Въведете име на групата.',
  MaxZsScaleNotUpdated: 'Процентът за максималния Zs не е актуализиран',
  StrictSignNotUpdated: 'Строгото подписване не е актуализирано',
}
