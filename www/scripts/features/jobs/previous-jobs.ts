/** The job that came before the open one, chosen among the client's others. */
import { blockID } from '#config'
import { FillDDL } from '#forms'
import { getStoreP, type RecordOf, traced } from '#store'

/** They come with the open job; a list that is missing is fetched. */
export async function returnPreviousinspectionListLocal(): Promise<RecordOf<'previousinspection'>[]> {
  const found = await getStoreP('previousinspection', 'data')
  return Array.isArray(found) ? found : []
}

const fill = async (list: HTMLSelectElement): Promise<void> =>
  FillDDL({ cntParent: list, ddlList: await returnPreviousinspectionListLocal(), iBlock: blockID.iPrevInspDetails })

/** The list is filled when the user turns to it. */
export async function fillPreviousJobs(list: HTMLSelectElement): Promise<void> {
  if (list.options.length === 1) await fill(list).catch(traced('returnPreviousinspectionListLocal'))
}

/** A job that was chosen before shows by its name. */
export function showPreviousJob(): void {
  const list = document.querySelector<HTMLSelectElement>('select.jsPreviousInspection')
  if (list?.value) void fill(list).catch(traced('returnPreviousinspectionListLocal'))
}
