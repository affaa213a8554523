import { htmlWords, phrases } from './dictionary.ts'

/** "AddNewBoard_2" as "Add new board" */
const spelledOut = (key: string): string => {
  const spaced = key
    .replace(/_\d+$/, '')
    .replaceAll('_', ' ')
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
  return spaced.charAt(0) + spaced.slice(1).replace(/\b[A-Z](?=[a-z])/g, (letter) => letter.toLowerCase())
}

const missed = new Set<string>()

function lookUp(texts: Record<string, string | undefined>, key: string): string {
  const text = Object.hasOwn(texts, key) ? texts[key] : undefined
  if (text !== undefined) return text
  if (!missed.has(key)) console.warn(`There is no text "${key}"`)
  missed.add(key)
  return spelledOut(key)
}

/** The text of a key that stands in data. Code names its phrases as members of `phrases`. */
export const phraseFor = (key: string): string => lookUp(phrases, key)

export const wordFor = (key: string): string => lookUp(htmlWords, key)
