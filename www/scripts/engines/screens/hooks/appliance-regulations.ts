import { type FilterFlag, filterObject, regionFlags } from '#config'
import { getLocalStore } from '#store'
import { PATRegs } from '#texts'

type Edition = keyof typeof PATRegs

/** Standards for appliance tests by region. The first flag that a region has decides. */
const byRegion: readonly [flag: FilterFlag, editions: readonly Edition[]][] = [
  ['bGermanPATRegCompliedWith', ['OVE', 'ESTI', 'NIV', 'DINVDE', 'DGUVV3']],
  ['bIberiaPATRegCompliedWith', ['EN']],
  ['bFrancePATRegCompliedWith', ['EN']],
  ['bEuropeanPATRegCompliedWith', ['EN']],
]
const british: readonly Edition[] = ['HSE', 'COP']

export function regulationsOfRegion(region: number | null): readonly Edition[] {
  const flags = filterObject(regionFlags, 'regionID', region, 'switchFlags')
  return byRegion.find(([flag]) => flags.includes(flag))?.[1] ?? british
}

/** What a list offers: the job's own standard first, also where the region no longer has it. */
export function editionsToOffer(region: number | null, own: string, listed: readonly string[]): string[] {
  const others = regulationsOfRegion(region)
    .map((edition) => PATRegs[edition])
    .filter((text) => text !== own)
  return listed.includes(own) ? [own, ...others] : others
}

export function showHidePATRegsOptions(): void {
  const own = getLocalStore('regCompliedWith') ?? ''
  for (const list of document.querySelectorAll<HTMLSelectElement>('.jsPATCompliance')) {
    const listed = [...list.options].map(({ value }) => value)
    const offered = editionsToOffer(getLocalStore('regionID'), own, listed)
    list.replaceChildren(...offered.map((text) => new Option(text, text)))
    // Of one standard there is nothing to choose. It is stored when the user confirms it by a change.
    if (offered.length === 1) list.selectedIndex = 0
  }
}
