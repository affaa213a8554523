import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./login-rooms.ts'))
  .then(({ start }) => start())
