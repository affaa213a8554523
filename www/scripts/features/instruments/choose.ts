import { partOf } from '#base'
import { blockID } from '#config'
import { kindOfTest } from '#forms'
import { editboardLocal, editinspectionLocal, isLive, type MasterTestInstrument } from '#records'
import { getLocalStore, logError } from '#store'
import { boardLinks, jobLinks, linked, spread } from './links.ts'

const ofUnits: readonly (number | null)[] = [blockID.iBoardDetailsandTestResults, blockID.iUnitDetails]

/** Whether the form on the page belongs to a board or to the job. */
export const isUnitForm = (): boolean => ofUnits.includes(getLocalStore('currentBlock'))

export const findInstrument = (testInstrumentID: string | null): MasterTestInstrument | undefined =>
  getLocalStore('masterTestInstrument')?.find((each) => each.testInstrumentID === testInstrumentID)

export const kindOfList = ({ id }: HTMLElement): number | null => kindOfTest(partOf(id, 'field') ?? '')

const fieldsOf = <Field>(fields: readonly Field[], kinds: readonly number[]): Field[] =>
  fields.filter((_field, kind) => kinds.includes(kind))

async function store(kinds: readonly number[], testInstrumentID: string): Promise<void> {
  const boardID = getLocalStore('boardID')
  const inspectionID = getLocalStore('inspectionID')
  if (!isUnitForm()) await editinspectionLocal(inspectionID, linked(fieldsOf(jobLinks, kinds), testInstrumentID))
  else if (boardID) await editboardLocal(boardID, linked(fieldsOf(boardLinks, kinds), testInstrumentID))
}

/** The user has chosen an instrument for one test: the empty lists of the others that it can do follow. */
export async function fillSelectedTIListItemForKZR(list: HTMLSelectElement): Promise<void> {
  const instrument = findInstrument(list.value)
  if (!instrument || !isLive(instrument)) return
  const lists = [...document.querySelectorAll<HTMLSelectElement>('select.jsTI')]
  const offers = lists.map((each) => ({
    kind: kindOfList(each),
    value: each.value,
    offered: [...each.options].map(({ value }) => value),
  }))
  const { filled, kinds } = spread(instrument, offers, kindOfList(list))
  for (const place of filled) {
    const other = lists[place]
    if (other) other.value = list.value
  }
  if (kinds.length === 0) return
  await store(kinds, list.value).catch((error) => logError('fillSelectedTIListItemForKZR', `Error: ${error}`))
}
