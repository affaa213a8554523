import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  CDangerPresent1: 'C1 - Налична опасност',
  CImprovementRecommen3: 'C3 - Препоръчва се подобрение',
  CPotentiallyDangerou2: 'C2 - Потенциално опасно',
  FIFurtherInvestigati: 'FI – Необходимо е допълнително обследване',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Допълнително обследване',
  MEWMulti: 'MEW Multi',
  OutcomeBoardObsDesc: 'Оценка > табло > констатация',
  OutcomeObsDescBoard: 'Оценка > констатация > табло',
  SelectScheduleItemOp: 'Изберете точка от списъка (по избор)',
}
