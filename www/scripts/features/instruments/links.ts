/** Fields of boards and jobs that name the instrument of a test, in the order of the kinds of test. */
import { guidEmpty } from '#config'
import { testKinds } from '#forms'
import type { Board, Inspection, MasterTestInstrument } from '#records'

export const boardLinks = [
  'boardTICont',
  'boardTIInsRes',
  'boardTILoop',
  'boardTIRCD',
  'boardTIElectrode',
  'boardTIOther',
] as const satisfies readonly (keyof Board)[]

export const jobLinks = [
  'inspectorTIContinuity',
  'inspectorTIInsRes',
  'inspectorTILoop',
  'inspectorTIRCD',
  'inspectorTIElectrode',
  'inspectorTIOther',
] as const satisfies readonly (keyof Inspection)[]

/** The same value for some of the fields. */
export const linked = <Field extends string, Value>(fields: readonly Field[], value: Value) =>
  Object.fromEntries(fields.map((field) => [field, value])) as Partial<Record<Field, Value>>

/** The fields of a record that name the instrument. */
export const linksTo = <Field extends string>(
  fields: readonly Field[],
  record: Readonly<Partial<Record<Field, unknown>>>,
  testInstrumentID: string,
): Field[] => fields.filter((field) => record[field] === testInstrumentID)

/** A list of instruments on the page. */
export interface Offer {
  /** Place in `testKinds`; none for a list that is for no test of its own. */
  kind: number | null
  value: string
  offered: readonly string[]
}

interface Choice {
  /** Places of the lists that take the instrument. */
  filled: number[]
  /** Kinds of test whose fields name it from now on. */
  kinds: number[]
}

const stays = ({ value }: Offer): boolean => value !== ''

/** One choice serves every test that the instrument can do, as far as nothing else was chosen for it. */
export function spread(instrument: MasterTestInstrument, offers: readonly Offer[], chosenKind: number | null): Choice {
  const id = instrument.testInstrumentID
  const can = (kind: number | null): kind is number => {
    const ability = kind === null ? undefined : testKinds[kind]?.ability
    return ability !== undefined && Boolean(instrument[ability])
  }
  if (!id || id === guidEmpty) return { filled: [], kinds: [] }
  const filled = offers.flatMap((offer, place) =>
    can(offer.kind) && !stays(offer) && offer.offered.includes(id) ? [place] : [],
  )
  const kinds = offers.flatMap(({ kind }, place) =>
    can(kind) && (filled.includes(place) || kind === chosenKind) ? [kind] : [],
  )
  return { filled, kinds: [...new Set(kinds)] }
}
