import type { Board, Inspection, MasterTestInstrument } from '#records'
import { type Item, instruments } from './items.ts'

/** Words of a field's name and the ability of an instrument that the field asks for; the first word that fits decides. */
export const testKinds = [
  { word: 'TICont', ability: 'ticont' },
  { word: 'TIInsRes', ability: 'tiinsRes' },
  { word: 'TILoop', ability: 'tiloop' },
  { word: 'TIRCD', ability: 'tircd' },
  { word: 'TIElectrode', ability: 'tielectrode' },
  { word: 'TIOther', ability: 'tiother' },
  { word: 'TIPat', ability: 'tipat' },
] as const satisfies readonly { word: string; ability: keyof MasterTestInstrument }[]

/** Place in the list above; a name with none of the words asks for any instrument. */
export function kindOfTest(name: string): number | null {
  const kind = testKinds.findIndex(({ word }) => name.includes(word))
  return kind < 0 ? null : kind
}

type Named = Pick<MasterTestInstrument, 'timanufacturer' | 'timodel'> & { tiserialNo?: unknown }

/** Manufacturer, model and serial number, as far as they are known. */
export const testInstrumentName = (record: Named): string =>
  [record.timanufacturer, record.timodel, record.tiserialNo].filter(Boolean).join(' ')

/** Whose instruments a list offers: on the forms of a unit its own tester's, else the inspector's. */
export const holderOf = (
  job: Pick<Inspection, 'inspectorPersonID'> | null | undefined,
  board: Pick<Board, 'boardPersonID'> | null | undefined,
): string | null => (board?.boardPersonID || job?.inspectorPersonID || null) as string | null

/** Deleted and archived instruments are not offered, nor those that other people hold. */
export const generateTIList = (kind: number | null, holder: string | null): Item[] => {
  const ability = kind === null ? null : testKinds[kind]?.ability
  return instruments()
    .filter((one) => one.timodel && one.statusCode !== 'D' && one.statusCode !== 'P')
    .filter((one) => ability === null || (ability !== undefined && Boolean(one[ability])))
    .filter((one) => holder === null || one.tiissuedToID === holder)
    .map((one) => ({ keyValue: one.testInstrumentID, keyName: testInstrumentName(one) }))
}

/** One instrument of the register whatever its status, for a record that names it. */
export function instrumentItem(testInstrumentID: string): Item | undefined {
  const one = instruments().find((each) => each.testInstrumentID === testInstrumentID)
  if (!one) return undefined
  const serial = one.tiserialNo ? ` - ${one.tiserialNo}` : ''
  return {
    keyValue: testInstrumentID,
    keyName: `${one.timanufacturer ? `${one.timanufacturer} ` : ''}${one.timodel}${serial}`,
  }
}
