import { expect, it } from 'vitest'
import { PATRegs } from '#texts'
import { editionsToOffer } from './appliance-regulations.ts'

const all = Object.values(PATRegs)
const { HSE, COP, OVE, ESTI, NIV, DINVDE, DGUVV3, EN } = PATRegs

it.each([
  ['British ones where nothing else is said', 1, '', [HSE, COP]],
  ['those of a German-speaking region, the own one first and once', 2, NIV, [NIV, OVE, ESTI, DINVDE, DGUVV3]],
  ['the European one alone', 13, '', [EN]],
  ['a standard that the region no longer has, while the job follows it', 13, HSE, [HSE, EN]],
])('offers %s', (_name, region, own, offered) => expect(editionsToOffer(region, own, all)).toEqual(offered))
