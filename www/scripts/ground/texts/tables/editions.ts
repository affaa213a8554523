import { phrases } from '../dictionary.ts'

/*
 * Editions of the standards. A job stores the text itself and is matched by it, so a changed text would cut
 * existing jobs off from their edition.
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

export const postAmendment2Regs = [BSENRegs.a2_2018, BSENRegs.a3_2018]

const figuresOf = (edition: unknown): string | undefined => String(edition).match(/\d+/g)?.join()

/** A colleague may have chosen the edition in another language. Its figures are the same in all of them. */
export const isSameEdition = (one: unknown, other: string): boolean => figuresOf(one) === figuresOf(other)

export const isPostAmendment2 = (edition: unknown): boolean =>
  postAmendment2Regs.some((newer) => isSameEdition(edition, newer))

/** Solar photovoltaic inspections */
export const spirRegs = {
  orignal: phrases.BSEN62446_2016,
  plus2018: phrases.BSEN62446_2016_A12018,
}

export const InternationalRegs = { ASNZ_3000_2018: phrases.ASNZ30002018 }

/** Appliance tests. The company's default is stored by its key, a job's choice by its text. */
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

/** Checklists of an electric vehicle charging installation, as jobs store them. The screens may say it better. */
export const evChecklists = {
  dwelling: phrases.Dwelling,
  onStreet: phrases.OnStreet,
  commercial: phrases.CommercialAndIndus,
  fuelStation: phrases.FuelFillingStation,
}
