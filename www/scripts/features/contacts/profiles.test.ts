import { expect, test } from 'vitest'
import { profileFieldOf } from './profiles.ts'

test.each<[field: string, own: object, isManager: boolean, keptAs: string | undefined]>([
  ['inspectorPosition', {}, false, 'user position'],
  ['inspectorTown', { postcode: ' ', mobile: '07700' }, true, 'company town'],
  ['inspectorUKASReg', {}, true, 'company ukasreg'],
  ['inspectorTradingTitle', { postcode: 'WX1' }, true, undefined],
  ['inspectorEmail', {}, false, undefined],
  ['inspectorName', {}, true, undefined],
])('%s of a user with %j (manager: %s) is kept as %s', (field, own, isManager, keptAs) => {
  const place = profileFieldOf(field, own, isManager)
  expect(place && `${place.of} ${place.name}`).toBe(keptAs)
})
