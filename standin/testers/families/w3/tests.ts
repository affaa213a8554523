/** What a user can measure from the panel: each test with a value that passes, and its frame. */
import { block, codes, type Frame, twoBytes } from './frame.ts'

interface Test {
  /** What it usually shows. */
  value: string
  frame(value: string): Omit<Frame, 'circuit' | 'phase'>
}

const { continuity, earth, insulation, loop, rcd, voltage } = codes

/** A rating of 30 mA, begun on the half-wave at 0 degrees. */
const rcdSettings = [twoBytes(30), [0], block('2.1 V')]

/** The fault current at 230 V, as the tester works it out itself. */
function faultCurrent(impedance: string): string {
  const ohms = Number.parseFloat(impedance.replace(/[<>]/, ''))
  return ohms > 0 ? `${(230 / ohms / 1000).toFixed(2)} kA` : ''
}

export const tests: Record<string, Test> = {
  'Zs, earth fault loop': {
    value: '0.35 Ω',
    frame: (value) => ({
      type: loop.type,
      mode: loop.twoWire,
      tag: 11,
      connection: 1,
      fields: [block(value), block(faultCurrent(value))],
    }),
  },
  'R1+R2, continuity': {
    value: '0.21 Ω',
    frame: (value) => ({
      type: continuity.type,
      mode: continuity.oneWay200mA,
      tag: 6,
      fields: [block('200 mA'), block(value), block('0.02 Ω')],
    }),
  },
  'L-PE, insulation': {
    value: '>200 MΩ',
    frame: (value) => ({
      type: insulation.type,
      mode: insulation.resistance,
      tag: 2,
      fields: [block(value), block('0.01 µA'), block('512 V DC'), twoBytes(500), [0], [0]],
    }),
  },
  'RCD, trip time at rated current': {
    value: '24 ms',
    frame: (value) => ({
      type: rcd.type,
      mode: rcd.once,
      fields: [...rcdSettings, block(value), block(value)],
    }),
  },
  'Earth electrode': {
    value: '18.4 Ω',
    frame: (value) => ({ type: earth.type, mode: earth.twoPole, fields: [[1], block(value)] }),
  },
  'Voltage and frequency': {
    value: '231 V',
    frame: (value) => ({
      type: voltage.type,
      mode: voltage.TRMSmV,
      tag: 1,
      fields: [block(value), block(value), block('0.4 V'), block('50.0 Hz'), [1]],
    }),
  },
}
