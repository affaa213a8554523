/** What an export holds. Texts are as the user reads them, not yet escaped for a record. */

export type Verdict = 'P' | 'F' | 'S'

export interface Measured {
  measurement: string
  limit: string
  result: Verdict
}

export interface ResultEntry {
  /** yyyy-mm-dd hh:mm, so that the order of texts is the order of time. */
  date: string
  testtype: string
  overall: Verdict
  visual: Record<'socket' | 'plug' | 'switch' | 'flex' | 'body' | 'enviroment' | 'continueduse' | 'overall', Verdict>
  earth?: Measured
  insulation?: Measured
  leakage?: Measured
  leakage2?: Measured
  va?: Measured
  flash?: Measured
  /** "Pass" or "Fail", whatever the language of the export. */
  polarity?: { result: string }
  rcd?: Measured & { testtype: string }
  patSerialNumber: string
  fuseRating: string
  vaRating: string
  visualRetestFrequency: string
  visualRetestFrequencyUnit: string
  retestfrequency: string
}

export interface AssetEntry {
  id: string
  description: string
  type: string
  serialno: string
  /** The site, and the location within it. */
  location: string
  room: string
  /** Each site may number its appliances anew: the export has this number at another one, too. */
  sharesNumber: boolean
  companyTestGroupShortName: string
  /** The latest comes last. */
  results: ResultEntry[]
}

export interface ClientEntry {
  name: string
  assets: AssetEntry[]
}
