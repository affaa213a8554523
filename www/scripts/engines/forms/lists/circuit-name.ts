import { parseIntWithNull, parseLowerCase, sort_by_two } from '#base'

type Part = string | number | null | undefined

/** "3L1": number and phase, each only when set. */
export const getcircuitName = (circuitNo: Part, circuitPhase: Part): string => `${circuitNo || ''}${circuitPhase || ''}`

/** Circuits of a board in its order. */
export const byNumber = sort_by_two('circuitNo', 'circuitPhase', false, parseIntWithNull, parseLowerCase)
