import type { Texts } from '../../dictionary.ts'

export const questions: Partial<Texts['questions']> = {
  csDeleteConfirmTitle: 'Löschen bestätigen',
  csDeleteConfirm: 'Möchten Sie {0} „{1}“ löschen?',
  csDeleteConfirmGeneral: 'Möchten Sie das löschen: {0}?',
}
