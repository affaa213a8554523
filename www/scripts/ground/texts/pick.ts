import { type PhraseKey, phrases } from './dictionary.ts'

/** A table whose keys are the names of its phrases. */
export function pick<K extends PhraseKey>(...keys: K[]): Record<K, string> {
  return Object.fromEntries(keys.map((key) => [key, phrases[key]])) as Record<K, string>
}
