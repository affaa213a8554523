import { phrases } from '../dictionary.ts'

/** By the kind of unit that a board record can be. */
export const boardFormTypeName = [
  phrases.DistributionBoard,
  phrases.ConnectionUnit,
  phrases.Lighting,
  phrases.AncillarySupply,
  phrases.EVChargingPoint,
  phrases.Inverter,
  phrases.Combiner,
]

export const boardFormTypeNameShort = [
  phrases.DB,
  phrases.Cu,
  phrases.LTG,
  phrases.AS,
  phrases.EV,
  phrases.InverterShort,
  phrases.CombinerShort,
]
