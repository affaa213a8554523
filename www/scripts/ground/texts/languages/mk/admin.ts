import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Вашата улога не ја опфаќа оваа страница. Корисникот со улогата Account Manager може да ви додели друга улога.',
  ServiceRefused:
    'Облакот не го прифати ова. Освежете ја страницата и обидете се повторно. Ако вашата улога е сменета, најавете се повторно.',
  NameNotAdded: 'Ова име не е додадено. Можеби веќе се користи.',
  EnterRoleName: 'Внесете име за улогата.',
  EnterGroupName: 'Внесете име за групата.',
  MaxZsScaleNotUpdated: 'Процентот за максималното Zs не е ажуриран',
  StrictSignNotUpdated: 'Строгото потпишување не е ажурирано',
}
