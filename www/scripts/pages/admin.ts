import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./admin-rooms.ts'))
  .then(({ start }) => start())
