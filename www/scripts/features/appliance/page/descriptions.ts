/** What appliances are called, and the class and test group that went with each name the last time. */
import { getLocalStore, type PlainKeys, setStore } from '#store'
import { phrases } from '#texts'

const isSame = (a: string, b: string): boolean => a.trim().toLowerCase() === b.trim().toLowerCase()

const usual = (): string[] =>
  Object.entries(phrases)
    .filter(([key]) => key.startsWith('PATDesc'))
    .map(([, text]) => text)

/** Adds a description to those that are offered, and answers them all. */
export function SetAssetDescSuggestions(newDesc = ''): string[] {
  const known = getLocalStore('suggestionsAssetDesc') ?? usual().sort()
  if (!newDesc.trim() || known.some((each) => isSame(each, newDesc))) return known
  const all = [...known, newDesc.trim()].sort()
  void setStore('suggestionsAssetDesc', all)
  return all
}

type Learned = PlainKeys['mapAssetDescClassTG'][number]

const learned = (): Learned[] => getLocalStore('mapAssetDescClassTG') ?? []

export const learnedFor = (description: string): Learned | undefined =>
  learned().find(({ assetDesc }) => isSame(assetDesc, description))

export function mapAssetDescClassTG(entry: Learned): void {
  if (!entry.assetDesc || !entry.assetType) return
  const others = learned().filter(({ assetDesc }) => !isSame(assetDesc, entry.assetDesc))
  void setStore('mapAssetDescClassTG', [...others, entry])
}
