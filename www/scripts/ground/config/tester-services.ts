/** Names by which the testers and their values are known over Bluetooth Low Energy; lower case throughout. */

/** Advertised by the KZR multifunction testers and the ZYQU7W ohmmeter. */
export const KZRBLEMainServiceID = '65333333-a115-11e2-9e9a-0800200ca100'
/** Of the instruments with one service: QVB, Q9, HWN57R and RQM330. */
export const TarvexBLEServiceID = '0ca60001-2335-459e-a495-01f3a32c2020'
/** Their two characteristics: from the app to the instrument, and back. */
export const TarvexTransmitID = '0ca60002-2335-459e-a495-01f3a32c2020'
export const TarvexReceiveID = '0ca60003-2335-459e-a495-01f3a32c2020'

/** Holds the test characteristics of a KZR. */
export const testService = '88002301-0015-11e2-9e9a-111111111111'

/** Continuity, current, earth, insulation, loop, RCD, temperature, voltage: a KZR has one for each kind of test. */
export const testCharacteristics = [1, 2, 3, 4, 5, 6, 7, 8].map((kind) => `8833240${kind}-a115-11e2-9e9a-0800200cb101`)
