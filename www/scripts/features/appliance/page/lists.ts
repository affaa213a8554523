/** What the drop-downs of the test page offer. */
import { clientSites } from '#assets'
import { decodeHTML } from '#base'
import { applianceClasses, getAssetTypeName, type Option } from '#content'
import type { MasterCompanyTestGroup } from '#records'
import { isSameWord, phrases } from '#texts'
import type { Shown } from './open.ts'

export const filterTestGroupsByAssetType = (groups: readonly MasterCompanyTestGroup[], assetClass: unknown) =>
  groups.filter((group) => assetClass && group.class === assetClass)

const byName = (places: (readonly [id: string, name: string])[]): Option[] =>
  places
    .filter(([id, name]) => id && name)
    .map(([value, name]) => ({ value, text: decodeHTML(name) }))
    .sort((a, b) => a.text.localeCompare(b.text))

export const siteOptions = (): Option[] => byName(clientSites().map(({ siteID, siteName }) => [siteID, siteName]))

export const locationOptions = (siteID: unknown): Option[] =>
  byName(
    clientSites()
      .filter((site) => site.siteID === siteID)
      .flatMap(({ location }) => location.map(({ locationID, locationName }) => [locationID, locationName] as const)),
  )

function getTestGroupList({ groups, test }: Shown): Option[] {
  const offered = filterTestGroupsByAssetType(groups, test?.assetType)
  // An RCD lead is given the group of the RCDs.
  return groups
    .filter((group) => offered.includes(group) || group.companyTestGroupID === test?.companyTestGroupID)
    .map(({ companyTestGroupID, testGroupShortname, testGroupDescription }) => ({
      value: companyTestGroupID ?? '',
      text: decodeHTML([testGroupShortname, testGroupDescription].filter(Boolean).join(' - ')),
    }))
}

/** The results document keeps such a choice in the words that were shown. */
const inWords = (...texts: string[]): Option[] => texts.map((text) => ({ value: text, text }))

const intervals = (): Option[] =>
  inWords(
    `1 ${phrases.csWeek}`,
    `2 ${phrases.csWeeks}`,
    `1 ${phrases.csMonth}`,
    ...[3, 6, 9, 12, 18, 24, 36, 48, 60].map((months) => `${months} ${phrases.csMonths}`),
  )

const lists: Readonly<Record<string, (shown: Shown) => Option[]>> = {
  assetType: ({ test }) =>
    applianceClasses
      .filter(({ code, isImportedOnly }) => !isImportedOnly || code === test?.assetType)
      .map(({ code }) => ({ value: code, text: getAssetTypeName(code) })),
  companyTestGroupID: getTestGroupList,
  siteID: siteOptions,
  locationID: ({ test }) => locationOptions(test?.siteID),
  riskAssessmentVisual: intervals,
  riskAssessmentElectrical: intervals,
  LeadPolarity: () => inWords(phrases.Pass, phrases.Fail, phrases.Skip),
}

/** A stored value that the list does not hold is shown all the same, unless it is the bare id of a record. */
export function showInList(list: HTMLSelectElement, field: string, stored: string, shown: Shown): void {
  const options = lists[field]?.(shown) ?? []
  const value = stored.trim()
  const known = options.find((option) => isSameWord(value, option.value))
  if (value && !known && !field.endsWith('ID')) options.unshift({ value, text: value })
  options.unshift({ value: '', text: field === 'assetType' ? phrases.SelectAnApplianceType : '' })
  // A list that the user has opened meanwhile stays open.
  const isSame = String([...list.options].map((each) => [each.value, each.text])) === String(options.map(Object.values))
  if (!isSame) list.replaceChildren(...options.map((option) => new Option(option.text, option.value)))
  list.value = known?.value ?? value
}
