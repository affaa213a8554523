/*
 * Makes up an entry for a field of a form, from the field's name and its kind. A few names have a
 * fixed value that goes before everything else; then the kind decides, and for a text its unit,
 * its name and a general fallback are asked in that order. Nothing is random, so the same field
 * gets the same value every time.
 */
import { htmlEscape } from '#base'
import { optionsOf } from '#content'
import type { Field } from '#ground/content/engine/field.ts'

/** What electricians write, taken from the long end, so that a box too narrow for its value shows. */
const byName: readonly [name: RegExp, value: string][] = [
  [/name$|HeldBy|AgreedWith|GivenBy|Reviewer|NextOfKin|Installer$|EmployedBy/i, 'Alexandra Featherstonehaugh'],
  [/TradingTitle|UndertakenFor|EnergySupplier|^owner$/i, 'Larkspur Electrical Contractors Ltd'],
  [/(SysManufacturer|Installer)Contact|email/i, 'alexandra@larkspur-electrical.example'],
  [/Position$|Occupation/i, 'Qualified Supervisor'],
  [/Telephone|Mobile|Fax/i, '+44 1632 960 114'],
  [/Address1/i, 'Unit 4, Tannery Yard Business Park'],
  [/Address2/i, '118 Great Western Road'],
  [/Address3/i, 'Upper Fenwick'],
  [/Town$/i, 'Fenwick St Mary'],
  [/County$/i, 'Northamptonshire'],
  [/Postcode$/i, 'WX12 9AB'],
  [/Country$/i, 'United Kingdom'],
  [/UPRN$/i, '100023336956'],
  [/Location|boardArea|^area$|^site$/i, 'Plant room, basement level 2'],
  [/Manufacturer/i, 'Hartwell & Sons'],
  [/Model$/i, 'HX-3200 Pro'],
  [/BSEN$/i, '61008-1'],
  [/serial|Meter|Ref$|No$|Number|Reg$|previousInspection$/i, 'LE-2024-004711'],
  [/Time$/i, '14:35'],
  [/Latitude/i, '52.240477'],
  [/Longitude/i, '-0.902656'],
  [/ThreeWords/i, 'marble.kettle.orchard'],
  [/NoOf|NoDevices|NoTested|NoAlarms|_No|Qty|Points|Outlets|NoSupplies/i, '128'],
]

/** Where several ticks cannot hold at once, and lists that are filled from elsewhere. */
const single: readonly [name: RegExp, value: unknown][] = [
  [/EarthSystem/, false],
  [/AOC$/, false],
  [/NoPhases$/, '3-Phase (4-wire)'],
]

/**
 * A unit goes before the name: a text in mA gets 22.4 even if its name fits a pattern above.
 */
const byUnit: Readonly<Record<string, string>> = {
  Ω: '0.28',
  MΩ: '>999',
  kA: '1.45',
  A: '100',
  mA: '22.4',
  V: '230.4',
  ms: '28.4',
  'mm²': '16',
  Hz: '50',
  '°C': '19.5',
  '%': '61',
  '°': '35',
  'W/m²': '870',
  kW: '7.4',
  m: '2.5',
}

const paragraph =
  'Fixed wiring of the ground floor, offices and workshop. Concealed cables were not exposed; 20% of the accessories were opened, chosen by the inspector.'

/** The value as a record keeps it. Lists get their longest entry. */
export function valueFor(name: string, field: Field): unknown {
  // The pair is kept, not its value, because that value may be false: a tick whose name ends in
  // AOC has to stop here, or the next line would make it true.
  const own = single.find(([pattern]) => pattern.test(name))
  if (own) return own[1]
  if ('tick' in field) return true
  if ('date' in field) return '28/11/2024'
  if ('number' in field) return 12
  if ('area' in field) return paragraph
  if ('outcome' in field) return 3
  // Of two entries equally long the earlier one stays. The list must have an entry, as reduce has
  // no value to start from.
  if ('list' in field || 'radio' in field) {
    const longest = optionsOf(field.of).reduce((long, option) =>
      option.text.length > long.text.length ? option : long,
    )
    return field.int ? Number(longest.value) : longest.value
  }
  if ('text' in field) {
    // The first pattern that fits wins, so special ones stand above general ones:
    // SysManufacturerContact gets the mail address, not the name of a manufacturer.
    const known = byName.find(([pattern]) => pattern.test(name))
    // Without a unit the lookup finds nothing and the name decides. Values such as 'Hartwell &
    // Sons' and '>999' hold characters that mean something in HTML.
    return htmlEscape(byUnit[field.unit ?? ''] ?? known?.[1] ?? (field.unitWord ? '25' : 'As agreed'))
  }
  return undefined
}
