/** Results for the record whose form is open: a board, a supply, or the job with its main supply. */
import { decodeHTML } from '#base'
import type { Board, InspectionJobData, Supply, Values } from '#records'
import { playErrorSound, setPageLoaded } from '#shell'
import { KZRBLEconstants as texts } from '#texts'
import { bluetoothLowEnergy } from '../../link/index.ts'
import type { ResultReport } from '../feedback.ts'
import type { ResultTable } from '../frames/types.ts'
import type { translatedBTFrame } from '../translated-frame.ts'
import { type Afterwards, deliver } from './deliver.ts'
import { processTranslatedBTResults } from './match.ts'
import { processTranslatedBTResultsAddToOrvanta } from './write.ts'

interface FormResults {
  frame: translatedBTFrame
}

function deliverToForm(
  { frame }: FormResults,
  table: ResultTable,
  id: string,
  target: Values,
  about: Partial<ResultReport>,
): Promise<Afterwards> {
  const matched = processTranslatedBTResults({
    resultsArray: frame.paramsArray,
    table,
    target,
    targetID: id,
    testResultUItarget: frame.testResultUItarget,
    pointer: frame.at.pointer,
  })
  const { processedResults } = matched
  const write = async () => {
    await processTranslatedBTResultsAddToOrvanta({ table, edtItemID: id, processedResults })
    return undefined
  }
  return deliver({ frame, matched, about: { currentBlock: frame.at.currentBlock, ...about }, write })
}

interface BoardResults extends FormResults {
  board: Board
}

export async function setTranslatedBTBoardBlobbingDataToStore(params: BoardResults): Promise<Afterwards> {
  const { board, frame } = params
  if (frame.at.pointer === '') {
    setPageLoaded()
    void playErrorSound()
    return async () => bluetoothLowEnergy.output(texts.error, texts.noButtonSelected, { about: frame.at.boardName })
  }
  const boardID = board.boardID ?? ''
  const about = { testResultProcessType: 'BOARD', boardID, boardName: frame.at.boardName } as const
  return deliverToForm(params, 'board', boardID, { ...board }, about)
}

export function setTranslatedBTSupplyBlobbingDataToStore(
  params: FormResults & { supply: Supply },
): Promise<Afterwards> {
  const { supply } = params
  const supplyID = supply.supplyID ?? ''
  return deliverToForm(
    params,
    'supply',
    supplyID,
    { ...supply },
    {
      testResultProcessType: 'SUPPLY',
      supplyID,
      supplyName: decodeHTML(supply.supplyName as string | null),
    },
  )
}

export function setTranslatedBTInspectionBlobbingDataToStore(
  params: FormResults & { inspectionJobData: InspectionJobData },
): Promise<Afterwards> {
  const { inspectionJobData } = params
  const about = { testResultProcessType: 'INSPECTION' } as const
  return deliverToForm(
    params,
    'inspectionJobData',
    inspectionJobData.inspectionJobDataID ?? '',
    { ...inspectionJobData },
    about,
  )
}
