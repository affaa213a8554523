import type { Texts } from '../../dictionary.ts'

export const testers: Partial<Texts['testers']> = {
  ReadingDataHV: 'Daten werden gelesen ...',
}
