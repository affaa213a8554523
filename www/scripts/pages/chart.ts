import { loadTexts } from '#ground/texts/language.ts'
import { getRuvoConstantsClientside, getRuvoPop, runLanguageFile } from '#ground/texts/language-files.ts'

void loadTexts()
  .then(() => runLanguageFile(getRuvoConstantsClientside))
  .then(() => import('./chart-rooms.ts'))
  .then(({ start }) => start())
  .then(() => runLanguageFile(getRuvoPop))
