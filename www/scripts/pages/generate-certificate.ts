import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./generate-certificate-rooms.ts'))
  .then(({ start }) => start())
