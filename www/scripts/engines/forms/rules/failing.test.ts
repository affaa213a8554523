/*
 * Pins down which test readings count as failed, through `failing`, which maps a field name to a
 * function that takes a record and answers true or false. The texts are loaded first, then the
 * rules, and two tables of cases run against them. The first table varies field and reading; the
 * second holds one reading still and varies the test voltage.
 */
import { expect, it } from 'vitest'
import { loadTexts } from '#texts'

await loadTexts('EN')
/**
 * A static import would be evaluated before the `loadTexts` call above, so the rules are imported
 * dynamically to find the texts in place.
 */
const { failing } = await import('./failing.ts')

// Readings come both escaped and plain, with a decimal comma or a unit.
it.each([
  ['rcdopTimesAtl', '&gt;299', true],
  ['rcdopTimesAtl', '<5', false],
  // No device trips within a thousandth of a second: these are seconds.
  ['rcdopTimesAtl', '0.35', true],
  ['rcdopTimesAtl', '0,35 s', true],
  ['rcdopTimesAtl', '1.2 s', true],
  ['rcdopTimesAtl', '0.024', false],
  ['rcdopTimesAt5l', '0.05', true],
  ['rcdopTimesAt5l', 'x', true],
  // Without a limit of their own these fail only when nothing has tripped.
  ['rcdopTimesAt2l', 'No trip', true],
  ['rcdopTimesAt2l', '120', false],
  ['rcdRampI', '&gt;33', true],
  ['rcdRampI', '22', false],
  ['circuitRampI', 'No trip', true],
  ['installationMainSwitchRCDOperatingTime', '&gt;500', true],
  ['supplyMainSwitchRCDOperatingTime', '612', true],
  // A main switch may be delayed.
  ['installationMainSwitchRCDOperatingTime', '410', false],
  ['installationMainSwitchRCDOpTimesAt5l', 'No trip', true],
  ['installationMainSwitchRCDOpTimesAtHalfl', 'Fail', true],
  ['rcdopTimesAtHalfl', '18.4', true],
  ['rcdopTimesAtHalfl', '&gt;1999', false],
  ['rcdopTimesAtHalfl', 'N/A', false],
  ['circuitMaxMeasZsInternal', '3.1', true],
  ['circuitMaxMeasZsInternal', '0.35', false],
  ['circuitInsResPhaseEarth', 'X', true],
  // From a Cyrillic and a Greek keyboard.
  ['circuitInsResPhaseEarth', '\u0425', true],
  ['circuitInsResPhaseEarth', '\u03c7', true],
  ['circuitInsResPhaseEarth', 'LIM', false],
  ['circuitInsResPhaseEarth', '0.00', true],
  ['circuitInsResPhasePhase', '0,2 MΩ', true],
  ['circuitInsResNeutralEarth', '&lt;0.1', true],
  ['circuitInsResNeutralEarth', '&lt;0.5', true],
  ['circuitInsResPhaseNeutral', '200/0.3', true],
  ['circuitInsResPhaseNeutral', '0.5MΩ', false],
  ['circuitInsResPhaseNeutral', '&gt;999', false],
  ['circuitInsResPhaseNeutral', 'N/A', false],
  ['circuitInsResPhaseNeutral', 'OL', false],
  ['circuitImpRingFinalCircRn', 'X', true],
  ['circuitImpRingFinalCircRn', 'OL', true],
  ['circuitImpRingFinalCircRn', '&gt;199', true],
  ['circuitImpRingFinalCircRn', '0.45', false],
  // No protective conductor.
  ['circuitImpAllCircR1R2', 'OL', true],
  ['circuitImpAllCircR2', 'X', true],
  ['circuitImpAllCircR2', '0.45', false],
  ['circuitMaxMeasEarthFaultLoopImp', 'X', true],
])('whether %s %s fails: %s', (field, value, isFailing) => {
  // The permitted 1.37 goes into every record, so a measured 3.1 fails and 0.35 passes. A field
  // without a rule gives undefined, which `toBe(false)` rejects too.
  expect(failing[field]?.({ circuitMaxZsPerm: '1.37', [field]: value })).toBe(isFailing)
})

// The limit depends on the voltage: 0.7 is enough at 250 but too low from 500 up.
it.each([
  ['250', false],
  ['500', true],
  ['1000 V', true],
])('whether 0.7 megohms fail at a test voltage of %s: %s', (circuitInsResTestVoltage, isFailing) => {
  expect(failing.circuitInsResPhaseEarth?.({ circuitInsResTestVoltage, circuitInsResPhaseEarth: '0.7' })).toBe(
    isFailing,
  )
})
