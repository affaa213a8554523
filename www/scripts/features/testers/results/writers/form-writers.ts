/** Results for the record whose form is open: a board, a supply, or the job with its main supply. */
import { decodeHTML } from '#base'
import type { Board, InspectionJobData, Supply, Values } from '#records'
import { selectedName } from '#screens'
import { playErrorSound, setPageLoaded } from '#shell'
import { KZRBLEconstants as texts } from '#texts'
import { bluetoothLowEnergy } from '../../link/index.ts'
import type { ResultReport } from '../feedback.ts'
import type { ResultTable } from '../frames/types.ts'
import type { translatedBTFrame } from '../translated-frame.ts'
import { deliver } from './deliver.ts'
import { processTranslatedBTResults } from './match.ts'
import { activePointer } from './pointers.ts'
import { processTranslatedBTResultsAddToOrvanta } from './write.ts'

interface FormResults {
  frame: translatedBTFrame
  currentBlock: number | null
}

function deliverToForm(
  { frame, currentBlock }: FormResults,
  table: ResultTable,
  id: string,
  target: Values,
  about: Partial<ResultReport>,
  checkUIpointer = false,
): Promise<void> {
  const matched = processTranslatedBTResults({
    resultsArray: frame.paramsArray,
    table,
    target,
    targetID: id,
    testResultUItarget: frame.testResultUItarget,
    checkUIpointer,
  })
  const { processedResults } = matched
  const write = async () => {
    await processTranslatedBTResultsAddToOrvanta({ table, edtItemID: id, processedResults })
    return undefined
  }
  return deliver({ frame, matched, about: { currentBlock, ...about }, write, delay: 0 })
}

export interface BoardResults extends FormResults {
  board: Board
  /** The page has buttons that choose the field. */
  checkUIpointer: boolean
}

export async function setTranslatedBTBoardBlobbingDataToStore(params: BoardResults): Promise<void> {
  const { board, checkUIpointer } = params
  if (checkUIpointer && !activePointer()) {
    setPageLoaded()
    void playErrorSound()
    return bluetoothLowEnergy.output(texts.error, texts.noButtonSelected)
  }
  const boardID = board.boardID ?? ''
  const about = { testResultProcessType: 'BOARD', boardID, boardName: selectedName('boardName') } as const
  return deliverToForm(params, 'board', boardID, { ...board }, about, checkUIpointer)
}

export function setTranslatedBTSupplyBlobbingDataToStore(params: FormResults & { supply: Supply }): Promise<void> {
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
): Promise<void> {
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
