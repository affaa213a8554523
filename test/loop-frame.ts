import { block, codes, type Frame } from '../standin/testers/index.ts'

/** A W3's loop test between line and earth, tagged as Zs; of circuit 7 as long as nothing else is said. */
export const loop = (z: string, more: Partial<Frame> = {}, i = '0.66 kA'): Frame => ({
  type: codes.loop.type,
  mode: codes.loop.twoWire,
  tag: 11,
  connection: 1,
  circuit: 7,
  phase: 2,
  fields: [z, i].map(block),
  ...more,
})
