/*
 * Sets for each region which job types it may create and which flags and column switches it adds.
 * Groups of job types are combined into numbered lists, and the region rows point to those lists.
 * Several regions share one list, so `findReportGrouping` hands out a deep copy that a caller can
 * change without altering another region's groups. Flags and columns leave through two arrays
 * keyed by `regionID`.
 */
import { type RegionID, regionConst } from './region-ids.ts'
import type { ColumnSwitch, FilterFlag } from './switches.ts'

/** Job types that a new-job screen lists under one heading, in this order. */
export interface ReportGroup {
  group: string
  /**
   * Values of `filterType` written as plain numbers, so the compiler does not catch a wrong one;
   * 16 is `iMEWBasicFilter`.
   */
  filters: number[]
}

// The headings stay English in every language.
const uk: ReportGroup = { group: 'UK Electrical Certification', filters: [0, 2, 1, 4, 16] }
/**
 * Same heading as `uk`, but without job types 0 and 2.
 */
const ukMinorWorks: ReportGroup = { group: 'UK Electrical Certification', filters: [1, 4, 16] }
const international = (...filters: number[]): ReportGroup => ({
  group: 'International Electrical Certification',
  filters,
})
const vehicles: ReportGroup = { group: 'Electric Vehicle Charging', filters: [20, 21] }
const fire: ReportGroup = { group: 'Fire Reports', filters: [7, 10, 12, 14, 15, 18] }
const lighting: ReportGroup = { group: 'Lighting', filters: [3, 9] }
const solar: ReportGroup = { group: 'Photo-Voltaic', filters: [13] }
const fans: ReportGroup = { group: 'Fan Maintenance', filters: [11] }
const insulation: ReportGroup = { group: 'Insulation Resistance', filters: [25] }

const common = [vehicles, fire, lighting, solar, fans]
/**
 * Puts the given group first and the UK minor works last: `overseas(international(23, 24))` gives
 * seven groups, from 23 and 24 down to 1, 4 and 16.
 */
const overseas = (first: ReportGroup) => [first, solar, vehicles, fire, lighting, fans, ukMinorWorks]

// Numbered by region. A region without a list of its own shares that of another one.
const reportGroupingStr1 = [uk, ...common]
const reportGroupingStr2 = [international(22, 23, 24), ...common]
const reportGroupingStr3 = overseas(international(23, 24))
/**
 * Offers the same job types as `reportGroupingStr11`, but with the international group first and
 * 22 at its end.
 */
const reportGroupingStr4 = [international(23, 24, 22), uk, ...common]
/**
 * The only list without `common`, leaving job types 25 and 13.
 */
const reportGroupingStr5 = [insulation, solar]
const reportGroupingStr11 = [uk, international(22, 23, 24), ...common]
const reportGroupingStr13 = overseas(international(23, 24, 22))

interface Region {
  regionID: RegionID
  /**
   * Required, so the fallback to the UK's groups serves only region numbers that have no row.
   */
  grouping: readonly ReportGroup[]
  switchFlags?: readonly FilterFlag[]
  showColumns?: readonly ColumnSwitch[]
  hideColumns?: readonly ColumnSwitch[]
}

const regions: readonly Region[] = [
  { regionID: regionConst.UK, grouping: reportGroupingStr1 },
  { regionID: regionConst.DACH, grouping: reportGroupingStr2, switchFlags: ['bGermanPATRegCompliedWith'] },
  { regionID: regionConst.USA, grouping: reportGroupingStr3 },
  { regionID: regionConst.NorthEurope, grouping: reportGroupingStr4, switchFlags: ['bEuropeanPATRegCompliedWith'] },
  { regionID: regionConst.UKHV, grouping: reportGroupingStr5 },
  {
    regionID: regionConst.CentralAndEasternEurope,
    grouping: reportGroupingStr4,
    switchFlags: ['bEuropeanPATRegCompliedWith'],
  },
  { regionID: regionConst.EuropeHV, grouping: reportGroupingStr5, switchFlags: ['bEuropeanPATRegCompliedWith'] },
  { regionID: regionConst.NorthAmericaHV, grouping: reportGroupingStr5 },
  { regionID: regionConst.RestOfTheWorldHV, grouping: reportGroupingStr5 },
  { regionID: regionConst.Australia, grouping: reportGroupingStr3 },
  { regionID: regionConst.TestRegion, grouping: reportGroupingStr11 },
  { regionID: regionConst.NewZealand, grouping: reportGroupingStr3 },
  {
    regionID: regionConst.Iberia,
    grouping: reportGroupingStr13,
    switchFlags: ['bSITableHasSpecialList', 'bEuropeanPATRegCompliedWith'],
    showColumns: ['sShowCircuitLeakageCurrentOnCert', 'sShowRCDTV', 'sShowRCDRampI', 'sShowRCD2I'],
    hideColumns: ['sHideCircuitRFC'],
  },
  { regionID: regionConst.UKPATBETA, grouping: reportGroupingStr1 },
  { regionID: regionConst.DACHPATBETA, grouping: reportGroupingStr2, switchFlags: ['bGermanPATRegCompliedWith'] },
]

export const regionFlags = regions.map(({ regionID, switchFlags = [] }) => ({ regionID, switchFlags }))

/**
 * Only Iberia sets columns; the other regions get two empty arrays.
 */
export const regionShowHideColumns = regions.map(({ regionID, showColumns = [], hideColumns = [] }) => ({
  regionID,
  showColumns,
  hideColumns,
}))

/** What a region may create, as a fresh copy. A region that is not known gets the UK's groups. */
export const findReportGrouping = (region: unknown): ReportGroup[] =>
  structuredClone([...(regions.find((row) => row.regionID === region)?.grouping ?? reportGroupingStr1)])
