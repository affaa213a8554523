import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./main-rooms.ts'))
  .then(({ start }) => start())
