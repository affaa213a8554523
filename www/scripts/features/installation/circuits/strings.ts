import { boardFormTypeAssocType } from '#config'
import { getLocalStore } from '#store'

const ofArray: readonly number[] = [boardFormTypeAssocType.iInverter, boardFormTypeAssocType.iCombinerBox]

/** The circuits of an inverter or a combiner box are the strings of a solar array: direct current, without phases. */
export const hasStrings = (): boolean => ofArray.includes(Number(getLocalStore('boardType')))
