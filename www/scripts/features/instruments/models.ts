import type { MasterTestInstrumentModel } from '#records'

type Ability = Exclude<keyof MasterTestInstrumentModel, 'timodelID' | 'timodel' | 'timanufacturer'>

export interface Model {
  timodelID: number
  timanufacturer: string | null
  timodel: string
  can: readonly Ability[]
}

const able = (timodelID: number, timodel: string, ...can: Ability[]): Model => ({
  timodelID,
  timodel,
  timanufacturer: 'Tarvex',
  can,
})

/** The testers that the app works with, by name. Others are added by their own names. */
export const masterTestInstrumentModels: readonly Model[] = [
  able(1, 'HWN57R', 'tielectrode'),
  able(2, 'KZR5300', 'ticont', 'tiinsRes', 'tiloop', 'tircd'),
  able(3, 'RQM330', 'tipat'),
  able(4, 'RQM550', 'tipat'),
  able(5, 'ZYQU7W', 'tiother'),
]
