type Part = string | number | null | undefined

/** "3L1": number and phase, each only when set. */
export const getcircuitName = (circuitNo: Part, circuitPhase: Part): string => `${circuitNo || ''}${circuitPhase || ''}`
