import { type RegionID, regionConst } from './region-ids.ts'
import type { ColumnSwitch, FilterFlag } from './switches.ts'

/** Job types that a new-job screen lists under one heading, in this order. */
export interface ReportGroup {
  group: string
  filters: number[]
}

// The headings stay English in every language.
const uk: ReportGroup = { group: 'UK Electrical Certification', filters: [0, 2, 1, 4, 16] }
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
const british = [uk, ...common]
const germanSpeaking = [international(22, 23, 24), ...common]
const european = [international(23, 24, 22), uk, ...common]
const overseas = (first: ReportGroup) => [first, solar, vehicles, fire, lighting, fans, ukMinorWorks]
const highVoltage = [insulation, solar]

interface Region {
  regionID: RegionID
  grouping: readonly ReportGroup[]
  switchFlags?: readonly FilterFlag[]
  showColumns?: readonly ColumnSwitch[]
  hideColumns?: readonly ColumnSwitch[]
}

const regions: readonly Region[] = [
  { regionID: regionConst.UK, grouping: british },
  { regionID: regionConst.DACH, grouping: germanSpeaking, switchFlags: ['bGermanPATRegCompliedWith'] },
  { regionID: regionConst.USA, grouping: overseas(international(23, 24)) },
  { regionID: regionConst.NorthEurope, grouping: european, switchFlags: ['bEuropeanPATRegCompliedWith'] },
  { regionID: regionConst.UKHV, grouping: highVoltage },
  { regionID: regionConst.CentralAndEasternEurope, grouping: european, switchFlags: ['bEuropeanPATRegCompliedWith'] },
  { regionID: regionConst.EuropeHV, grouping: highVoltage, switchFlags: ['bEuropeanPATRegCompliedWith'] },
  { regionID: regionConst.NorthAmericaHV, grouping: highVoltage },
  { regionID: regionConst.RestOfTheWorldHV, grouping: highVoltage },
  { regionID: regionConst.Australia, grouping: overseas(international(23, 24)) },
  { regionID: regionConst.TestRegion, grouping: [uk, international(22, 23, 24), ...common] },
  { regionID: regionConst.NewZealand, grouping: overseas(international(23, 24)) },
  {
    regionID: regionConst.Iberia,
    grouping: overseas(international(23, 24, 22)),
    switchFlags: ['bSITableHasSpecialList', 'bEuropeanPATRegCompliedWith'],
    showColumns: ['sShowCircuitLeakageCurrentOnCert', 'sShowRCDTV', 'sShowRCDRampI', 'sShowRCD2I'],
    hideColumns: ['sHideCircuitRFC'],
  },
  { regionID: regionConst.UKPATBETA, grouping: british },
  { regionID: regionConst.DACHPATBETA, grouping: germanSpeaking, switchFlags: ['bGermanPATRegCompliedWith'] },
]

export const regionFlags = regions.map(({ regionID, switchFlags = [] }) => ({ regionID, switchFlags }))

export const regionShowHideColumns = regions.map(({ regionID, showColumns = [], hideColumns = [] }) => ({
  regionID,
  showColumns,
  hideColumns,
}))

/** What a region may create, as a fresh copy. A region that is not known gets the UK's groups. */
export const findReportGrouping = (region: unknown): ReportGroup[] =>
  structuredClone([...(regions.find((row) => row.regionID === region)?.grouping ?? british)])
