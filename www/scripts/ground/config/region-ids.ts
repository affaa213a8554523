/** The company's region, sent by the service at login and kept under "regionID". */
export const regionConst = {
  UK: 1,
  DACH: 2,
  USA: 3,
  NorthEurope: 4,
  UKHV: 5,
  CentralAndEasternEurope: 6,
  EuropeHV: 7,
  NorthAmericaHV: 8,
  RestOfTheWorldHV: 9,
  Australia: 10,
  TestRegion: 11,
  NewZealand: 12,
  Iberia: 13,
  UKPATBETA: 14,
  DACHPATBETA: 15,
} as const
export type RegionID = (typeof regionConst)[keyof typeof regionConst]
