/** Byte positions of a result frame of the W3 tester. Its test type stands in byte 3. */
export const typeByte = 3
/** 0: no error */
export const errorByte = 4
export const jobNameByte = 5
export const boardOrSupplByte = 21
export const boardNameByte = 22
/** 0: no circuit was chosen on the tester */
export const circuitByte = 38
export const phaseByte = 39
export const socketByte = 40
/** What was measured, as chosen on the tester; 0: nothing chosen */
export const testByte = 41
export const modeByte = 42
/** Only in modes that have connections */
export const connectionByte = 46

/** Results follow here, or behind the connection. */
export const firstResult = 43
export const firstResultAfterConnection = connectionByte + 1

/** In place of the test type: results from the tester's memory begin, and have ended. */
export const storageModeStartByteValue = 254
export const storageModeEndByteValue = 255

const nameLength = 16
/** Blanks as the tester writes them: control characters and the two kinds of space. */
const blanks = /^[\t-\r \u00a0]+|[\t-\r \u00a0]+$/g

/** One character per byte, without the blanks around them. */
export const translateBTDataGetNameFromASCIIarray = (chunkArray: Iterable<number>): string =>
  Array.from(chunkArray, (byte) => String.fromCharCode(byte))
    .join('')
    .replace(blanks, '')

export const nameAt = (frame: Uint8Array, at: number): string =>
  translateBTDataGetNameFromASCIIarray(frame.subarray(at, at + nameLength))

const phases = ['', 'L1', 'L2', 'L3', 'L1.2.3', 'TP']

/** "L1" for phase 1; nothing without a phase. */
export const phaseLabel = (phase: number | undefined): string | null => phases[phase ?? 0] || null
