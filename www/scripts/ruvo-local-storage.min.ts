/*
 * Loads the texts before the legacy module is imported, then calls its `define`.
 */
import { loadTexts } from '#ground/texts/language.ts'

void loadTexts()
  .then(() => import('./legacy/index.ts'))
  .then(({ define }) => define(false))
