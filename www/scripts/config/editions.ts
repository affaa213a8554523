import { phrases } from '../texts/index.ts'

/**
 * Regulation editions and checklist types. A job stores the chosen text itself, so it is recognised only while the
 * text equals that of the current language: fix a wording once and never reword it.
 */

export const BSENRegs = {
  a1_2008: phrases.BSAmendment76712,
  a2_2008: phrases.BSAmendment76712_1,
  a3_2008: phrases.BSAmendment76712_2,
  base_2018: phrases.BS76712,
  a1_2018: phrases.BSAmendment76712_3,
  a2_2018: phrases.BS2018Amendment2,
  a3_2018: phrases.Amendment3,
}

/** Amendment 2 of 2018 brought a new schedule of inspections and new columns. */
export const postAmendment2Regs: readonly string[] = [BSENRegs.a2_2018, BSENRegs.a3_2018]

/** Solar photovoltaic inspection. */
export const spirRegs = { orignal: phrases.BSEN62446_2016, plus2018: phrases.BSEN62446_2016_A12018 }

export const InternationalRegs = { ASNZ_3000_2018: phrases.ASNZ30002018 }

/** Appliance testing. The company setting "DefaultPATRegCompliedWith" holds the key, a job the text. */
export const PATRegs = {
  HSE: phrases.HSE_HSG1073rdEdition,
  COP: phrases.CodeOfPractice5thEdition,
  OVE: phrases.OVEONORM,
  ESTI: phrases.ESTI,
  NIV: phrases.NIV,
  DINVDE: phrases.DINVDE0701_0702,
  DGUVV3: phrases.DGUVVorschrift3,
  EN: phrases.EuropeanNorm,
}
export type PATReg = keyof typeof PATRegs

/** Checklists of an electric-vehicle installation certificate. */
export const evChecklists = {
  dwelling: phrases.Dwelling,
  onStreet: phrases.OnStreet,
  commercial: phrases.CommercialAndIndus,
  fuelStation: phrases.FuelFillingStation,
}
