import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./404-rooms.ts'))
  .then(({ start }) => start())
