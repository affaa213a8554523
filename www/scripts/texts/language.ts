import { phrases, words } from './dictionary.ts'

/** Loads the texts of the chosen language. A page's entry awaits this before it imports anything else. */
export async function loadTexts(_code?: string): Promise<void> {
  const { english } = await import('./languages/en/index.ts')
  Object.assign(phrases, english.phrases)
  Object.assign(words, english.words)
}
