import type { Row } from '../kind.ts'
import { testDay } from './appliances.ts'

/** The day as it is stored, whatever the zone of this device, and the time that the tester's clock showed. */
export const getTestDateTime = ({ testDate, testTime }: Row): string =>
  `${testDay(String(testDate ?? ''))}${testTime ? ` ${testTime}` : ''}`
