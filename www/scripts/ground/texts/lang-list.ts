import type { LanguageCode } from './choice.ts'
import { packs } from './packs.ts'

/** Spoken in a region, by its id; in all others it is English. People also work away from home, so the rest follows. */
const spoken: Partial<Record<number, readonly LanguageCode[]>> = {
  2: ['DE', 'FR', 'IT'],
  3: ['EN-US', 'ES', 'FR'],
  4: ['DA', 'FI', 'IS', 'NL', 'NO', 'FR'],
  6: ['BG', 'CS', 'EL', 'HR', 'HU', 'MK', 'PL', 'RO', 'SK'],
  8: ['EN-US', 'ES', 'FR'],
  13: ['ES', 'PT'],
  15: ['DE', 'FR', 'IT'],
}
const regions = Array.from({ length: 15 }, (_, i) => i + 1)

/** What the change of language offers in each region, in this order. */
export const langList = regions.map((region) => {
  const isOwn = ({ code }: { code: LanguageCode }): boolean => (spoken[region] ?? ['EN']).includes(code)
  const offered = [...packs.filter(isOwn), ...packs.filter((pack) => !isOwn(pack))]
  return { region, list: offered.map(({ code, name }) => ({ code, text: name })) }
})

/** The UK's where the region is not known. */
export const languagesOffered = (region: string | null) =>
  (langList.find((each) => each.region === Number(region?.replaceAll('"', ''))) ?? langList[0])?.list ?? []
