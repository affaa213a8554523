import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./main-pat-rooms.ts'))
  .then(({ start }) => start())
