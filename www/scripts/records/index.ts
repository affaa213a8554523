/** The ordered field lists, one blank record per kind: `Object.keys(recordFields.board)`. */
export * as recordFields from './fields/index.ts'
export type * from './types.ts'
